/** In bytes: what a large photo and its copies need. */
export const PHOTO_ROOM = 50_000_000;

/** Something could not be written, for the device has no room left. */
export class FullDeviceError extends Error {
  override name = 'FullDeviceError';
}
