import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showGeneralError } from '@/core/generalError';
import { translate } from '@/core/texts/translate';
import { choosePicture } from '@/platform/camera';
import { dialogs } from '@/platform/dialogs';
import { permissions } from '@/platform/permissions';
import { random } from '@/platform/random';
import { systemLinks } from '@/platform/systemLinks';
import type { IssuePhoto } from '@/support/orderIssues/uploadImage';

const text = (name: string) => translate(`app_smartsupport:TakePhoto.noCamera.${name}`);

/** The photo of what is wrong, and the ways to it. */
export function usePhoto() {
  const navigation = useNavigation();
  const [photo, setPhoto] = useState<IssuePhoto>();
  const [isCameraOpen, setCameraOpen] = useState(false);

  // Back leads from the camera to the form.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!isCameraOpen || !['GO_BACK', 'POP'].includes(event.data.action.type)) return;
        event.preventDefault();
        setCameraOpen(false);
      }),
    [navigation, isCameraOpen],
  );

  const take = (address: string) => {
    setPhoto({ id: random.uuid(), address });
    setCameraOpen(false);
  };
  const offerAnotherWay = () => {
    setCameraOpen(false);
    const choose = () => choosePicture?.().then((address) => address && take(address), showGeneralError);
    dialogs.alert(
      text('title'),
      text(choosePicture ? 'choosePicture.label' : 'label'),
      [
        { text: translate('app_alerts:Common.cancel.button'), style: 'cancel' },
        choosePicture
          ? { text: text('choosePicture.button'), onPress: choose }
          : {
              text: translate('app_alerts:OpenAppSettings.openSettings'),
              onPress: () => systemLinks.openSettings().catch(showGeneralError),
            },
      ],
      { cancelable: true },
    );
  };
  const openCamera = async () => {
    const status = await permissions.requestCamera().catch(() => 'unavailable');
    if (status === 'granted') setCameraOpen(true);
    else offerAnotherWay();
  };
  return { photo, isCameraOpen, take, openCamera, offerAnotherWay };
}
