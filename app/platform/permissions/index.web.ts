import { pageStorage } from '../cloud/pageStorage';
import { addToTestDevice } from '../testDevice';
import type { PermissionStatus, Permissions } from './types';

type Name = 'notifications' | 'mediaImages' | 'camera';

const KEY = 'fotella.permissions';

const answers: Partial<Record<Name, PermissionStatus>> = {};

/** Of this run: the browser may refuse to keep them. */
const given: Partial<Record<Name, PermissionStatus>> = {};

const read = () => ({ ...pageStorage.read<typeof given>(KEY), ...given });

/** 'denied' until the question was asked, as on a phone that is new to the app. */
const check = (name: Name): PermissionStatus => read()[name] ?? 'denied';

function set(name: Name, status: PermissionStatus): void {
  given[name] = status;
  pageStorage.write(KEY, read());
}

/** The system's own question, which a test answers in advance; everybody else agrees. */
function ask(name: Name): PermissionStatus {
  if (check(name) === 'denied') set(name, answers[name] ?? 'granted');
  return check(name);
}

addToTestDevice({
  setPermission: set,
  answerPermission: (name: Name, answer: PermissionStatus) => {
    answers[name] = answer;
  },
});

export const permissions: Permissions = {
  checkNotifications: async () => check('notifications'),
  requestNotifications: async () => ask('notifications'),
  checkMediaImages: async () => check('mediaImages'),
  requestMediaImages: async () => ask('mediaImages'),
  requestCamera: async () => ask('camera'),
};
