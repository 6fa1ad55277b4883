import type { TransferProgress } from '../files/types';

export interface CloudFileDetails {
  generation: string;
  /** Of the content, in base64. */
  md5Hash: string;
}

/** A file as the list of its folder tells of it. */
export interface CloudFile extends CloudFileDetails {
  name: string;
  /** Its download address. */
  url: string;
}

export interface CloudFolder {
  path: string;
  name: string;
}

export interface PutOptions {
  contentType: string;
  onProgress?: (progress: TransferProgress) => void;
}

export interface CloudFileRef {
  path: string;
  downloadUrl(): Promise<string>;
  metadata(): Promise<CloudFileDetails>;
  delete(): Promise<void>;
  /**
   * Stores a file of the device here and resolves with what the storage received. After a failure without an answer
   * the file may be there all the same.
   */
  put(address: string, options: PutOptions): Promise<CloudFileDetails>;
  /**
   * What lies directly in this folder, in one request. The version is another one as soon as anything below it has
   * changed.
   */
  list(): Promise<{ files: CloudFile[]; folders: CloudFolder[]; version: string }>;
}

/** File storage by path. Every call on a missing file rejects. */
export interface CloudFiles {
  ref(path: string): CloudFileRef;
  /** The file that a download address shows. */
  refFromUrl(url: string): CloudFileRef;
}

/** Resolves with any answer; rejects when there was none. */
export type SendFile = (
  address: string,
  request: {
    url: string;
    headers: Record<string, string>;
    signal: AbortSignal;
    onProgress: (progress: TransferProgress) => void;
  },
) => Promise<{ status: number; body: string }>;
