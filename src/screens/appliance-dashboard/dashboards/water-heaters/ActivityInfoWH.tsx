import { timeText, weekdayOf } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { says, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { useMinute } from '@/screens/home/cards/useMinute';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { useSchedulesOnCard } from '@/scheduling/useSchedulesOnCard';
import { extractWHNextSchedule } from './model/nextSchedule';

const heatingPhases: Readonly<Record<string, 'KEEP_WARM' | 'HEATING' | undefined>> = { 1: 'KEEP_WARM', 2: 'HEATING' };

function phaseOf(heater: Appliance) {
  if (reported(heater, 'errors') !== '00') return 'ERROR';
  return heatingPhases[reported(heater, 'heatingStatus') ?? ''] ?? 'READY';
}

/** Today's next schedule, or else the status; and the water's temperature. */
export function ActivityInfoWH(card: CardLineProps) {
  useSchedulesOnCard(card.macAddress);
  const minute = useMinute();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const schedules = useAppSelector((state) => scheduleSlice.selectors.getScheduledAllPrograms(state)[card.macAddress]);
  const next = extractWHNextSchedule(schedules ?? [], minute);

  function rule(heater: Appliance, online: boolean): Activity {
    if (!online) return says('ACCESSORY.ITEMS_GROUP.NO_ACTIVITIES');
    if (next?.day === weekdayOf(minute)) return says('WH.CMD&CTRL.NEXT_SCHEDULE_TODAY', timeText(next.start));
    const phase = isDemoMode ? 'HEATING' : phaseOf(heater);
    const isFault = phase === 'ERROR';
    const temperature = isFault ? translate('GLOBALS.GENERAL.N_A') : localTemperature(reported(heater, 'temp'));
    const { title = '' } = getAppliancePhase(phase, undefined, heater.applianceTypeName);
    return { ...says(title, `${translate('WH.CMD&CTRL.ACTUAL_TEMPERATURE_SHORT')} ${temperature}`), isFault };
  }
  return <RuleLine {...card} rule={rule} />;
}
