import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { showGeneralError } from '@/core/generalError';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { CameraView } from '@/platform/camera';
import type { Camera } from '@/platform/camera/types';

interface CameraFaceProps {
  onPhoto: (address: string) => void;
  onFailure: () => void;
}

/** The camera, in the place of the form. */
export function CameraFace({ onPhoto, onFailure }: CameraFaceProps) {
  const table = useTable();
  const camera = useRef<Camera>(null);
  const [isReady, setReady] = useState(false);
  const [isTaking, run] = useSingleRun();
  const take = () =>
    run(async () => {
      await camera.current?.takePhoto().then(onPhoto, (error) => {
        console.warn('The camera has taken no photo', error);
        showGeneralError();
      });
    });
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <PrimaryText type="header-2" role="heading" style={styles.title}>
        {translate('app_smartsupport:TakePhoto.title')}
      </PrimaryText>
      <View style={styles.view}>
        <CameraView ref={camera} onReady={() => setReady(true)} onFailure={onFailure} />
      </View>
      <ButtonPrimary isLoading={isTaking || !isReady} onPress={take} style={styles.button}>
        {translate('app_smartsupport:TakePhoto.button')}
      </ButtonPrimary>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  title: { padding: 8, textAlign: 'center' },
  view: { flex: 1, margin: 16, overflow: 'hidden' },
  button: { marginHorizontal: 12, marginBottom: 30 },
});
