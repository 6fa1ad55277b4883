import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { modality } from '@/platform/modality';

/**
 * For what lies over the screen: while it is open it holds the focus, and Escape closes it. Give the ref to the view
 * that holds the dialog and its backdrop.
 */
export function useModality(isOpen: boolean, onClose: () => void) {
  const view = useRef<View>(null);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isOpen && view.current) return modality.hold(view.current, () => close());
  }, [isOpen]);
  return view;
}
