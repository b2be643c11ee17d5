import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { Button } from '@/_shared/design-system/components/button/Button';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { claimFailure } from '@/appliances/claimFailure';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { Note } from '../../../../../components/Note';
import { getMembers } from '../state/groupFacts';

const { actions, selectors } = appliancesSlice;

/** Failures of the group's last command. Those of commands to a single member are shown on its own dashboard. */
const getFailedCommands = (state: AppState) =>
  (selectors.getLastGroupCommand(state)?.commands ?? []).filter(
    ({ macAddress, transactionId }) =>
      getMembers(state).some((unit) => unit.macAddress === macAddress) &&
      selectors.getCommandProblemOf(state, macAddress) &&
      selectors.getFailedCommandOf(state, macAddress)?.transactionId === transactionId,
  );

/** Notes for members that have rejected the last command, or that the data may be outdated. */
export function GroupNotes() {
  const dispatch = useAppDispatch();
  const moment = useLastKnown();
  const failed = useAppSelector(getFailedCommands, shallowEqual);
  const names = useAppSelector((state) =>
    failed.map(({ macAddress }) => getApplianceLabel(selectors.getAppliance(state, macAddress))).join(', '),
  );
  const isInSight = useIsFocused();
  useEffect(() => {
    if (isInSight) failed.forEach(({ macAddress }) => claimFailure(macAddress));
  }, [isInSight, failed]);
  if (failed.length === 0)
    return (
      moment && (
        <Note
          title="APPLIANCE_DASHBOARD.STALE_TITLE"
          description="APPLIANCE_DASHBOARD.STALE_DESCRIPTION"
          values={{ moment }}
        />
      )
    );

  function sendAgain() {
    const commands = failed.map((command) => ({ ...command, ...commandStamp(command.macAddress) }));
    dispatch(actions.sendGroupCommands({ commands }));
  }
  const dismiss = () =>
    failed.forEach(({ macAddress }) => dispatch(actions.storeApplianceTimeoutError({ macAddress })));
  return (
    <Note
      isProblem
      title="AC.GROUP_DASHBOARD.COMMAND_FAILED_TITLE"
      description="AC.GROUP_DASHBOARD.COMMAND_FAILED_DESCRIPTION"
      values={{ names }}
    >
      <Button.Action size="sm" label={translate('GLOBALS.GENERAL.TRY_AGAIN')} onPress={sendAgain} testID="send-again" />
      <Button.Action size="sm" variant="ghost" label={translate('GLOBALS.GENERAL.CANCEL')} onPress={dismiss} />
    </Note>
  );
}
