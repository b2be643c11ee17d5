/*
 * Turns an appliance's reported values into the header of its dashboard: portrait, main figure,
 * status, progress, secondary readings and buttons. Temperatures and the program's length come
 * from the last shadow, while remaining time, delay and end come from hooks. The main figure is
 * worked out first, because the line of readings leaves out a remaining time that the figure
 * already shows.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay } from '@/app/core/dates';
import { hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText } from '@/app/core/units';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { useDelayEnd, useDelayLeft, useMinutesLeft, useProgramEnd } from '@/appliances/hooks/useMinutesLeft';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import type { Appliance } from '@/appliances/model/Appliance';
import { isMW } from '@/appliances/model/ApplianceType';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { getCoreGoal, getIsProbeLost } from '../state/ovenFacts';
import { CookingControls } from './CookingControls';
import { heroFigure } from './model/heroFigure';
import { isHeating } from './model/runningCommand';
import { MicrowaveDashboardHeader, OvenDashboardHeader } from './SkeumorphicHeader';

/**
 * Reads the numbers from the last shadow. A program time that is missing counts as 0 minutes,
 * which later hides the progress bar. A microwave's time is divided by 60 and rounded up, so 90
 * becomes 2, while an oven's 90 stays 90.
 */
function readingsOf(oven: Appliance | undefined) {
  const { temp, tempSel, tempEmployedProbe1, prTime } = oven?.lastShadow?.parameters ?? {};
  return {
    inside: numberOf(temp?.parNewVal),
    target: numberOf(tempSel?.parNewVal),
    core: numberOf(tempEmployedProbe1?.parNewVal),
    minutes: Math.ceil((numberOf(prTime?.parNewVal) ?? 0) / (isMW(oven?.applianceTypeName) ? 60 : 1)),
  };
}

/** An oven's or a microwave's current state, with its buttons. */
export function CookingHero({ oven, phase: shown }: { oven: ApplianceRecord; phase: Phase | undefined }) {
  const phase = useReportedPhase(shown);
  const { colors } = useDesignSystem().semanticTkn;
  const isRunning = isHeating(phase);
  const isStale = useIsStale();
  // Without a live appliance the default parameter lets the record from the props stand in. The
  // portrait follows the phase passed in, not the reported one that the figure and buttons use.
  const portrait = useFromAppliance((live = oven) => portraitOf(live, shown));
  const { minutes, ...readings } = useFromAppliance(readingsOf);
  // With a lost probe the core temperature is dropped, so that an old reading isn't shown as the
  // current one.
  const core = useAppSelector(getIsProbeLost) ? undefined : readings.core;
  const coreTarget = useAppSelector(getCoreGoal);
  const minutesLeft = useMinutesLeft(isRunning);
  const delay = useDelayLeft();
  const start = useDelayEnd();
  const programEnd = useProgramEnd(isRunning);
  // A scheduled program ends its own length after the delayed start: 45 minutes from 18:00 give
  // 18:45. If the start is unknown or the length is 0, the end from the hook is used.
  const timeEnd = phase === 'SCHEDULED' && start && minutes ? start + minutes * MINUTE_MS : programEnd;
  // With a core goal the program may end earlier.
  const end = coreTarget ? null : timeEnd;

  const { title = 'WASHING_CMD&CTRL.PHASE_READY.TITLE' } = getAppliancePhase(shown, undefined, oven.applianceTypeName);
  const figure = heroFigure({
    ...readings,
    core,
    coreTarget,
    phase,
    delay,
    minutesLeft,
    endsAt: end ? timeOfDay(end) : null,
  });
  // Zero minutes count as no remaining time, so neither a text nor a progress bar appears for
  // them.
  const left = minutesLeft ? hoursAndMinutes(minutesLeft) : undefined;
  const inside = readings.inside === undefined ? undefined : temperatureText(readings.inside);
  // The inside temperature is left out while preheating. The filter drops the parts that don't
  // apply, so the separator only stands between real texts.
  const besides = [
    left && left !== figure?.figure && translate('OVEN_DASHBOARD.LEFT', { time: left }),
    inside && phase !== 'PREHEATING' && translate('OVEN_DASHBOARD.INSIDE', { temperature: inside }),
  ].filter(Boolean);
  // Bar and readings belong to a heating or paused program. With 30 of 40 minutes left the bar
  // stands at 25. If more minutes are left than the program's length, as 50 of 40, the lower limit
  // keeps it at 0 instead of going negative.
  const isTimed = isRunning || phase === 'PAUSE';
  const Header = isMW(oven.applianceTypeName) ? MicrowaveDashboardHeader : OvenDashboardHeader;

  return (
    <Header {...portrait} {...figure} status={translate(title)} isStale={isStale}>
      {isTimed && minutes > 0 && !!minutesLeft && (
        <ProgressBar state="inProgressDeterminate" progress={100 * Math.max(0, 1 - minutesLeft / minutes)} />
      )}
      {isTimed && besides.length > 0 && (
        <Typography variant="body_sm_regular" textAlign="center" testID="readings">
          {besides.join(' · ')}
        </Typography>
      )}
      {isTransitional(phase) && <Spinner color={colors.kuv_sem_color_indicator_primary} />}
      <CookingControls phase={phase} />
    </Header>
  );
}
