/*
 * Draws the looping video with the browser's own element, cropped to cover its parent.
 */
import type { CSSProperties } from 'react';
import type { Videos } from './types';

const style: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };

export const { LoopingVideo } = {
  // Browsers commonly refuse to start a video by themselves unless it is muted.
  LoopingVideo: ({ url }) => <video src={url} autoPlay loop muted playsInline style={style} />,
} satisfies Videos;
