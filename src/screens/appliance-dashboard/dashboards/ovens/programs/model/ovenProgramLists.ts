/*
 * Selects the programs that an oven can run now and those that it lists as special, from its
 * series, brand and probe. Both lists keep the order of the input and share the same test for a
 * measuring probe, so they narrow together in that case.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { CookingSeriesVersion } from '@/appliances/model/series';
import { ProgramType } from '../../model/vocabulary';
import { familiesOf, isRemoteVisible, isSpecialProgramCook } from './programFamilies';

/** The data that determines which programs an oven can run now. */
export interface ListFacts {
  seriesVersion?: string;
  brand?: string;
  isConnected: boolean;
  /** Also true if the oven doesn't report it. */
  isProbeMeasuring: boolean;
  isWiredProbeConnected: boolean;
}

const { QEM, NQS, ZT4_EVO } = CookingSeriesVersion;

/**
 * An unreported probe counts as measuring, so this also requires a connection and one of the two
 * series.
 */
const needsProbePrograms = ({ isProbeMeasuring, isConnected, seriesVersion }: ListFacts) =>
  isProbeMeasuring && isConnected && (seriesVersion === QEM || seriesVersion === NQS);

function isProbeCapable({ ancillaryParameters }: CommandDefinition) {
  const { typology, fixedValue } = ancillaryParameters?.probe ?? {};
  // A probe fixed at 1 fails by its typology. A program without a probe entry passes, since
  // neither comparison applies to undefined.
  return typology !== 'fixed' && String(fixedValue) !== '0';
}

function isRunnable(program: CommandDefinition, facts: ListFacts) {
  // The order matters: with a measuring probe the later conditions aren't looked at. A program
  // that says nothing about its visibility is accepted only here and in the unfiltered case at the
  // end.
  if (needsProbePrograms(facts))
    return (isRemoteVisible(program) || !program.ancillaryParameters?.remoteVisible) && isProbeCapable(program);
  // Only a core temperature fixed at 0 rules a program out; one without this parameter stays.
  if (facts.isWiredProbeConnected)
    return isRemoteVisible(program) && String(program.parameters?.tempSelEmployedProbe1?.fixedValue) !== '0';
  return facts.seriesVersion === ZT4_EVO && facts.brand === 'tresk' ? isRemoteVisible(program) : true;
}

export const runnablePrograms = (programs: readonly CommandDefinition[], facts: ListFacts) =>
  programs.filter((program) => isRunnable(program, facts));

/**
 * Visibility must be stated here, so a program can be runnable and still be missing from this
 * list. Guided programs count as special for one series only.
 */
export const specialPrograms = (programs: readonly CommandDefinition[], facts: ListFacts) =>
  programs.filter(
    (program) =>
      familiesOf(program).some(
        (family) => isSpecialProgramCook(family) || (family === ProgramType.GUIDED && facts.seriesVersion === ZT4_EVO),
      ) &&
      isRemoteVisible(program) &&
      (!needsProbePrograms(facts) || isProbeCapable(program)),
  );

/** Whether programs are hidden because of a probe. */
export const isNarrowedByProbe = (facts: ListFacts) => needsProbePrograms(facts) || facts.isWiredProbeConnected;
