/*
 * Plays the part of push messages in a browser: the two sets of listeners hear what the test
 * device sends them. The authorisation is translated from the notification permission, and the
 * token is a random id kept in the page's storage.
 */
import { pageStorage } from '../cloud/pageStorage';
import { permissions } from '../permissions';
import type { PermissionStatus } from '../permissions/types';
import { random } from '../random';
import { addToTestDevice } from '../testDevice';
import type { OpenedPush, Push, PushAuthorisation, RemoteNotification } from './types';

const KEY = 'fotella.pushToken';

/**
 * The words shift: `denied` becomes 'notDetermined', which the phone form answers while the system
 * can still ask, and `blocked` becomes 'denied'.
 */
const authorisations: Record<PermissionStatus, PushAuthorisation> = {
  granted: 'authorised',
  limited: 'provisional',
  denied: 'notDetermined',
  blocked: 'denied',
  unavailable: 'denied',
};

const openedListeners = new Set<(message: OpenedPush) => void>();
const remoteListeners = new Set<(notification: RemoteNotification) => void>();

addToTestDevice({
  openPush: (data: Record<string, string>) => {
    for (const listener of openedListeners) listener({ data });
  },
  /** iOS; `userInteraction: 1` in the data is a tap. */
  receiveNotification: (data: Record<string, unknown>) => {
    for (const listener of remoteListeners) listener({ data, finishNoData: () => {} });
  },
});

export const push: Push = {
  authorisation: async () => authorisations[await permissions.checkNotifications()],
  token: async () => {
    // The first call makes the token; later ones find it, so it stays the same for as long as the
    // storage keeps it.
    const token = pageStorage.read<string>(KEY) ?? random.uuid();
    pageStorage.write(KEY, token);
    return token;
  },
  onOpenedFromBackground: (listener) => {
    openedListeners.add(listener);
    return () => openedListeners.delete(listener);
  },
  onRemoteNotification: (listener) => {
    remoteListeners.add(listener);
    return () => remoteListeners.delete(listener);
  },
  clearBadge: () => {},
};
