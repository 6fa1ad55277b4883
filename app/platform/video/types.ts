import type { JSXElementConstructor } from 'react';

export interface Videos {
  /** Plays a video over and over, without a sound. It fills its parent, which shows through until it begins. */
  LoopingVideo: JSXElementConstructor<{ url: string }>;
}
