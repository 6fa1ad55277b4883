import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

const subscribe = (redraw: () => void) => i18n.on('change', redraw);

/** Redraws the component when the language or a text changes. For screens that are open while that happens. */
export function useTexts() {
  useSyncExternalStore(subscribe, () => i18n.revision);
}
