/*
 * Draws a video that starts by itself, without controls, cropped to cover its parent.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';
import type { Videos } from './types';

export const { LoopingVideo } = {
  LoopingVideo: ({ url }) => {
    // The setup function readies the player that `VideoView` then shows.
    const player = useVideoPlayer(url, (it) => {
      it.loop = true;
      it.muted = true;
      it.play();
    });
    return (
      <VideoView player={player} nativeControls={false} contentFit="cover" style={StyleSheet.absoluteFill} />
    );
  },
} satisfies Videos;
