import { useContext, useEffect } from 'react';
import { userIdSelector } from '@/account/user/slice';
import { AppContext } from '@/core/appContext/AppContext';
import { useAppState } from '@/core/device/useAppState';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getAllDraftItemsUpdated } from './operations';

/**
 * Loads the drafts for each member who appears, and again when the phone was offline or put away: of all that the
 * backend has changed meanwhile, only the last draft is announced.
 */
export function useCurrentDrafts(): void {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(userIdSelector);
  const { isInternetConnected } = useContext(AppContext);
  const isInFront = useAppState() !== 'background';
  useEffect(() => {
    if (userId && isInternetConnected && isInFront) dispatch(getAllDraftItemsUpdated());
  }, [userId, isInternetConnected, isInFront, dispatch]);
}
