export interface FileInfo {
  isFolder: boolean;
  /** In bytes. */
  size: number;
}

/**
 * The files of the device. An address may carry "file://" or not: both name the same file. What is read may also
 * be a photo of the library; what is written lies in `folders`. A written file is whole or not there.
 */
export interface DeviceFiles {
  /** Undefined when nothing is there. */
  info(address: string): Promise<FileInfo | undefined>;
  /** Of the content, in base64, worked out away from the path that answers presses. Undefined when nothing is there. */
  md5(address: string): Promise<string | undefined>;
  /** Whether there is no room for another photo. */
  isFull(): Promise<boolean>;
  /** The names of what lies directly in a folder. */
  list(folder: string): Promise<string[]>;
  /** With its parents; one that is there is fine. */
  makeFolder(folder: string): Promise<void>;
  /** Replaces what is at `to`, whose folder must be there. */
  copy(from: string, to: string): Promise<void>;
  /** Replaces what is at `to`, whose folder must be there. */
  move(from: string, to: string): Promise<void>;
  /** A folder with everything in it. What is not there counts as removed. */
  remove(address: string): Promise<void>;
  /**
   * Replaces what is at `to`, whose folder must be there. Rejects with a `DownloadError`, or with a `FullDeviceError`
   * where there is no room.
   */
  download(url: string, to: string, onProgress?: (progress: TransferProgress) => void): Promise<void>;
}

export interface TransferProgress {
  /** In bytes; `total` is 0 while it is not known. */
  done: number;
  total: number;
}
