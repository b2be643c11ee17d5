/*
 * Draws the hero of an appliance's dashboard from the phase handed in, the appliance record and
 * hooks keyed by the MAC address. The phase gives the title and decides whether a program counts
 * as running or paused, and only then do remaining minutes matter. Of the possible figures, a
 * start delay goes before the time left, and that before the appliance's main reading. Progress,
 * spinner and buttons are drawn as children of the hero.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { timeOfDay, timeText } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { useDelayLeft, useMinutesLeft, useProgramEnd } from '@/appliances/hooks/useMinutesLeft';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { mainReading } from '../model/mainReading';
import { PhaseButtons } from './PhaseButtons';
import { ProgramProgress } from './ProgramProgress';

interface Props {
  appliance: Appliance;
  phase: Phase | undefined;
  /** Offline, or without remote control. */
  isOutOfReach: boolean;
}

/** The appliance with what it does now, the time left, and what can be done about it. */
export function StatusPanel({ appliance, phase, isOutOfReach }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const { applianceTypeName, macAddress } = appliance;
  const describe = (each: Phase | undefined) =>
    getAppliancePhase(each, undefined, applianceTypeName, appliance.unitName);
  const description = describe(phase);
  // Only the buttons go by this phase. Title, figures, portrait and spinner go by the `phase`
  // prop.
  const reportedPhase = useReportedPhase(phase, macAddress);
  // A contents-only appliance has a fixed title whatever its phase. A phase without a title of its
  // own reads as ready.
  const title = isContentsOnly(appliance)
    ? 'APPLIANCE_DASHBOARD.CONTENTS_ONLY_TITLE'
    : (description.title ?? 'WASHING_CMD&CTRL.PHASE_READY.TITLE');
  const isRunning = description.variantProgressBar === 'running';
  const isTimed = isRunning || description.variantProgressBar === 'paused';
  const isStale = useIsStale();
  const reported = useMinutesLeft(isRunning, macAddress);
  // A paused program keeps its minutes, although the hook is told that it isn't running. In other
  // phases they are dropped, whatever the hook returns.
  const minutes = isTimed ? reported : null;
  const end = useProgramEnd(isRunning, macAddress);
  // The default steps in when the selector is called with undefined: then the record from the
  // props is read.
  const reading = useFromAppliance((live = appliance) => mainReading(live), macAddress);
  const portrait = useFromAppliance((live = appliance) => portraitOf(live, phase), macAddress);
  const delayLeft = useDelayLeft(macAddress);
  // Needs both the phase and a delay. With a delay of 0 or none, the hero falls back to `figure`.
  const wait =
    phase === 'SCHEDULED' && delayLeft
      ? { figure: hoursAndMinutes(delayLeft), caption: translate('SCHEDULES.UNTIL_START') }
      : undefined;
  // Zero minutes count as none, so the reading takes over and no progress is drawn below. Without
  // a reading, spreading `figure` adds no props.
  const figure = minutes
    ? {
        figure: hoursAndMinutes(minutes),
        caption: end ? translate('APPLIANCE_DASHBOARD.ENDS_AT', { time: timeText(timeOfDay(end)) }) : undefined,
      }
    : reading && { ...reading, caption: translate(reading.caption) };

  return (
    <ApplianceHero {...portrait} {...(wait ?? figure)} status={translate(title)} isStale={isStale}>
      {minutes ? <ProgramProgress appliance={appliance} minutesLeft={minutes} /> : null}
      {isTransitional(phase) && <Spinner color={colors.kuv_sem_color_indicator_primary} />}
      <PhaseButtons applianceType={applianceTypeName} phase={describe(reportedPhase)} isDisabled={isOutOfReach} />
    </ApplianceHero>
  );
}
