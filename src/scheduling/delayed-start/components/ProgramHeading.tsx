/*
 * Heads the form with the program's name and, if known, how long it takes. A favourite's own name
 * is shown as it was written, whereas a program name is a key to translate; an empty favourite
 * name also falls back to the program. A duration of zero counts as unknown and draws no line.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { ReachNotes } from '@/screens/appliance-dashboard/components/ReachNotes';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import type { ProgramToDelay } from '../model/ProgramToDelay';

/** The program and its duration, below any reason why it can't be started. */
export function ProgramHeading({ machine, selected, timing: { duration } }: ProgramToDelay) {
  const { macAddress } = machine.appliance;
  // Notes on reach appear above the title only while `canDrive` refuses this state.
  const reach = useReach(macAddress);
  return (
    <>
      {!canDrive(reach) && <ReachNotes macAddress={macAddress} reach={reach} />}
      <Box>
        <SectionTitle>{selected.favouriteName || translate(selected.command.programName)}</SectionTitle>
        {!!duration && (
          <Typography variant="body_sm_regular">
            {translate('DELAYED_START.TAKES', { duration: hoursAndMinutes(duration) })}
          </Typography>
        )}
      </Box>
    </>
  );
}
