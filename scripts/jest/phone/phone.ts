import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { testFolders } from '../../../backend/testFolders';

interface Globals {
  /** Which phone the Jest project is. */
  PHONE: 'ios' | 'android';
  fetchOfNode: typeof fetch;
  expo: {
    modules: Record<string, unknown>;
    NativeModule: new () => { emit(event: string, told: unknown): void };
    SharedObject: new () => object;
  };
}

export const { PHONE, fetchOfNode, expo } = globalThis as unknown as Globals;
export const isIPhone = PHONE === 'ios';

/** As the system's library knows it. */
export interface LibraryPhoto {
  id: string;
  uri: string;
  file: string;
  width: number;
  height: number;
  /** 0 where Android does not know it. */
  creationTime: number;
  modificationTime: number;
}

/** What a test decides. */
export const phone = {
  /** What the build is told. */
  config: {} as Record<string, string>,
  photos: [] as LibraryPhoto[],
};

const storage = mkdtempSync(testFolders);
afterAll(() => rmSync(storage, { recursive: true, force: true }));

/** On the phone. A blank in a path must do no harm. */
export function folder(name: string): string {
  const path = join(storage, 'Application Data', name);
  mkdirSync(path, { recursive: true });
  return path;
}

export const addressOf = (file: string): string => `file://${encodeURI(file)}`;

/** Where an address leads, as native code reads it: it ends at a "#", and "%20" is a blank. */
export const fileAt = (address: string): string =>
  phone.photos.find(({ uri }) => isIPhone && uri === address)?.file ??
  decodeURIComponent(new URL(address).pathname);
