/*
 * Turns calls to the watchers into entries of the one shared `eventLog`, where those of different
 * watchers stand in the order of the calls. Most methods are built by `log` or `logAsync`, which
 * pass their argument on unchanged as data. Those written out by hand reshape or leave out what
 * they are given, and `requestTracking` also waits for an answer through the test device.
 */
import { Abandoned } from '../cloud/Abandoned';
import { addToTestDevice } from '../testDevice';
import { eventLog } from './eventLog';
import type {
  Attribution,
  CrashLog,
  CustomerMessaging,
  ErrorMonitoring,
  InAppMessages,
  ProductAnalytics,
  SessionRecording,
} from './types';

// No watching service is connected: each call is written down. A deployment puts its clients here.

const log = (watcher: string, call: string) => (data?: unknown) => eventLog.add(watcher, call, data);
/**
 * For methods whose interface promises a result: the promise resolves once the entry is written.
 */
const logAsync = (watcher: string, call: string) => async (data?: unknown) =>
  eventLog.add(watcher, call, data);

export const analytics: ProductAnalytics = {
  enable: log('analytics', 'enable'),
  // The event's own name stands as the call, so `event('login')` is logged as 'login' rather than
  // 'event'.
  event: async (name, params) => eventLog.add('analytics', name, params),
  viewItem: logAsync('analytics', 'view_item'),
  addToCart: logAsync('analytics', 'add_to_cart'),
  purchase: logAsync('analytics', 'purchase'),
  setUserId: logAsync('analytics', 'setUserId'),
};

export const crashLog: CrashLog = {
  enable: log('crashLog', 'enable'),
  setUserId: logAsync('crashLog', 'setUserId'),
};

export const monitoring: ErrorMonitoring = {
  init: log('monitoring', 'init'),
  breadcrumb: log('monitoring', 'breadcrumb'),
  // `new TypeError('x')` is logged as "TypeError: x". Other values go through `describe`: `{
  // status: 503 }` becomes "Answer with status 503", a string stays as it is, and a number becomes
  // "Unknown failure".
  capture(error, level = 'error') {
    if (error instanceof Abandoned) return;
    const message = error instanceof Error ? `${error.name}: ${error.message}` : describe(error);
    eventLog.add('monitoring', 'capture', { level, message });
  },
  setExtra: (key, value) => eventLog.add('monitoring', 'setExtra', { [key]: value }),
  setUser: log('monitoring', 'setUser'),
};

/** A failed answer of a service is known by its status alone. */
const describe = (failure: unknown): string =>
  typeof failure === 'object' && failure !== null && 'status' in failure
    ? `Answer with status ${failure.status}`
    : typeof failure === 'string'
      ? failure
      : 'Unknown failure';

export const attribution: Attribution = {
  create: log('attribution', 'create'),
  event: log('attribution', 'event'),
  // The promise resolves with whatever number is given to `answerTracking`. A second request puts
  // its own resolver under the same name, so answer the first one before that.
  requestTracking: () => {
    eventLog.add('attribution', 'requestTracking');
    return new Promise((resolve) => addToTestDevice({ answerTracking: resolve }));
  },
  // The entry tells that a token was set, but not which.
  setPushToken: (_token) => eventLog.add('attribution', 'setPushToken'),
};

export const messaging: CustomerMessaging = {
  // `siteId` and `apiKey` are kept out of the entry.
  initialise: ({ region, inAppMessages }) =>
    eventLog.add('messaging', 'initialise', { region, inAppMessages }),
  identify: (id, attributes) => eventLog.add('messaging', 'identify', { id, attributes }),
  clear: log('messaging', 'clear'),
  setAttributes: log('messaging', 'setAttributes'),
};

export const recording: SessionRecording = {
  optIntoSchematic: log('recording', 'optIntoSchematic'),
  start: log('recording', 'start'),
  setUserIdentity: log('recording', 'setUserIdentity'),
  setUserProperty: (name, value) => eventLog.add('recording', 'setUserProperty', { [name]: value }),
  tagScreenName: log('recording', 'tagScreenName'),
};

export const inAppMessages: InAppMessages = { allow: log('inAppMessages', 'allow') };
