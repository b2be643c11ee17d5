import { members } from '@/appliances/model/phases/members';

export const ProactiveTemperatureType = { SHOPPING_BASED: 0, WEATHER_BASED: 1, HABITS_BASED: 2 } as const;
export type ProactiveTemperatureType = (typeof ProactiveTemperatureType)[keyof typeof ProactiveTemperatureType];

export const SECTION_NAME = members('SHOPPING', 'WEATHER', 'HABITS');
export type SECTION_NAME = keyof typeof SECTION_NAME;

/** Whether a mode cools automatically, or asks first. */
export const RadioMode = { AUTOMATIC: 'auto', MANUAL: 'manual' } as const;
export type RadioMode = (typeof RadioMode)[keyof typeof RadioMode];

/** `ON` means that it asks first. Any other value from the cloud means off. */
export const ProactiveTemperatureMyHabitsStatus = members('ON', 'AUTO', 'OFF');
export type ProactiveTemperatureMyHabitsStatus = keyof typeof ProactiveTemperatureMyHabitsStatus;

interface Saved {
  /** The refrigerator; by default the open one. */
  macAddress?: string;
}

export interface WeatherMode extends Saved {
  enabled: boolean;
  manual: boolean;
}

export interface HabitsMode extends Saved {
  status: ProactiveTemperatureMyHabitsStatus;
  /** "HH:mm". */
  scheduledLocalTimeForCron: string;
}

/** The stored state of a mode's privacy page. */
export interface ModePrivacy {
  isNotFirstAccess?: boolean;
}
