import { useRef, useState } from 'react';
import { updateUserMetadata } from '@/account/user/operations';
import { useAppDispatch } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';

/**
 * Makes an address the primary one; `changingTo` is the address that is about to be it. A choice is sent once the
 * one before has been answered: a slow request must not win over a later one.
 */
export function usePrimaryChoice(onChanged: () => void) {
  const dispatch = useAppDispatch();
  const [changingTo, setChangingTo] = useState<string>();
  const newest = useRef<string>(undefined);

  const choose = async (addressId: string) => {
    const isSending = newest.current !== undefined;
    newest.current = addressId;
    setChangingTo(addressId);
    if (isSending) return;

    let sent: string | undefined;
    let failure: unknown;
    while (sent !== newest.current) {
      sent = newest.current;
      failure = await dispatch(updateUserMetadata({ activeAddress: sent })).then(
        () => undefined,
        (error) => error,
      );
    }
    newest.current = undefined;
    setChangingTo(undefined);
    if (failure) tellFailure(failure);
    else onChanged();
  };
  return { changingTo, choose };
}
