export type PlatformName = 'ios' | 'android';

export interface DeviceInfo {
  /** In the browser too: it travels in bodies and chooses branches. */
  os: PlatformName;
  version: string;
  buildNumber: string;
  bundleId: string;
  hasNotch: boolean;
  window(): { width: number; height: number };
}
