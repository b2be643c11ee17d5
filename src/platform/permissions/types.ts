export const Permission = {
  /** While the app is in the foreground. */
  location: 'location',
  backgroundLocation: 'backgroundLocation',
  camera: 'camera',
  photoLibrary: 'photoLibrary',
  notifications: 'notifications',
  /** Notifications at the exact minute. Only Android has it, in its settings. */
  exactAlarms: 'exactAlarms',
  motion: 'motion',
} as const;
export type Permission = (typeof Permission)[keyof typeof Permission];

/**
 * "denied" can still be requested, "blocked" only be changed in the settings; "limited" grants a part, such as some
 * photos.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export type LocationAccuracy = 'full' | 'reduced';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's question, if that is still allowed. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** Undefined when it's unknown. */
  locationAccuracy(): Promise<LocationAccuracy | undefined>;
}
