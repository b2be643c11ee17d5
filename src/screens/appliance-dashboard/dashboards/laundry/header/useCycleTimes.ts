/*
 * Works out the texts and the percentage of the header from the reported minutes, the running
 * command and the clock. A start time takes precedence over a remaining time, and without either
 * the result is empty. The caption tells the end, or the start of the night rest if that still
 * lies ahead. Clock times are derived inside useNow, so they move on with the time.
 */
import { timeOfDay, timeText } from '@/app/core/dates';
import { hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useDelayCountdown, useMinutesLeft, useProgramEnd } from '@/appliances/hooks/useMinutesLeft';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { unitValue } from '@/appliances/model/laundryStatus';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { isOn } from '@/programs/engine/model/values';
import { restsAtNight } from '../goodnight/model/night';
import { useCycleMinutes } from '../hooks/useCycleMinutes';
import { getStartEndTimes } from '../model/getStartEndTimes';
import { percentageOfCompletion, showsTimeLeft } from '../model/headerRules';
import { getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';

/** With the night option the wash rests before its spin, for which no appliance tells the minutes. */
const SPIN_MINUTES = 10;
/**
 * The start of the rest is an estimate, so it is rounded to the nearest five minutes.
 */
const STEP_MS = 5 * MINUTE_MS;

/**
 * An undefined or zero moment passes through unformatted, and endsAt then gives no caption.
 */
const clock = (moment: number | undefined) => moment && timeText(timeOfDay(moment));
const endsAt = (time: string | 0 | undefined) =>
  time ? translate('WASHING_CMD&CTRL.PHASE_WASHING.SUBTITLE', { time }) : undefined;

interface CycleTimes {
  figure?: string;
  caption?: string;
  /** In per cent; null while the program's duration isn't known. */
  progress?: number | null;
}

/** The hero's large figure and its caption: a program's remaining time, or the start time of a scheduled one. */
export function useCycleTimes(shown: DashboardFacts): CycleTimes {
  const { macAddress, series, applianceType } = shown;
  const phase = useReportedPhase(shown.phase, macAddress);
  // From here on the reported phase replaces the one in the facts, so all rules below judge the
  // same phase.
  const facts = { ...shown, phase };
  const isPaused = phase === 'PAUSE';
  const cycle = useAppSelector((state) => getRunningCycle(state, macAddress));
  const total = useCycleMinutes(facts);
  // A paused program still shows its minutes, but is not counted as running, since its end keeps
  // moving.
  const isRunning = showsTimeLeft(facts) && !isPaused;
  const reported = useMinutesLeft(isRunning, macAddress);
  const programEnd = useProgramEnd(isRunning, macAddress);
  const minutesLeft = showsTimeLeft(facts) ? reported : null;
  const delay = useDelayCountdown(macAddress);

  const { delayTime, dryLevel, dryTime, dryTimeMM } = withoutUnit(cycle?.parameters ?? {});
  // For these series the delay is left out of the calculation below; a dryer keeps it whatever its
  // series.
  const countsToEnd = applianceType !== 'TD' && hasTrait(series, 'delaysItsEnd');
  // The countdown applies to a scheduled program alone. The duration falls back to the reported
  // minutes if the program's own isn't known.
  const waiting = {
    delay: phase === 'SCHEDULED' ? delay : undefined,
    duration: total ?? reported ?? undefined,
    activityStarted: cycle?.activityStarted,
    delayTime: countsToEnd ? undefined : delayTime,
  };
  const start = useNow((now) => clock(getStartEndTimes(waiting, now).start));
  // A program with minutes left has its own end; otherwise the end follows from the planned start
  // and duration.
  const endFrom = (now: number) => (minutesLeft ? programEnd : getStartEndTimes(waiting, now).end);
  const end = useNow((now) => clock(endFrom(now)));

  const isForNight = useFromAppliance((live) =>
    restsAtNight({ goodNight: unitValue(live, 'goodNight'), nightWashStatus: unitValue(live, 'nightWashStatus') }),
  );
  // A dryer has no spin to wait with.
  const rests = isForNight && applianceType !== 'TD';
  // Nobody tells how long it takes to get the laundry as dry as chosen, which comes after the rest.
  const isRestUnknown = rests && !isOn(dryTimeMM) && [dryLevel, dryTime].some(isOn);
  // The spin and the timed drying both come after the rest, so 30 minutes of drying make 40 in
  // all. A missing or unreadable time counts as 0.
  const afterRest = (SPIN_MINUTES + (Number(dryTimeMM) || 0)) * MINUTE_MS;
  // Once the rest's start has passed, or without an end, this is false and the caption falls back
  // to the end. The comparison uses the exact time, before rounding.
  const rest = useNow((now) => {
    const restStart = rests ? (endFrom(now) ?? 0) - afterRest : 0;
    return restStart > now && clock(Math.round(restStart / STEP_MS) * STEP_MS);
  });
  // An unknown rest gives no caption at all, as the end can't be told either.
  const ending = isRestUnknown ? undefined : rest ? translate('LAUNDRY.RESTS_FROM', { time: rest }) : endsAt(end);

  // No progress is returned for a scheduled program, so the header draws no bar.
  if (start) return { figure: translate('LAUNDRY.STARTS_AT', { time: start }), caption: ending };
  // Covers zero as well as null: a program without minutes left has no figure, caption or bar.
  if (!minutesLeft) return {};
  return {
    figure: translate('WASHING_CMD&CTRL.DURATION.TIME_LEFT', {
      count: minutesLeft,
      time: `${hoursAndMinutes(minutesLeft)} `,
    }),
    caption: isPaused ? undefined : ending,
    progress: total ? percentageOfCompletion(minutesLeft, total) : null,
  };
}
