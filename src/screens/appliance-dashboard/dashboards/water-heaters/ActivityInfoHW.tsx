import { localTemperature } from '@/app/core/localDegrees';
import type { Appliance } from '@/appliances/model/Appliance';
import { fault, says } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { measured } from '@/screens/home/cards/model/measured';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { useMinute } from '@/screens/home/cards/useMinute';
import { heaterPhaseOf, phaseText, valuesOf } from './model/heaterPhaseOf';

/** The heater's status, as on its dashboard, and the water's temperature. */
export function ActivityInfoHW(card: CardLineProps) {
  const minute = useMinute();
  function rule(heater: Appliance, online: boolean) {
    if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
    const phase = heaterPhaseOf(heater, minute);
    const text = phaseText(phase, valuesOf(heater));
    return phase === 'ERROR' ? fault(text) : says(text, measured(heater, 'water', 'temp', localTemperature));
  }
  return <RuleLine {...card} rule={rule} />;
}
