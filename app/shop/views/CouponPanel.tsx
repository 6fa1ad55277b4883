/*
 * Slides the code entry down over a screen and back up again. Opening mounts it at once, while
 * closing keeps it mounted until the slide is over. The backdrop, the back key and the entry
 * itself all close it through onClose, so the parent owns the open state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { useKeyboardHeight } from '@/components/useKeyboardRoom';
import { useModality } from '@/components/useModality';
import { translate } from '@/core/texts/translate';
import { animationDriver } from '@/platform/animationDriver';
import { backKey } from '@/platform/backKey';
import { CouponCodeModal } from './CouponCodeModal';

/**
 * The offset at rest, out of sight above the top edge.
 */
const ABOVE = -450;
/**
 * Milliseconds from closing to unmounting.
 */
const GONE = 300;

interface CouponPanelProps {
  isOpen: boolean;
  onClose: () => void;
}

/** The entry for a code, which comes down over a screen: the keyboard leaves it free. */
export function CouponPanel({ isOpen, onClose }: CouponPanelProps) {
  // A window 900 high puts the panel at 150; with the keyboard up it moves to 8.
  const { height } = useWindowDimensions();
  // On a small phone there is just room above the keyboard.
  const place = useKeyboardHeight() > 0 ? 8 : height / 6;
  // The initialiser runs once, so one animated value lasts through all renders.
  const [top] = useState(() => new Animated.Value(ABOVE));
  const [isShown, setShown] = useState(isOpen);
  // Set during render, so React renders again before it draws.
  if (isOpen && !isShown) setShown(true);
  const layer = useModality(isOpen, onClose);
  const onBack = useEffectEvent(() => {
    if (isOpen) onClose();
    return isOpen;
  });
  // Subscribes once; the effect event still sees the latest isOpen and onClose.
  useEffect(() => backKey.onBack(() => onBack()), []);
  useEffect(() => {
    Animated.spring(top, {
      toValue: isOpen ? place : ABOVE,
      friction: isOpen ? 12 : 8,
      ...animationDriver,
    }).start();
    // Opening again in time cancels the timer.
    if (isOpen) return;
    const timer = setTimeout(() => setShown(false), GONE);
    return () => clearTimeout(timer);
  }, [isOpen, place, top]);

  // Unmounting also drops the typed code.
  if (!isShown) return null;
  return (
    <View ref={layer} accessibilityViewIsModal style={[StyleSheet.absoluteFill, isOpen && styles.cover]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        role="dialog"
        aria-modal
        accessibilityLabel={translate('app_modals:CouponCodeModal.EnterCode.title')}
        style={[styles.panel, { transform: [{ translateY: top }] }]}
      >
        <CouponCodeModal closeHandler={onClose} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { backgroundColor: 'rgba(0,0,0,0.5)' },
  panel: { width: '100%', maxWidth: 532, alignSelf: 'center', paddingHorizontal: 8 },
});
