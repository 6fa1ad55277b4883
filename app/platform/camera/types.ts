import type { JSXElementConstructor, Ref } from 'react';

export interface Camera {
  /** The address of the new photo's file. */
  takePhoto(): Promise<string>;
}

export interface Cameras {
  /** What the back camera sees. It fills its parent. The member has allowed it before (see `permissions`). */
  CameraView: JSXElementConstructor<{
    ref: Ref<Camera>;
    /** Photos can be taken from now on. */
    onReady: () => void;
    /** There is no camera, or it belongs to somebody else now. */
    onFailure: () => void;
  }>;
  /**
   * Asks for a picture where a camera may be missing; undefined when the member chooses none. It must follow a press.
   * Phones do without: their camera can always be allowed in the settings.
   */
  choosePicture?: () => Promise<string | undefined>;
}
