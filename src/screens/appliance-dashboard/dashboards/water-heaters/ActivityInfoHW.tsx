/*
 * Gives a heater's card its line of text. The rule turns the appliance into a phase, and the phase
 * into text, with the present minute as input to both steps, and RuleLine receives it for display.
 */
import { localTemperature } from '@/app/core/localDegrees';
import type { Appliance } from '@/appliances/model/Appliance';
import { says, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { measured } from '@/screens/home/cards/model/measured';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { heaterPhaseOf, phaseText, valuesOf } from './model/heaterPhaseOf';

/** The heater's status, as on its dashboard, and the water's temperature. */
export function ActivityInfoHW(card: CardLineProps) {
  const minute = usePresentMinute();
  function rule(heater: Appliance, online: boolean): Activity {
    // Checked first, so that an offline heater shows neither an old phase nor an old temperature.
    if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
    const text = phaseText(heaterPhaseOf(heater, minute), valuesOf(heater), minute);
    return { text, detail: measured(heater, 'water', 'temp', localTemperature) };
  }
  return <RuleLine {...card} rule={rule} />;
}
