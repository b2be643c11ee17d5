import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { troubleHint } from '@/services/state/troubleHint';
import { LoadingNote } from './LoadingNote';
import { Note } from './Note';

const { actions, selectors } = appliancesSlice;

/** Shown instead of programs and settings while they are loading, and after a failure. */
export function ProgramsNote({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const hint = useAppSelector(troubleHint);
  const stage = useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress));
  if (stage !== 'failed') return stage === 'loading' && <LoadingNote />;
  return (
    <Note title="APPLIANCE_DASHBOARD.NO_PROGRAMS_TITLE" description={hint}>
      <Button.Action
        size="sm"
        variant="secondary"
        label={translate('GLOBALS.GENERAL.TRY_AGAIN')}
        onPress={() => dispatch(actions.retrieveApplianceCommands(macAddress))}
        testID="load-programs"
      />
    </Note>
  );
}
