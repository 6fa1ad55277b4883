import { go } from '@/navigation/go';
import type { IssueSoFar } from '@/support/orderIssues/types';

/** An order that never came may have had a wrong address; any other problem can be shown. */
export function askForDetails(issue: Pick<IssueSoFar, 'order' | 'supportReason'>): void {
  const isMissing = issue.supportReason === 'never_received_order';
  go(isMissing ? 'OrderResolution_NotReceived_AddressConfirmation' : 'OrderResolution_UploadInfo', issue);
}
