/*
 * Declares the modes of zones once, for use both as values and as a type.
 */
import { members } from '@/appliances/model/phases/members';

/** The modes of zones. A mode's program is "PROGRAMS.REF." + mode. */
export const RefrigeratorOptionType = members(
  'NO_MODE_SELECTED',
  'ZERO_FRESH',
  'QUICK_COOL',
  'FRUIT_AND_VEG',
  'ECO_MODE',
  'ECO',
  'CHEESE',
  'SUPER_FREEZE',
  'SUPER_FREEZE_UZ',
  'SUPER_FREEZE_LZ',
  'AUTO_SET',
  'COOL_DRINK',
  'COLD_DRINKS',
  'CHILLER',
  'TEA',
  'SOFT_FROZEN',
  'SOFT_FREEZE',
  'SHOCK_FREEZE',
  'DEEP_FREEZE',
  'SEA_FOOD',
  'KEEP_FRESH',
  'HOLIDAY',
  'FREEZER_UZ',
  'FREEZER_LZ',
);
/**
 * Derived from the object's keys, so a mode added above is part of the type without another
 * change.
 */
export type RefrigeratorOptionType = keyof typeof RefrigeratorOptionType;
