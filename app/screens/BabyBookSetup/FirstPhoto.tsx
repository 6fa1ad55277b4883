import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import kangaroo from '@/assets/images/kdl-kangaroo-2.png';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { failureToast } from '@/components/toasts/failures';
import { AppContext } from '@/core/appContext/AppContext';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { type CoverPhoto, chooseCoverPhoto } from '@/photoBooks/babyBook';
import { selectPhotosOnTheirWay } from '@/photoBooks/sync/resourceStates';
import { SetupPage } from './SetupPage';
import { UploadProgressCircle } from './UploadProgressCircle';

/** Name, date of birth and this one. */
const STEPS = 3;

/** A photo that takes longer goes up behind the book: nothing leads away from here. */
const LONGEST = 10_000;

/** Lets the member choose the photo of the cover, and goes back to the book when the service has it, or cannot be reached. */
export function FirstPhoto({ route, navigation }: ScreenProps<'KdlProgrammePreparing'>) {
  const { photoBookId, name } = route.params;
  const dispatch = useAppDispatch();
  const { isInternetConnected } = useContext(AppContext);
  const [photo, setPhoto] = useState<CoverPhoto>();
  const [isPlaced, setPlaced] = useState(false);
  const isGoingUp =
    useAppSelector((state) => selectPhotosOnTheirWay(state, photoBookId)) > 0 && isInternetConnected;
  const [isLate, setLate] = useState(false);
  const isFocused = useIsFocused();
  const hasAsked = useRef(false);

  const choose = useEffectEvent(async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    await dispatch(chooseCoverPhoto(photoBookId, setPhoto)).catch(failureToast);
    setPlaced(true);
  });
  useEffect(() => {
    choose();
  }, []);
  useEffect(() => {
    if (!photo) return;
    const timer = setTimeout(() => setLate(true), LONGEST);
    return () => clearTimeout(timer);
  }, [photo]);
  const isDone = isLate || (isPlaced && !isGoingUp);
  useEffect(() => {
    if (isDone && isFocused) navigation.pop(STEPS);
  }, [isDone, isFocused, navigation]);
  return (
    <SetupPage title={translate('kdl_programme:ProvidePreparing.header.title', { name })} drawing={kangaroo}>
      <View style={styles.busy}>
        <LoadingIndicator />
      </View>
      {photo && <UploadProgressCircle path={photo.uri} uploadIdentifier={photo.uuid} />}
    </SetupPage>
  );
}

const styles = StyleSheet.create({ busy: { height: 120 } });
