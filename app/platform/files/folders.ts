/**
 * The app's own folders, under addresses that never change and so may be stored: on an iPhone the real ones move
 * with every update of the app. The platform layer alone turns them into real paths.
 */
export const folders = {
  documents: '/var/documents',
  /** The system may empty it. */
  cache: '/var/cache',
};

export const withoutScheme = (address: string) => address.replace(/^file:\/\//, '');
