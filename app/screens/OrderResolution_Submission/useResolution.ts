import { useEffect, useEffectEvent, useState } from 'react';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import { toDate } from '@/core/dates/toDate';
import { IssueResolutionStatusEnum } from '@/core/enumerations';
import { useAppDispatch } from '@/core/store/hooks';
import { loadDrafts } from '@/navigation/drafts/operations';
import type { IssueResolution, IssueSoFar } from '@/support/orderIssues/types';

export interface Outcome {
  /** Undefined where the backend has not said what it does. */
  status?: IssueResolution['resolutionStatus'] | 'error';
  /** Of a refusal. */
  code?: string;
  daysToWait?: number;
  fulfilledAt?: Date;
}

/** An answer that says nothing took the issue, too. */
function outcomeOf(answer: IssueResolution | null): Outcome {
  const { resolutionStatus: status, metadata } = answer ?? ({} as Partial<IssueResolution>);
  const { daysToWait, fulfilledAt } = metadata ?? {};
  return { status, daysToWait, fulfilledAt: fulfilledAt ? toDate(fulfilledAt) : undefined };
}

function failed(error: unknown): Outcome {
  console.error('The issue cannot be sent', error);
  const data =
    error instanceof ServiceError ? (error.data as { code?: string } | null | undefined) : undefined;
  return { status: 'error', code: data?.code };
}

/** Sends the issue when the screen opens; undefined until it is known what becomes of it. */
export function useResolution({ order, supportReason, addressId, photoPath, feedback }: IssueSoFar) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<Outcome>();
  const send = useEffectEvent(async () => {
    const issue = {
      reason: supportReason,
      fulfillmentID: order.orderId,
      metadata: { addressId, photo: photoPath, feedback },
    };
    const next = await fotellaAPIRequest.postIssue(issue).then(outcomeOf, failed);
    // The set waits among the drafts, for the member to change it.
    if (next.status === IssueResolutionStatusEnum.ORDER_REOPEN) dispatch(loadDrafts());
    setOutcome(next);
  });
  useEffect(() => {
    send();
  }, []);
  return outcome;
}
