import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseIcon } from '@/components/Icons/CloseIcon';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useModality } from '@/components/useModality';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { useDrawableAddress } from '@/platform/imageAddress';
import { useZoom } from './useZoom';

/** One photo on the whole screen. */
export function PhotoViewer({ route }: ScreenProps<'PhotoViewer'>) {
  const { preview } = route.params;
  const uri = useDrawableAddress(route.params.uri);
  const { gesture, transform, setPhoto } = useZoom(goBack);
  const view = useModality(useIsFocused(), goBack);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View ref={view} style={styles.screen}>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>
          <Image
            source={{ uri }}
            accessibilityLabel={translate('app_momentSelector:PhotoViewer.photo')}
            contentFit="contain"
            placeholder={preview && { uri: preview }}
            placeholderContentFit="contain"
            transition={200}
            onLoad={({ source }) => {
              setPhoto(source);
              setState('shown');
            }}
            onError={() => setState('failed')}
            style={styles.photo}
          />
        </Animated.View>
      </GestureDetector>
      {state === 'loading' && (
        <View style={styles.loading}>
          <LoadingIndicator />
        </View>
      )}
      {state === 'failed' && (
        <PrimaryText style={styles.failed}>{translate('app_momentSelector:PhotoViewer.failed')}</PrimaryText>
      )}
      <SafeAreaView edges={['top']} style={styles.top}>
        <PressableHaptic
          accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
          onPress={goBack}
          style={styles.close}
        >
          <CloseIcon stroke="white" />
        </PressableHaptic>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.94)',
  },
  // A browser would drag the picture itself.
  photo: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Fingers reach the photo below it.
  loading: { pointerEvents: 'none' },
  failed: { textAlign: 'center', color: 'white' },
  top: { position: 'absolute', top: 0, right: 0 },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
