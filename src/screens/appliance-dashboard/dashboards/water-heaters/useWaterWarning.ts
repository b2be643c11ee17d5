import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { valuesOf } from './model/heaterPhaseOf';
import { waterWarnings } from './model/water';

/**
 * What to know about water that the active appliance keeps at this temperature, in °C. Where that's about the water in
 * the tank now, `measured` names the parameter with its temperature.
 */
export function useWaterWarning(celsius: number | undefined, measured?: 'temp' | 'tempDhw') {
  const warnings = useFromAppliance((heater) => {
    const values = valuesOf(heater);
    return waterWarnings(celsius, values, measured && numberOf(values[measured]));
  });
  return warnings.map((warning) => translate(`WH.TEMPERATURE.${warning}`)).join('\n') || undefined;
}
