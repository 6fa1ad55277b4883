import type { ReactElement, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { NativeViewGestureHandler } from 'react-native-gesture-handler';

/** Around a list in a sheet: a drag on it scrolls, and does not move the sheet. */
export const ScrollsInSheet = ({ children }: { children: ReactElement }) => (
  <NativeViewGestureHandler disallowInterruption shouldCancelWhenOutside={false}>
    {children}
  </NativeViewGestureHandler>
);

/** The part of a sheet that scrolls. Give it a `maxHeight`; a form that fills the whole sheet is a `SheetForm`. */
export const SheetScroll = (scrollProps: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollsInSheet>
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} {...scrollProps} />
  </ScrollsInSheet>
);
