import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getErrorCode, isError } from '@/appliances/model/applianceErrors';
import { commandProblemContent } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Reach } from '../model/reach';
import { openRemoteControlHelp } from '../remote-control/openRemoteControlHelp';
import { Note } from './Note';

/** What has become of the last command, a fault, or why the appliance can't be driven now: the most urgent of them. */
export function ReachNotes({ macAddress, reach }: { macAddress: string; reach: Reach }) {
  const dispatch = useAppDispatch();
  const problem = useAppSelector((state) => appliancesSlice.selectors.getCommandProblemOf(state, macAddress));
  const errorCode = useAppSelector((state) => getErrorCode(appliancesSlice.selectors.getAppliance(state, macAddress)));
  const type = useAppSelector((state) => appliancesSlice.selectors.getAppliance(state, macAddress)?.applianceTypeName);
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
  if (reach !== 'OFFLINE' && isError(errorCode)) {
    return (
      <Note
        isProblem
        title="GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR"
        description="APPLIANCE_DASHBOARD.FAULT_DESCRIPTION"
        values={{ code: errorCode }}
      />
    );
  }
  if (reach === 'REACHABLE' || reach === 'CONTENTS_ONLY') return null;
  return (
    <Note title={`APPLIANCE_DASHBOARD.${reach}_TITLE`} description={`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`}>
      {reach === 'REMOTE_CONTROL_OFF' && (
        <Button.Action
          size="sm"
          variant="secondary"
          label={translate('GLOBALS.GENERAL.READ_TUTORIAL')}
          onPress={() => openRemoteControlHelp(type)}
          testID="remote-control-help"
        />
      )}
    </Note>
  );
}
