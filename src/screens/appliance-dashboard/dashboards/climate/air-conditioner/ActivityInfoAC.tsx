/*
 * Writes the activity line of an air conditioner's card. `usePlansOf` loads what the next start
 * depends on, and a selector combines it with the present minute. A schedule is looked up only if
 * the unit is online, not on and without an error; in the other cases `PhaseLine` shows its phase
 * and the room's temperature.
 */
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { timeText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import { reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { measured } from '@/screens/home/cards/model/measured';
import { PhaseLine } from '@/screens/home/cards/PhaseLine';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { comingStarts } from '@/scheduling/model/comingStarts';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { acScheduleOf, type ScheduleLists } from './model/acScheduleOf';
import { getSchedulesOfGroups } from './state/unitFacts';
import { usePlansOf } from './usePlansOf';

const { getAppliance, getStatusOf } = appliancesSlice.selectors;
const { getACScheduledAllPrograms, getHolidayMode } = airConditionerSlice.selectors;

/**
 * Gives the candidates in a fixed order: group schedules, energy plan, the unit's scheduled
 * programs. The plan is always one entry, inactive if there is none, and starts at its time frame
 * or else at `startAfter`. Holiday mode is considered for the first and last list only.
 */
function schedulesOf(state: AppState, macAddress: string, now: number): ScheduleLists {
  const plan = configSlice.selectors.getSmartGridPlan(state, macAddress);
  const holiday = getHolidayMode(state, macAddress);
  return [
    comingStarts(getSchedulesOfGroups(state, macAddress), now, holiday),
    [{ isActive: !!plan, start: plan?.timeFrame?.start ?? plan?.startAfter, days: plan?.days }],
    comingStarts(getACScheduledAllPrograms(state)[macAddress], now, holiday),
  ];
}

/**
 * Everything but '1' counts as off, including a status that was never reported. A unit with an
 * error isn't waiting, so its error isn't hidden behind a schedule.
 */
function isWaiting(state: AppState, macAddress: string) {
  const appliance = getAppliance(state, macAddress);
  return appliance && reported(appliance, 'onOffStatus') !== '1' && getStatusOf(state, macAddress) !== 'ERROR';
}

/**
 * Defined outside the component so that `PhaseLine` gets the same function in each render.
 */
const roomOf = (appliance: Appliance) => measured(appliance, 'room', 'tempIndoor');

/** Its mode and the room's temperature. If it's off and has a schedule, its next start. */
export function ActivityInfoAC(card: CardLineProps) {
  const { macAddress, online } = card;
  usePlansOf(macAddress);
  const minute = usePresentMinute();
  // The selector runs at every store change and may build a new object each time. `shallowEqual`
  // compares the fields instead, so an unchanged schedule doesn't render the card again.
  const acSchedule = useAppSelector(
    (state) =>
      online && isWaiting(state, macAddress) ? acScheduleOf(schedulesOf(state, macAddress, minute), minute) : null,
    shallowEqual,
  );
  if (!acSchedule) return <PhaseLine {...card} detailOf={roomOf} />;
  const { title, subtitle, badge } = acSchedule;
  return <ActivityLine text={subtitle ? `${title} ${timeText(subtitle)}` : title} timer={badge ?? undefined} />;
}
