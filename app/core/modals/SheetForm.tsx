import { type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView, useWindowDimensions } from 'react-native';
import { SheetScroll } from '@/components/SlideModal/SheetScroll';
import { useKeyboardRoom } from '@/components/useKeyboardRoom';
import { device } from '@/platform/device';

/** What a sheet's content leaves free of the screen's height. */
const LEFT_FREE = device.hasNotch ? 130 : 110;

/** A form in a sheet: it scrolls where the screen and the keyboard leave too little room. */
export function SheetForm({ children }: { children: ReactNode }) {
  const keyboardRoom = useKeyboardRoom();
  const maxHeight = useWindowDimensions().height - LEFT_FREE - keyboardRoom;
  const scroll = useRef<ScrollView>(null);
  const lastRoom = useRef(maxHeight);
  // The keyboard has come: the field and the button are at the end.
  useEffect(() => {
    if (maxHeight < lastRoom.current) scroll.current?.scrollToEnd();
    lastRoom.current = maxHeight;
  }, [maxHeight]);
  return (
    <SheetScroll
      ref={scroll}
      automaticallyAdjustKeyboardInsets
      style={{ maxHeight, marginBottom: keyboardRoom }}
    >
      {children}
    </SheetScroll>
  );
}
