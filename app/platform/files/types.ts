/** The app's own folders on the device, below its documents folder. */
export interface DeviceFiles {
  /** With everything in it; a folder that is not there counts as removed. */
  removeFolder(name: string): Promise<void>;
}
