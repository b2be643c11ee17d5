/*
 * Stands in for the programs with a loading note or, after a failed request, with a hint and a
 * button that requests the appliance's commands again.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { troubleHint } from '@/services/state/troubleHint';
import { LoadingNote } from './LoadingNote';
import { Note, NoteButton } from './Note';

const { actions, selectors } = appliancesSlice;

/** Shown instead of programs and settings while they are loading, and after a failure. */
export function ProgramsNote({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const hint = useAppSelector(troubleHint);
  const stage = useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress));
  // A stage other than 'loading' and 'failed' yields false, which React draws as nothing, so this
  // can stay mounted beside the programs.
  if (stage !== 'failed') return stage === 'loading' && <LoadingNote />;
  return (
    <Note title="APPLIANCE_DASHBOARD.NO_PROGRAMS_TITLE" description={hint}>
      <NoteButton
        label="GLOBALS.GENERAL.TRY_AGAIN"
        onPress={() => dispatch(actions.retrieveApplianceCommands(macAddress))}
        testID="load-programs"
      />
    </Note>
  );
}
