import { members } from '@/appliances/model/phases/members';

/** The content of a step or an options drawer. */
export const Contents = members(
  'PROGRAM',
  'TYPE_PROGRAMS',
  'PROBE',
  'TEMPERATURE',
  'DURATION',
  'POWER',
  'NOTE',
  'PROGRAM_TEMPERATURE',
  'PREHEAT',
  'WEIGHT',
  'TEMP_GRILL_LEVEL',
  'TEMPERATURE_TARGET_PROBE',
);
export type Contents = keyof typeof Contents;

/** The values of a program's `programFamily`. */
export const ProgramType = {
  SPECIAL: 'special',
  DASHBOARD: 'dashboard',
  DASHBOARD_ONLY: 'dashboardOnly',
  CLEANING: 'cleaning',
  GUIDED: 'guided',
  MW_ONLY: 'mwOnly',
  MANUAL: 'manual',
} as const;

export const DefrostModeMicrowave = members('DEFROST_BY_FOOD', 'DEFROST_BY_TIME');
export type DefrostModeMicrowave = keyof typeof DefrostModeMicrowave;

/** The values of the model's attribute `cleaningType`. */
export const cleaningTypeOV = { PYRO: 'pyro', CATA: 'cata' } as const;

/** Lower values are the levels of a microwave's grill, not temperatures. */
export const LOWEST_TEMPERATURE = 10;

/** Where a wheel for the core temperature stands until somebody turns it, so it has to be safe for every food. */
export const USUAL_CORE = 74;

/** The `recipeId` of the person's own recipes in an oven's command. */
export const DEFAULT_UCREATE_RECIPE_ID = 'uCreate';
/** The program that cooks them. */
export const OWN_RECIPE_PROGRAM = 'PROGRAMS.OV.U_CREATE';

/** The keys under which "Don't show this again" is stored for the dashboard's messages. */
export const START_MESSAGE = 'CloseOvStartProgramMessage';
export const MICROWAVE_START_MESSAGE = 'CloseMwStartProgramMessage';
export const STOP_MESSAGE = 'CloseOvStopProgramMessage';
