import { members } from '@/appliances/model/phases/members';

/** Whether a program's command starts it now or schedules it. */
export const ActionCycle = members('START', 'SCHEDULE');
export type ActionCycle = keyof typeof ActionCycle;

export const TdFabric = {
  WOOL: 'Wool',
  DELICATE: 'Delicate',
  COTTON: 'Cotton',
  MIXED: 'Mixed',
  SYNTHETIC: 'Synthetic',
} as const;

export const SpecialFeaturesType = members(
  'SNAP_WASH',
  'INVENTORY',
  'STAR_CYCLE',
  'GUIDED_WASHING',
  'DISH_PLACER',
  'SNAP_AND_DRY',
);
export type SpecialFeaturesType = keyof typeof SpecialFeaturesType;

/** Why a start by the energy plan isn't possible. */
export const ErrorTypesEnum = members('ERROR', 'RC_OFF', 'LOST_CONNECTION');
export type ErrorTypesEnum = keyof typeof ErrorTypesEnum;

/** Types with several units. Their parameter names are prefixed with the unit's name. @public */
export const MultiUnit = members('LC');
