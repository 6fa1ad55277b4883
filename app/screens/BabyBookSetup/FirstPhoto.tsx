import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import kangaroo from '@/assets/images/kdl-kangaroo-2.png';
import { CompatImage } from '@/components/CompatImage';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { failureToast } from '@/components/toasts/failures';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { chooseCoverPhoto } from '@/photoBooks/babyBook';
import { SetupPage } from './SetupPage';

/** Name, date of birth and this one. */
const STEPS = 3;

/** Lets the member choose the photo of the cover, and goes back to the book. */
export function FirstPhoto({ route, navigation }: ScreenProps<'KdlProgrammePreparing'>) {
  const { photoBookId, name } = route.params;
  const dispatch = useAppDispatch();
  const [photo, setPhoto] = useState<string>();
  const hasAsked = useRef(false);

  const choose = useEffectEvent(async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    await dispatch(chooseCoverPhoto(photoBookId, setPhoto)).catch(failureToast);
    if (navigation.isFocused()) navigation.pop(STEPS);
  });
  useEffect(() => {
    choose();
  }, []);
  return (
    <SetupPage title={translate('kdl_programme:ProvidePreparing.header.title', { name })} drawing={kangaroo}>
      <View style={styles.busy}>
        <LoadingIndicator />
      </View>
      {photo && <CompatImage aria-hidden source={{ uri: photo }} resizeMode="cover" style={styles.photo} />}
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  busy: { height: 120 },
  photo: { alignSelf: 'center', width: 144, height: 144, borderRadius: 75 },
});
