/*
 * Draws a progress bar and a line of text for the program that runs on an appliance. The start
 * programs in the store give the parameter names worth watching, the live parameters are narrowed
 * to those names, and both go into the search for the running program together with the unit in
 * sight.
 */
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { parameterNamesOf, runningProgramOf } from '../model/runningProgram';

/** Which program runs, and how far it has come. */
export function ProgramProgress({ appliance, minutesLeft }: { appliance: Appliance; minutesLeft: number }) {
  const { macAddress, applianceTypeName } = appliance;
  const programs = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress)?.startProgram);
  const names = parameterNamesOf(programs);
  const unit = useFromAppliance(unitInSight, macAddress);
  // Subscribes only to parameters that programs have, as finding the program is expensive.
  const parameters = useFromAppliance(
    (live) =>
      Object.fromEntries(Object.entries(live?.lastShadow?.parameters ?? {}).filter(([name]) => names.has(name))),
    macAddress,
  );
  const program = runningProgramOf(applianceTypeName, parameters, programs, unit);
  if (!program) return null;

  // A program without minutes gets 0, which leaves out the bar and so avoids a division by zero.
  const { title, facts, minutes = 0 } = program;
  // The minutes left are capped at the program's length, so that the bar can't fall below 0: 30
  // left of 120 give 75, and 150 left of 120 give 0.
  return (
    <>
      {minutes > 0 && (
        <ProgressBar state="inProgressDeterminate" progress={100 * (1 - Math.min(minutesLeft, minutes) / minutes)} />
      )}
      <Typography variant="body_sm_regular" textAlign="center">
        {[translate(title), facts].filter(Boolean).join(' · ')}
      </Typography>
    </>
  );
}
