/*
 * Slides a panel up over a dimmed layer and lets it go by prop, button press, back key,
 * accessibility escape or drag. All of these end in `open` or `close` of `useSheetMovement`, which
 * owns the offset and the state. The content stays mounted through the closing movement and goes
 * when the state becomes hidden.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  PanGestureHandler,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { DrawerHeaderTab } from '@/components/DrawerHeaderTab';
import { Pressable } from '@/components/Pressable';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useModality } from '@/components/useModality';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';
import { backKey } from '@/platform/backKey';
import { useSheetMovement } from './useSheetMovement';

/** A longer way down than this lets the sheet go. */
const LETS_GO = 120;

interface SlideModalProps {
  /** What a screen reader calls it. */
  label: string;
  /**
   * Acted on when it changes. A sheet that was closed by hand while this stayed true opens again
   * only after it has been false in between.
   */
  showModal: boolean;
  /** Turning true closes the sheet, even while `showModal` stays true. */
  dismissModal?: boolean;
  /** Called whenever a closing movement has ended. */
  onHideCallback?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The app's bottom sheet. */
export function SlideModal({
  label,
  showModal,
  dismissModal = false,
  onHideCallback,
  modalStyle,
  children,
}: SlideModalProps) {
  const styles = useThemedStyles(createStyles);
  const { offset, state, open, close, followFinger } = useSheetMovement(onHideCallback);
  // Ends as soon as closing begins, not when the panel is gone.
  const layer = useModality(state === 'open', close);

  /** The handler's own distance begins where it has made sure of a drag. */
  const touchedAt = useRef(0);

  const dismiss = useEffectEvent(close);
  const follow = useEffectEvent((shown: boolean) => (shown ? open() : close()));
  // Answers true while the sheet is still on its way down as well; the second `close` then does
  // nothing.
  const onBack = useEffectEvent(() => {
    if (state !== 'hidden') close();
    return state !== 'hidden';
  });

  // Turning false again does not reopen the sheet.
  useEffect(() => {
    if (dismissModal) dismiss();
  }, [dismissModal]);
  // Once per mount, not at each opening.
  useEffect(() => {
    triggerHapticFeedback();
    return backKey.onBack(() => onBack());
  }, []);
  // Runs on mount too: a sheet that starts with false goes through `close` while hidden, and so
  // still reports to `onHideCallback`.
  useEffect(() => follow(showModal), [showModal]);

  // Has to stay below the hooks, which must run in the same order in every render.
  if (state === 'hidden') return <View />;

  // A drag is judged when it leaves the active state. Touched at 300 and released at 430, it went
  // 130 down, more than 120, and the sheet closes; released at 400, it springs back up.
  const onDragStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState, absoluteY } = nativeEvent;
    if (state === State.BEGAN) touchedAt.current = absoluteY;
    if (oldState !== State.ACTIVE) return;
    if (absoluteY - touchedAt.current > LETS_GO) close();
    else open();
  };
  // Never above its resting place, however far up the finger goes.
  const translateY = offset.interpolate({
    inputRange: [0, 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });
  return (
    <View
      ref={layer}
      accessibilityViewIsModal
      onAccessibilityEscape={close}
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
      <PanGestureHandler onGestureEvent={followFinger} onHandlerStateChange={onDragStateChange}>
        <Animated.View
          role="dialog"
          aria-modal
          accessibilityLabel={label}
          style={[styles.panel, modalStyle, { transform: [{ translateY }] }]}
        >
          <DrawerHeaderTab forStyle="action" />
          <View style={styles.content}>{children}</View>
        </Animated.View>
      </PanGestureHandler>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    layer: { justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.3)' },
    panel: {
      padding: 8,
      paddingBottom: 40,
      // In the dark it has no other edge.
      borderWidth: StyleSheet.hairlineWidth,
      borderBottomWidth: 0,
      borderColor: table['border-color'],
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
      backgroundColor: table['background-primary'],
    },
    content: { marginTop: 8 },
  });
