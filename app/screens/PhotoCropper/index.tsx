import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CompatImage } from '@/components/CompatImage';
import { TurnIcon } from '@/components/Icons/TurnIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { fitInto } from '@/media/covering';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { Frame } from './Frame';
import { cropUnder, fillingScale, type Turn, turned } from './geometry';
import { useCropMoves } from './useCropMoves';

const HEADER = 56;
const BELOW = 96;
const MARGIN = 20;

/** The member moves a photo under a frame that has the proportions of the crop. */
export function PhotoCropper({ navigation, route }: ScreenProps<'PhotoCropper'>) {
  const { photo, cropSize, onDone } = route.params;
  const window = useWindowDimensions();
  const [room, setRoom] = useState({ width: window.width, height: window.height - HEADER - BELOW });
  const [turn, setTurn] = useState<Turn>(0);
  const [isSharp, setSharp] = useState(false);
  const [isDone, run] = useSingleRun();

  const seen = turned(photo, turn);
  const size = cropSize?.(seen) ?? seen;
  const frame = fitInto(size, { width: room.width - 2 * MARGIN, height: room.height - 2 * MARGIN });
  const points = fillingScale(seen, frame);
  const roomView = useRef<View>(null);
  const { gesture, transform, place } = useCropMoves(roomView, { photo: seen, frame, room });

  const done = () =>
    run(async () => {
      const crop = cropUnder(place(), photo, turn, frame);
      const isKept = await onDone({ crop, turn: turn || undefined, resize: size });
      // Who has pressed "cancel" meanwhile is back already.
      if (isKept && navigation.isFocused()) goBack();
    });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setRoom({ width: layout.width, height: layout.height });

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        <PressableHaptic onPress={goBack} style={styles.button}>
          <PrimaryText maxFontSizeMultiplier={1.4} fill="white">
            {translate('app_common:cropper_crop_cancel')}
          </PrimaryText>
        </PressableHaptic>
        <PrimaryText maxFontSizeMultiplier={1.4} type="title" accessibilityRole="header" fill="white">
          {translate('app_common:cropper_crop_title')}
        </PrimaryText>
        <PressableHaptic onPress={done} aria-busy={isDone} style={[styles.button, styles.end]}>
          {isDone ? (
            <Spinner color="white" />
          ) : (
            <PrimaryText maxFontSizeMultiplier={1.4} type="body-bold" fill="white">
              {translate('app_common:cropper_crop_done')}
            </PrimaryText>
          )}
        </PressableHaptic>
      </View>
      <GestureDetector gesture={gesture}>
        <View ref={roomView} collapsable={false} onLayout={measure} style={styles.room}>
          <Animated.View style={{ transform }}>
            <View
              style={{
                width: photo.width * points,
                height: photo.height * points,
                transform: [{ rotate: `${turn}deg` }],
              }}
            >
              <CompatImage small source={{ uri: photo.uri }} style={StyleSheet.absoluteFill} />
              <CompatImage
                source={{ uri: photo.uri }}
                accessibilityLabel={translate('app_common:photo')}
                onLoad={() => setSharp(true)}
                style={[StyleSheet.absoluteFill, !isSharp && styles.unseen]}
              />
            </View>
          </Animated.View>
          <Frame size={frame} />
        </View>
      </GestureDetector>
      <View style={styles.bottom}>
        <PressableHaptic
          accessibilityLabel={translate('app_screens:PhotoEditor.turn')}
          onPress={() => setTurn(((turn + 90) % 360) as Turn)}
          style={styles.turn}
        >
          <TurnIcon stroke="white" />
        </PressableHaptic>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#1C1C1E' },
  header: { height: HEADER, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minWidth: 90, minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  end: { alignItems: 'flex-end' },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  unseen: { opacity: 0 },
  bottom: { height: BELOW, alignItems: 'center', justifyContent: 'center' },
  turn: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
});
