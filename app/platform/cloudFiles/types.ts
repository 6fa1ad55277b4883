export interface CloudFile {
  path: string;
  name: string;
  downloadUrl(): Promise<string>;
  metadata(): Promise<{ generation: string; md5Hash: string }>;
  delete(): Promise<void>;
}

export interface CloudFolder {
  path: string;
  name: string;
}

export interface CloudFileRef extends CloudFile {
  /** What lies directly in this folder. The version is another one as soon as anything below it has changed. */
  list(): Promise<{ files: CloudFile[]; folders: CloudFolder[]; version: string }>;
}

/** File storage by path. Every call on a missing file rejects. */
export interface CloudFiles {
  ref(path: string): CloudFileRef;
  /** The file that a download address shows. */
  refFromUrl(url: string): CloudFileRef;
}
