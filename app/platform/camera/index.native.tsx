import { CameraView as LiveView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Cameras } from './types';

/** From 0 to 1: damage can be seen, and the file is small. */
const QUALITY = 0.8;

export const { CameraView, choosePicture }: Cameras = {
  CameraView: ({ ref, onReady, onFailure }) => {
    const view = useRef<LiveView>(null);
    useImperativeHandle(ref, () => ({
      async takePhoto() {
        const photo = await view.current?.takePictureAsync({ quality: QUALITY, shutterSound: false });
        if (!photo) throw new Error('The camera is gone');
        return photo.uri;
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
};
