import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

const subscribe = (redraw: () => void) => i18n.on('change', redraw);

/** Redraws the component when the language or a text changes. Screens have it from the navigator that draws them. */
export function useTexts() {
  useSyncExternalStore(subscribe, () => i18n.revision);
}
