import { timeOfDay, timeText } from '@/app/core/dates';
import { hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMinutesLeft } from '@/appliances/hooks/useMinutesLeft';
import { unitValue } from '@/appliances/model/laundryStatus';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { useCycleMinutes } from '../hooks/useCycleMinutes';
import { getStartEndTimes } from '../model/getStartEndTimes';
import { percentageOfCompletion, showsTimeLeft } from '../model/headerRules';
import { getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';

const clock = (moment: number | undefined) => moment && timeText(timeOfDay(moment));
const endsAt = (time: string | 0 | undefined) =>
  time ? translate('WASHING_CMD&CTRL.PHASE_WASHING.SUBTITLE', { time }) : undefined;

/** The hero's large figure and its caption: a program's remaining time, or the start time of a scheduled one. */
export function useCycleTimes(facts: DashboardFacts): { figure?: string; caption?: string; progress?: number } {
  const { macAddress, phase, series, applianceType } = facts;
  const isPaused = phase === 'PAUSE';
  const cycle = useAppSelector((state) => getRunningCycle(state, macAddress));
  const total = useCycleMinutes(facts);
  const reported = useMinutesLeft(showsTimeLeft(facts) && !isPaused, macAddress);
  const minutesLeft = showsTimeLeft(facts) ? reported : null;
  const delayLeft = useFromAppliance((live) => (phase === 'SCHEDULED' && Number(unitValue(live, 'delayTime'))) || 0);

  const countsToEnd = applianceType !== 'TD' && hasTrait(series, 'delaysItsEnd');
  const waiting = {
    delayLeft,
    duration: total ?? reported ?? undefined,
    activityStarted: cycle?.activityStarted,
    delayTime: countsToEnd ? undefined : withoutUnit(cycle?.parameters ?? {}).delayTime,
  };
  const start = useNow((now) => clock(getStartEndTimes(waiting, now).start));
  const end = useNow((now) => clock(minutesLeft ? now + minutesLeft * MINUTE_MS : getStartEndTimes(waiting, now).end));

  if (start) return { figure: translate('LAUNDRY.STARTS_AT', { time: start }), caption: endsAt(end) };
  if (!minutesLeft) return {};
  return {
    figure: translate('WASHING_CMD&CTRL.DURATION.TIME_LEFT', {
      count: minutesLeft,
      time: hoursAndMinutes(minutesLeft),
    }),
    caption: isPaused ? undefined : endsAt(end),
    progress: percentageOfCompletion(minutesLeft, total),
  };
}
