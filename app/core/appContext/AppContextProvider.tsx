/*
 * Supplies the app context and reacts to two outside sources: the device's connection and the
 * member's draft document. A restored connection or an announced draft dispatches the operations
 * listed in reactions.ts, while the context value passes the connection state and modal requests
 * down to the screens. The modal manager stands beside the children and resets the request when it
 * hides.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { userIdSelector } from '@/account/user/slice';
import { ModalManagerOnDemand } from '@/core/modals/ModalManagerOnDemand';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { connectivity } from '@/platform/connectivity';
import { documentDb } from '@/platform/documentDb';
import { AppContext } from './AppContext';
import { whenDraftAnnounced, whenOnline } from './reactions';
import type { AppContextValue, ModalData } from './types';

const noModal: ModalData = { modal: 'none' };

/** Counts as online until the device says otherwise. */
function useIsInternetConnected(): boolean {
  const [isConnected, setConnected] = useState(true);
  const dispatch = useAppDispatch();
  // An unknown state counts as offline. The function that subscribe returns serves as the effect's
  // cleanup.
  useEffect(() => connectivity.subscribe((state) => setConnected(state.isConnected ?? false)), []);
  useEffect(() => {
    // Runs at mount, as the state starts true, then on each change from false to true.
    if (isConnected) for (const operation of whenOnline) dispatch(operation());
  }, [isConnected, dispatch]);
  return isConnected;
}

function useAnnouncedDrafts(): void {
  const userId = useAppSelector(userIdSelector);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!userId) return;
    // Returning the listener's stop function ends it when the member changes or the provider
    // unmounts.
    return documentDb.listenDoc(`drafts/${userId}`, (announcement) => {
      const draftId = announcement?.draftId;
      // The document may exist without a draft, or hold some other type.
      if (typeof draftId !== 'string' || !draftId) return;
      for (const operation of whenDraftAnnounced) dispatch(operation({ draftId }));
    });
  }, [userId, dispatch]);
}

export function AppContextProvider({ children }: { children: ReactNode }) {
  const isInternetConnected = useIsInternetConnected();
  const [displayModal, setDisplayModal] = useState(noModal);
  const [allowModal, setAllowModal] = useState(true);
  const [displayRedeemedCodeBanner, setDisplayRedeemCodeBanner] = useState(false);
  useAnnouncedDrafts();

  // State setters keep their identity, so they need no dependency. A change of allowModal concerns
  // the manager alone and leaves this value as it is.
  const value = useMemo<AppContextValue>(
    () => ({
      isInternetConnected,
      displayModal,
      setDisplayModal,
      setAllowModal,
      displayRedeemedCodeBanner,
      setDisplayRedeemCodeBanner,
    }),
    [isInternetConnected, displayModal, displayRedeemedCodeBanner],
  );
  return (
    <AppContext value={value}>
      {children}
      <ModalManagerOnDemand
        modalData={displayModal}
        allowModal={allowModal}
        onHideCallback={() => setDisplayModal(noModal)}
      />
    </AppContext>
  );
}
