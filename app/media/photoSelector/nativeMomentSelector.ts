/*
 * Lets one selector open at a time and holds the event subscriptions of the current one. Callbacks
 * are registered first, then the selector is presented, and `removeListeners` ends the
 * subscriptions and frees the way for the next opening.
 */
import type { EmitterSubscription } from 'react-native';
import { trackEvent } from '@/core/analytics/tracker';
import { changeViewBridge, type SelectorEvents, selectorEvents } from './changeViewBridge';
import type { MomentSelectorOptions } from './types';

let isOpen = false;
const subscriptions: { [Name in keyof SelectorEvents]?: EmitterSubscription } = {};

function listen<Name extends keyof SelectorEvents>(
  name: Name,
  callback: (payload: SelectorEvents[Name]) => void,
): void {
  subscriptions[name] = selectorEvents.addListener(name, callback);
}

/** One selector is open at a time, until `removeListeners` is called with its answer. */
export const nativeMomentSelector = {
  isOpen: () => isOpen,
  presentMomentSelectorViewController(options: MomentSelectorOptions): void {
    // A second call is dropped without an event or an error.
    if (isOpen) return;
    isOpen = true;
    trackEvent('Open Moment Selector');
    // If the screen does not open, the answer is emitted before this call returns, so a callback
    // registered afterwards would miss it.
    changeViewBridge.presentMomentSelectorModal(options);
  },
  onMomentRemoving: (callback: (payload: SelectorEvents['onMomentRemoving']) => void) =>
    listen('onMomentRemoving', callback),
  onMomentSelection: (callback: (payload: SelectorEvents['onMomentSelection']) => void) =>
    listen('onMomentSelection', (payload) => {
      trackEvent('Close Moment Selector');
      callback(payload);
    }),
  onInboxButtonPressed: (callback: () => void) => listen('onInboxButtonPressed', callback),
  events: selectorEvents,
  removeListeners(): void {
    // Resets the flag only; the screen itself is not closed from here.
    isOpen = false;
    for (const subscription of Object.values(subscriptions)) subscription.remove();
  },
};
