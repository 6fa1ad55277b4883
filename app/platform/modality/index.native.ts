import { AccessibilityInfo } from 'react-native';
import type { Modality } from './types';

/** Phones have no Escape; what lies behind a view is told by the view's own properties. */
export const modality: Modality = {
  hold: (view) => {
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
    return () => {};
  },
  setReachable: () => {},
};
