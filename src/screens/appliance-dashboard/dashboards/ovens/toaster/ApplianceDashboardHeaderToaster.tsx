/*
 * Draws the top of the toaster's dashboard: its portrait, its status, the remaining time and the
 * cooking controls. The progress and the time are both worked out from the reported end time and
 * the same `now`, so they agree with each other. While the toaster is processing, a progress bar
 * is shown. In other phases the time is empty, and a spinner appears if the phase is transitional.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { CookingControls } from '../dashboard/CookingControls';
import { useSecondHand } from '../dashboard/useSecondHand';
import { secondsUntil, startOf } from '../model/runTimes';
import { toasterStatus } from '../model/toasterStatus';
import { useToasterProgressiveBar, useToasterTimer } from './model/toasterTimes';

const HOUR_S = 3600;

/** The toaster with its remaining seconds. */
export function ApplianceDashboardHeaderToaster({
  toaster,
  phase,
}: {
  toaster: ApplianceRecord;
  phase: Phase | undefined;
}) {
  const { colors } = useDesignSystem().semanticTkn;
  const isStale = useIsStale();
  // The default parameter puts the record from the props in place of an undefined live appliance,
  // so the portrait and the status have something to work with. The start and end times have no
  // such fallback and can be undefined.
  const portrait = useFromAppliance((live = toaster) => portraitOf(live, phase));
  const status = useFromAppliance((live = toaster) => toasterStatus(live, phase));
  const cookingEndTime = useFromAppliance((live) => live?.lastShadow?.parameters?.cookingEndTime);
  const startTime = useFromAppliance(startOf);
  const isProcessing = phase === 'PROCESSING';
  const now = useSecondHand(isProcessing);
  // The hook expects the shape of an appliance, so the end time selected above is wrapped in it
  // again.
  const progress = useToasterProgressiveBar({ lastShadow: { parameters: { cookingEndTime } } }, startTime, now, phase);
  const timer = useToasterTimer(cookingEndTime?.parNewVal, now, phase);

  // The timer's text drops whole hours, so from 3600 seconds on the figure is written in hours and
  // minutes instead. With 5400 seconds left, hoursAndMinutes gets 90; with 3599 the timer still
  // shows 59 minutes and 59 seconds.
  const seconds = secondsUntil(cookingEndTime?.parNewVal, now);
  return (
    <ApplianceHero
      {...portrait}
      status={translate(status)}
      figure={isProcessing && seconds >= HOUR_S ? hoursAndMinutes(seconds / 60) : timer}
      isStale={isStale}
    >
      {isProcessing && <ProgressBar state="inProgressDeterminate" progress={progress} />}
      {!isProcessing && isTransitional(phase) && <Spinner color={colors.kuv_sem_color_indicator_primary} />}
      <CookingControls phase={phase} />
    </ApplianceHero>
  );
}
