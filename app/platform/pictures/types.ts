export interface PictureSize {
  width: number;
  height: number;
}

/** In this order; lengths are pixels of the upright picture. */
export interface PictureChanges {
  crop?: PictureSize & { x: number; y: number };
  /** Clockwise, in degrees. */
  turn?: 90 | 180 | 270;
  flip?: 'horizontal' | 'vertical';
  resize?: PictureSize;
  grey?: boolean;
}

export interface PictureFormat {
  type: 'jpeg' | 'png';
  /** From 0 to 100. */
  quality?: number;
}

/** Works on the pixels of pictures, away from the path that answers presses. */
export interface Pictures {
  /** Of the upright picture, whatever way up the camera was held. */
  size(address: string): Promise<PictureSize>;
  /** Writes the changed picture, upright, to the path `to`. Resolves with its size. */
  change(address: string, changes: PictureChanges, to: string, format: PictureFormat): Promise<PictureSize>;
}
