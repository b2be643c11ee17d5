/*
 * Defines the quick set cards and decides which refrigerators can have them. Programs carry a
 * fixed pair of temperatures, the profile card only a name, and `typeCard` tells the two apart.
 */
import type { RefrigeratorStatus } from '../../model/RefrigeratorStatus';

/**
 * `useQuickSet` saves these values on the device, so changing one makes a saved choice
 * unrecognisable.
 */
export const QuickSetType = {
  PARTY: 'party',
  SUMMER: 'summer',
  ENERGY_SAVING: 'energy-saving',
  DAILY_USE: 'daily_use',
  HIGH_EFFICIENCY: 'high_efficiency',
  EXTRA_COLD: 'energy-extra_cold',
  EXTRA_COLD_WATER: 'energy-extra_cold_water',
  EXTRA_ICE: 'energy_extra_ice',
  SPECIAL_FOOD_CORE: 'special_food_core',
  TEMPERATURE_PROFILE: 'temperature_profile',
  TEMPERATURE_PROFILE_NULL: 'temperature_profile_null',
} as const;
export type QuickSetType = (typeof QuickSetType)[keyof typeof QuickSetType];

export const QuickSetCardType = { PROGRAM: 'program', MY_PROFILE: 'my_profile' } as const;

interface Card {
  /** Text keys. */
  title: string;
  description: string;
  mixpanelName: string;
}

export interface ProgramCard extends Card {
  typeCard: typeof QuickSetCardType.PROGRAM;
  value: QuickSetType;
  available: boolean;
  /** The temperatures of the fridge and the freezer. */
  tempSelZ1: number;
  tempSelZ2: number;
}

export interface ProfileCard extends Card {
  typeCard: typeof QuickSetCardType.MY_PROFILE;
  /** The profile's name; undefined if none is selected. */
  value: string | undefined;
}

export type QuickSetCard = ProgramCard | ProfileCard;

/**
 * Text keys are built from the name, not from the value: 'DAILY_USE' gives the title key
 * REF.QUICK_SET.DAILY_USE.TITLE, but the value 'daily_use'.
 */
const program = (
  name: keyof typeof QuickSetType,
  available: boolean,
  tempSelZ1: number,
  tempSelZ2: number,
  mixpanelName = '',
): ProgramCard => ({
  typeCard: QuickSetCardType.PROGRAM,
  title: `REF.QUICK_SET.${name}.TITLE`,
  description: `REF.QUICK_SET.${name}.DESCRIPTION`,
  value: QuickSetType[name],
  available,
  tempSelZ1,
  tempSelZ2,
  mixpanelName,
});

/**
 * The filter leaves DAILY_USE, HIGH_EFFICIENCY and EXTRA_COLD. Their order here is their order in
 * the drawer.
 */
export const quickSetList = [
  program('PARTY', false, 2, -24),
  program('SUMMER', false, 2, -18),
  program('ENERGY_SAVING', false, 6, -18),
  program('DAILY_USE', true, 4, -18, 'DailyUse'),
  program('HIGH_EFFICIENCY', true, 6, -18, 'HighEfficiency'),
  program('EXTRA_COLD', true, 2, -24, 'ExtraCold'),
].filter(({ available }) => available);

/**
 * Requires a fridge and a freezer with separate temperatures. A chiller uses the freezer's parameter, so it has to be
 * excluded.
 */
export function offersQuickSet({ setParametersCommand, attributes }: RefrigeratorStatus) {
  // Without the command or its parameters both are undefined, and the answer is false. A
  // temperature of 0 counts as missing too.
  const { tempSelZ1, tempSelZ2 } = setParametersCommand?.parameters ?? {};
  // An appliance that doesn't report its zones is taken to have a fridge and a freezer.
  const { zones = 'fridge|freezer' } = attributes;
  return !!tempSelZ1 && !!tempSelZ2 && zones.includes('freezer') && !zones.includes('chiller');
}
