import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { modesInForce, type Values } from './model/inForce';
import { quietNames } from './settings/model/quietMode';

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
  const values: Values = useFromAppliance((pump) =>
    Object.fromEntries(NAMES.map((name) => [name, pump?.lastShadow?.parameters?.[name]?.parNewVal])),
  );
  return modesInForce(values, new Date(minute));
}
