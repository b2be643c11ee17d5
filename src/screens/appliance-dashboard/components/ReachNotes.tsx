import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { commandProblemContent } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Reach } from '../model/reach';
import { Note } from './Note';

/** Why the appliance can't be driven now, or what has become of its last command. */
export function ReachNotes({ macAddress, reach }: { macAddress: string; reach: Reach }) {
  const dispatch = useAppDispatch();
  const problem = useAppSelector((state) => appliancesSlice.selectors.getCommandProblemOf(state, macAddress));
  const { sendApplianceLastCommand, storeApplianceTimeoutError } = appliancesSlice.actions;

  if (problem) {
    const { title, description, confirmText, cancelText } = commandProblemContent[problem];
    return (
      <Note title={title} description={description} isProblem>
        <Button.Action
          size="sm"
          label={translate(confirmText)}
          onPress={() => dispatch(sendApplianceLastCommand(macAddress))}
          testID="send-again"
        />
        <Button.Action
          size="sm"
          variant="ghost"
          label={translate(cancelText)}
          onPress={() => dispatch(storeApplianceTimeoutError({ macAddress }))}
        />
      </Note>
    );
  }
  if (reach === 'REACHABLE' || reach === 'CONTENTS_ONLY') return null;
  return <Note title={`APPLIANCE_DASHBOARD.${reach}_TITLE`} description={`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`} />;
}
