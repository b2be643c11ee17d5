/*
 * Gives a water heater's card its line of text, with schedules taken into account. The rule tries
 * three cases in order: offline, a start later today while the heater is off, and otherwise the
 * phase with the measured temperature. RuleLine receives the rule together with the card's own
 * props.
 */
import { timeText } from '@/app/core/dates';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { says, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useSchedulesOnCard } from '@/scheduling/useSchedulesOnCard';
import { heaterPhaseOf, phaseText, valuesOf } from './model/heaterPhaseOf';
import { useNextSchedule } from './useNextSchedule';

/** Today's next start of a heater that is off, or else the status, as on its dashboard, and the water's temperature. */
export function ActivityInfoWH(card: CardLineProps) {
  // Called for its effect alone. The next schedule is read separately below.
  useSchedulesOnCard(card.macAddress);
  const minute = usePresentMinute();
  const next = useNextSchedule(card.macAddress);

  function rule(heater: Appliance, online: boolean): Activity {
    if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
    // The phase is told about a next schedule on any day, while the line below needs one that
    // starts today. A heater that is off with a start tomorrow therefore shows its phase text.
    const phase = heaterPhaseOf(heater, minute, !!next);
    if (next?.isToday && phase === 'OFF') return says('WH.CMD&CTRL.NEXT_SCHEDULE_TODAY', timeText(next.start));
    const temperature = localTemperature(reported(heater, 'temp'));
    return {
      text: phaseText(phase, valuesOf(heater), minute),
      detail: `${translate('WH.CMD&CTRL.ACTUAL_TEMPERATURE_SHORT')} ${temperature}`,
    };
  }
  return <RuleLine {...card} rule={rule} />;
}
