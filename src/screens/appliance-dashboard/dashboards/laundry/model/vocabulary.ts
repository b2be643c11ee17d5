import { members } from '@/appliances/model/phases/members';

/** What a program's command does: start now, or later. */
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

/** Why a start that waits for cheap energy can't happen. */
export const ErrorTypesEnum = members('ERROR', 'RC_OFF', 'LOST_CONNECTION');
export type ErrorTypesEnum = keyof typeof ErrorTypesEnum;

/** Types made of several units, each of which puts its name before its parameters. */
export const MultiUnit = members('LC');
