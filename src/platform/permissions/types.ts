export const Permission = {
  /** While the app is in front. */
  location: 'location',
  backgroundLocation: 'backgroundLocation',
  camera: 'camera',
  photoLibrary: 'photoLibrary',
  notifications: 'notifications',
  motion: 'motion',
} as const;
export type Permission = (typeof Permission)[keyof typeof Permission];

/** "denied" can still be asked for, "blocked" only be changed in the settings; "limited" grants a part, such as some photos. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export type LocationAccuracy = 'full' | 'reduced';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's question, where it may be asked. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** Nothing when it can't be told. */
  locationAccuracy(): Promise<LocationAccuracy | undefined>;
}
