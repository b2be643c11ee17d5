import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { valuesOf } from './model/heaterPhaseOf';
import { waterWarning } from './model/water';

/** What to know about water that the active appliance keeps at this temperature, in °C. */
export function useWaterWarning(celsius: number | undefined) {
  const warning = useFromAppliance((heater) => waterWarning(celsius, heater && valuesOf(heater)));
  return warning && translate(`WH.TEMPERATURE.${warning}`);
}
