/*
 * Draws the top of a kettle's or blender's dashboard: its portrait with the status, the running
 * program, the progress and the controls. Two phases are used side by side. The one that is passed
 * in gives the portrait and the status text, and the reported one derived from it decides what is
 * running. The two hooks for title and progress read the appliance through `useFromAppliance`.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { useAppSelector } from '@/app/core/hooks';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import type { Phase } from '@/appliances/model/phases/Phase';
import type { Appliance } from '@/appliances/model/Appliance';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { UpdatingFirmwareBtn } from '@/screens/enrollment/firmware/campaigns/UpdatingFirmwareBtn';
import { reportedProgram, runningCommand } from '../../ovens/dashboard/model/runningCommand';
import { useSecondHand } from '../../ovens/dashboard/useSecondHand';
import { percentDone, secondsUntil, startOf } from '../../ovens/model/runTimes';
import { BlenderControls } from './BlenderControls';
import { KettleControls } from './KettleControls';
import { hasSmallProgram, smallAppliances, type SmallApplianceType } from './model/smallAppliances';
import { timeLeftText } from './model/timeLeftText';

/**
 * Looked up by the appliance's type, so each `SmallApplianceType` needs an entry. Both components
 * take the same props.
 */
const controls = { BL: BlenderControls, KT: KettleControls };

/** The running program's title; undefined for the manual program. */
function useRunningTitle(type: SmallApplianceType) {
  const reported = useFromAppliance(reportedProgram);
  const { programName = '' } = runningCommand(reported, useAppSelector(getStartProgram));
  // A name that doesn't pass `checkTranslationAccuracy` gives no title either.
  const isNamed = programName !== smallAppliances[type].manualProgram && checkTranslationAccuracy(programName);
  return isNamed ? translate(programName) : undefined;
}

const timesOf = (appliance: Appliance | undefined) => {
  const { temp, tempSel, blendingEndTime } = appliance?.lastShadow?.parameters ?? {};
  return {
    temperature: numberOf(temp?.parNewVal),
    goal: numberOf(tempSel?.parNewVal),
    startedAt: startOf(appliance),
    endsAt: blendingEndTime?.parNewVal,
  };
};

/** A blender's progress is calculated from the time, a kettle's from the temperature. */
function useProgress(type: SmallApplianceType, isAtWork: boolean) {
  const { temperature = 0, goal = 0, startedAt, endsAt } = useFromAppliance(timesOf);
  // Only true for a blender at work, since a kettle's progress doesn't depend on the time.
  const now = useSecondHand(isAtWork && type === 'BL');
  // Water of 60 degrees with a goal of 80 gives 75 percent. It counts from 0 degrees, not from the
  // temperature at the start. Without a goal the result is undefined, which avoids a division by
  // zero and hides the bar.
  if (type === 'KT') return { percent: goal > 0 ? (100 * temperature) / goal : undefined };
  // While it's paused, the end is unknown.
  const timeLeft = isAtWork ? timeLeftText(secondsUntil(endsAt, now)) : '';
  return { percent: percentDone(startedAt, endsAt, now), timeLeft };
}

interface SmallApplianceHeroProps {
  macAddress: string;
  type: SmallApplianceType;
  /**
   * The phase to show, which may differ from the reported one.
   */
  phase: Phase | undefined;
}

export function SmallApplianceHero({ macAddress, type, phase: shown }: SmallApplianceHeroProps) {
  const phase = useReportedPhase(shown, macAddress);
  const isAtWork = phase === smallAppliances[type].atWork;
  // Separate from `isAtWork`, which is for the bar and the time left. This one goes to the
  // controls, under the name `isAtWork`, and lets the title of the running program appear as the
  // figure.
  const isOccupied = hasSmallProgram(type, phase);
  const isStale = useIsStale();
  // Until the appliance is there, the hero is drawn from its type alone.
  const portrait = useFromAppliance((live) => live && portraitOf(live, shown));
  const { percent, timeLeft } = useProgress(type, isAtWork);
  const running = useRunningTitle(type);
  const { title = 'GLOBALS.APPLIANCE_STATUS.READY' } = getAppliancePhase(shown, undefined, type);
  const Controls = controls[type];
  // If there's a time left, it is the figure and the program's title the caption. Without it, as
  // for a kettle, the title moves up to be the figure.
  return (
    <ApplianceHero
      {...(portrait ?? { type })}
      status={translate(title)}
      figure={timeLeft || (isOccupied ? running : undefined)}
      caption={timeLeft ? running : undefined}
      isStale={isStale}
    >
      <View style={styles.badge}>
        <UpdatingFirmwareBtn />
      </View>
      {isAtWork && percent !== undefined && <ProgressBar state="inProgressDeterminate" progress={percent} />}
      <Controls macAddress={macAddress} isAtWork={isOccupied} />
    </ApplianceHero>
  );
}

/**
 * The badge covers a tall strip of the drawing. With `box-none` the strip itself takes no taps,
 * but the button in it does.
 */
const styles = StyleSheet.create({
  // At the bottom corner of the drawing.
  badge: { position: 'absolute', top: 20, start: 16, width: 56, height: 176, pointerEvents: 'box-none' },
});
