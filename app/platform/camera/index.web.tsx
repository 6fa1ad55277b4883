import { CameraView as LiveView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { contents } from '../files/contents';
import { folders } from '../files/folders';
import { chooseFiles } from '../photoLibrary/computerFiles';
import { draw } from '../pictures/draw';
import { random } from '../random';
import type { Cameras } from './types';

async function keep(picture: Blob): Promise<string> {
  const address = `${folders.cache}/${random.uuid()}.jpeg`;
  await contents.write(address, picture);
  return address;
}

/** Browsers call a camera ready some moments before it shows anything. */
async function withFirstFrame<Photo>(take: () => Photo, attempts = 20): Promise<Awaited<Photo>> {
  try {
    return await take();
  } catch (error) {
    if (attempts === 0) throw error;
    await new Promise((resolve) => setTimeout(resolve, 100));
    return withFirstFrame(take, attempts - 1);
  }
}

export const { CameraView, choosePicture }: Cameras = {
  CameraView: ({ ref, onReady, onFailure }) => {
    const view = useRef<LiveView>(null);
    useImperativeHandle(ref, () => ({
      async takePhoto() {
        const photo = await withFirstFrame(() => view.current?.takePictureAsync({ imageType: 'jpg' }));
        if (!photo) throw new Error('The camera is gone');
        // Its content, written as an address.
        return keep(await (await fetch(photo.uri)).blob());
      },
    }));
    return (
      <LiveView
        ref={view}
        facing="back"
        onCameraReady={onReady}
        onMountError={onFailure}
        style={StyleSheet.absoluteFill}
      />
    );
  },
  async choosePicture() {
    const [file] = await chooseFiles();
    if (!file) return undefined;
    const { picture } = await draw({ picture: file, changes: {}, format: { type: 'jpeg', quality: 90 } });
    return keep(picture);
  },
};
