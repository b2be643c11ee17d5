import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { useMinute } from '@/screens/home/cards/useMinute';
import { modesInForce, type Values } from './model/inForce';

const NAMES: readonly ParameterName[] = [
  'ecoMode',
  'startTimeEcoMode',
  'endTimeEcoMode',
  'turboMode',
  'quietMode1',
  'quietMode2',
  'holidayMode',
  'startTimeHolidayMode',
  'endTimeHolidayMode',
];

/** The special modes of the active heat pump that are currently running. */
export function useModesInForce() {
  const minute = useMinute();
  const values: Values = useFromAppliance((pump) =>
    Object.fromEntries(NAMES.map((name) => [name, pump?.lastShadow?.parameters?.[name]?.parNewVal])),
  );
  return modesInForce(values, new Date(minute));
}
