import { members } from '@/appliances/model/phases/members';

/** `limited`: only while the app is in front. */
export const PERMISSION_STATUS = members('unavailable', 'denied', 'limited', 'granted', 'blocked');
export type PERMISSION_STATUS = keyof typeof PERMISSION_STATUS;

export const LOCATION_ACCURACY = members('full', 'reduced');
export type LOCATION_ACCURACY = keyof typeof LOCATION_ACCURACY;

/** Whether a check of the permission may ask the person. */
export const REQUEST = { checkOnly: "don't-ask", checkAndAsk: 'ask-always' } as const;
export type REQUEST = (typeof REQUEST)[keyof typeof REQUEST];

export const PROFILE_HABIT_MODAL = {
  ALLOWED: 'PROFILE_HABIT_ALLOWED',
  NOT_ALLOWED: 'PROFILE_HABIT_NOT_ALLOWED',
  NOPE: 'NOPE',
} as const;
export type PROFILE_HABIT_MODAL = (typeof PROFILE_HABIT_MODAL)[keyof typeof PROFILE_HABIT_MODAL];

/** `STARTED` while the dashboard waits for the check of the location. */
export const PROFILE_HABIT_STATUS = members('STARTED', 'COMPLETED');
export type PROFILE_HABIT_STATUS = keyof typeof PROFILE_HABIT_STATUS;

export interface LocationAccess {
  permission: PERMISSION_STATUS;
  accuracy: LOCATION_ACCURACY;
  /** The device's location service is on. */
  isEnabled: boolean;
}

/** A rough position would never fall within the hundred metres around a supermarket. */
export const getProfileHabitModalType = (
  permission: PERMISSION_STATUS,
  accuracy: LOCATION_ACCURACY,
  isEnabled: boolean,
): PROFILE_HABIT_MODAL =>
  permission === PERMISSION_STATUS.granted && accuracy === LOCATION_ACCURACY.full && isEnabled
    ? PROFILE_HABIT_MODAL.ALLOWED
    : PROFILE_HABIT_MODAL.NOT_ALLOWED;

/** The town is enough for the weather. */
export const allowsWeather = ({ permission, isEnabled }: LocationAccess) =>
  isEnabled && (permission === PERMISSION_STATUS.granted || permission === PERMISSION_STATUS.limited);

/** Who can mend what is missing: the system's question, the app's settings, or those of the device. */
export function remedyFor({ permission, isEnabled }: LocationAccess, hasAsked: boolean) {
  if (!isEnabled) return 'locationSettings';
  const mayAsk = permission === PERMISSION_STATUS.denied || (permission === PERMISSION_STATUS.limited && !hasAsked);
  return mayAsk ? 'ask' : 'appSettings';
}

export const allowsShopping = ({ permission, accuracy, isEnabled }: LocationAccess) =>
  getProfileHabitModalType(permission, accuracy, isEnabled) === PROFILE_HABIT_MODAL.ALLOWED;
