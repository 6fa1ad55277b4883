import { files } from '@/platform/files';

/** A file of this device, and how it gets there. */
export interface DevicePicture {
  file: string;
  /** The record of the photo lacks its size, which comes with fetching. */
  isUnmeasured?: boolean;
  fetch: () => Promise<unknown>;
}

export const NOT_FOUND = 'storage/object-not-found';
export const isNotFound = (error: unknown): boolean => (error as { code?: string }).code === NOT_FOUND;

/** Files that this device has by now: what scrolls back into sight is drawn at once. */
const here = new Set<string>();
const nowhere = new Set<string>();
const onTheirWay = new Map<string, Promise<void>>();

export const isHere = ({ file, isUnmeasured }: DevicePicture): boolean => here.has(file) && !isUnmeasured;

/** Whether the service had no such file when it was asked last. */
export const isNowhere = (file: string): boolean => nowhere.has(file);

const listeners = new Set<(file: string) => void>();

/** Calls `listener` with each file that comes, until the function that it returns is called. */
export function onArrival(listener: (file: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

async function bring({ file, isUnmeasured, fetch }: DevicePicture): Promise<void> {
  nowhere.delete(file);
  try {
    const isMissing = isUnmeasured || !(await files.info(file));
    if (isMissing) await fetch();
    here.add(file);
    if (isMissing) for (const listener of [...listeners]) listener(file);
  } catch (error) {
    if (isNotFound(error)) nowhere.add(file);
    throw error;
  }
}

/** Resolves when the file is on this device. Who asks for the same one meanwhile waits for the same. */
export function bringHere(picture: DevicePicture): Promise<void> {
  const { file } = picture;
  const work = onTheirWay.get(file) ?? bring(picture).finally(() => onTheirWay.delete(file));
  onTheirWay.set(file, work);
  return work;
}

/** Resolves with whether a file that could not be drawn is gone, and so worth fetching again. */
export async function isGone(file: string): Promise<boolean> {
  const isLost = !(await files.info(file));
  if (isLost) here.delete(file);
  return isLost;
}
