import { members } from '@/appliances/model/phases/members';

/** `limited`: only while the app is in the foreground. */
export const PERMISSION_STATUS = members('unavailable', 'denied', 'limited', 'granted', 'blocked');
export type PERMISSION_STATUS = keyof typeof PERMISSION_STATUS;

export const LOCATION_ACCURACY = members('full', 'reduced');
export type LOCATION_ACCURACY = keyof typeof LOCATION_ACCURACY;

/** Whether a check may open the permission dialog. */
export const REQUEST = { checkOnly: "don't-ask", checkAndAsk: 'ask-always' } as const;
export type REQUEST = (typeof REQUEST)[keyof typeof REQUEST];

export const PROFILE_HABIT_MODAL = {
  ALLOWED: 'PROFILE_HABIT_ALLOWED',
  NOT_ALLOWED: 'PROFILE_HABIT_NOT_ALLOWED',
  NOPE: 'NOPE',
} as const;
export type PROFILE_HABIT_MODAL = (typeof PROFILE_HABIT_MODAL)[keyof typeof PROFILE_HABIT_MODAL];

/** `STARTED` while the dashboard waits for the result of the location check. */
export const PROFILE_HABIT_STATUS = members('STARTED', 'COMPLETED');
export type PROFILE_HABIT_STATUS = keyof typeof PROFILE_HABIT_STATUS;

export interface LocationAccess {
  permission: PERMISSION_STATUS;
  accuracy: LOCATION_ACCURACY;
  /** Whether the device's location service is on. */
  isEnabled: boolean;
}

/** An approximate location isn't sufficient, as the geofences have a radius of only 100 metres. */
export const getProfileHabitModalType = (
  permission: PERMISSION_STATUS,
  accuracy: LOCATION_ACCURACY,
  isEnabled: boolean,
): PROFILE_HABIT_MODAL =>
  permission === PERMISSION_STATUS.granted && accuracy === LOCATION_ACCURACY.full && isEnabled
    ? PROFILE_HABIT_MODAL.ALLOWED
    : PROFILE_HABIT_MODAL.NOT_ALLOWED;

/** For the weather an approximate location is sufficient. */
export const allowsWeather = ({ permission, isEnabled }: LocationAccess) =>
  isEnabled && (permission === PERMISSION_STATUS.granted || permission === PERMISSION_STATUS.limited);

/** How to fix a missing permission: the system's dialog, the app's settings, or the device's location settings. */
export function remedyFor({ permission, isEnabled }: LocationAccess, hasAsked: boolean) {
  if (!isEnabled) return 'locationSettings';
  const mayAsk = permission === PERMISSION_STATUS.denied || (permission === PERMISSION_STATUS.limited && !hasAsked);
  return mayAsk ? 'ask' : 'appSettings';
}

export const allowsShopping = ({ permission, accuracy, isEnabled }: LocationAccess) =>
  getProfileHabitModalType(permission, accuracy, isEnabled) === PROFILE_HABIT_MODAL.ALLOWED;
