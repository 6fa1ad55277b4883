/** 'denied' can still be asked for; 'blocked' only the system's settings can change. */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface Permissions {
  checkNotifications(): Promise<PermissionStatus>;
  requestNotifications(options: ('alert' | 'sound')[]): Promise<PermissionStatus>;
  checkMediaImages(): Promise<PermissionStatus>;
  requestMediaImages(): Promise<PermissionStatus>;
  requestCamera(): Promise<PermissionStatus>;
}
