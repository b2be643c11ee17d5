/*
 * Reads the parameters of the special modes and compares them with the present minute to tell
 * which modes are running.
 */
import type { ParameterName } from '@/appliances/model/ParameterName';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { modesInForce } from './model/inForce';
import { quietNames } from './settings/model/quietMode';
import { useReported } from './settings/useReported';

/**
 * Defined outside the hook, so `useReported` gets the same array on every render.
 */
const NAMES: readonly ParameterName[] = [
  'ecoMode',
  'startTimeEcoMode',
  'endTimeEcoMode',
  'turboMode',
  ...quietNames,
  'holidayMode',
  'startTimeHolidayMode',
  'endTimeHolidayMode',
];

/** The special modes of the active heat pump that are currently running. */
export function useModesInForce() {
  const minute = usePresentMinute();
  return modesInForce(useReported(NAMES), new Date(minute));
}
