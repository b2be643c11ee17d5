/*
 * Tells the user which members failed to carry out the group's last command, and offers to send it
 * again or to dismiss the note. The failed commands are read from the store and drive everything
 * else: the names, the choice of text, the claiming of failures and the retry. Without failures, a
 * note about stale data can take their place. A retry of a start that is too old is turned into a
 * failure of its own, which is shown without the button for trying again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { claimFailure } from '@/appliances/claimFailure';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { commandProblemContent } from '@/appliances/model/commandProblems';
import { isOutdatedStart } from '@/appliances/model/isOutdatedStart';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { Note, NoteButton } from '../../../../../components/Note';
import { getMembers } from '../state/groupFacts';

const { actions, selectors } = appliancesSlice;
const OUTDATED = 'START_OUTDATED';

/** Failures of the group's last command. Those of commands to a single member are shown on its own dashboard. */
const getFailedCommands = (state: AppState) =>
  (selectors.getLastGroupCommand(state)?.commands ?? []).filter(
    (command) =>
      getMembers(state).some(({ macAddress }) => macAddress === command.macAddress) &&
      selectors.hasCommandFailed(state, command),
  );

/** Notes for members that have rejected the last command, or that the data may be outdated. */
export function GroupNotes() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const moment = useLastKnown();
  // Filtering gives a new array each time. The shallow comparison keeps the previous one while it
  // holds the same commands, and the effect below relies on that to avoid running after every
  // store update.
  const failed = useAppSelector(getFailedCommands, shallowEqual);
  // Joined inside the selector, so that the result is a string and is compared by value.
  const names = useAppSelector((state) =>
    failed.map(({ macAddress }) => getApplianceLabel(selectors.getAppliance(state, macAddress))).join(', '),
  );
  // One outdated member is enough to change the text for the whole note and to remove the button
  // for trying again.
  const isOutdated = useAppSelector((state) =>
    failed.some(({ macAddress }) => selectors.getCommandProblemOf(state, macAddress) === OUTDATED),
  );
  const isInSight = useIsFocused();
  // Failures are claimed only while this screen has the focus. One that arrives while another
  // screen is in front is claimed when the user comes back, if it is still there.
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

  const dismiss = () =>
    failed.forEach(({ macAddress }) => dispatch(actions.storeApplianceTimeoutError({ macAddress })));
  function sendAgain() {
    // Read at the moment of the press, so the check uses the present appliances without making the
    // component render on each change to them.
    const appliances = selectors.getAppliances(store.getState());
    // A single outdated start stops the whole retry: with three failed commands of which one is
    // outdated, none is sent and all three are marked.
    if (failed.some((command) => isOutdatedStart(command, appliances[command.macAddress]))) {
      // Must come before the new failures are stored, or it would act on those instead of the old
      // ones.
      dismiss();
      for (const command of failed)
        dispatch(actions.storeCommandFailure({ macAddress: command.macAddress, command, problem: OUTDATED }));
      return;
    }
    // Only the failed commands are repeated, so members that accepted theirs don't get it twice.
    // The new stamp is spread last and replaces the old one, while the rest of the command stays
    // as it was.
    const commands = failed.map((command) => ({ ...command, ...commandStamp(command.macAddress) }));
    dispatch(actions.sendGroupCommands({ commands }));
  }
  const { title, description } = isOutdated
    ? commandProblemContent[OUTDATED]
    : {
        title: 'AC.GROUP_DASHBOARD.COMMAND_FAILED_TITLE',
        description: 'AC.GROUP_DASHBOARD.COMMAND_FAILED_DESCRIPTION',
      };
  return (
    <Note isProblem title={title} description={description} values={{ names }}>
      {!isOutdated && (
        <NoteButton variant="primaryBrand" label="GLOBALS.GENERAL.TRY_AGAIN" onPress={sendAgain} testID="send-again" />
      )}
      <NoteButton variant="ghost" label="GLOBALS.GENERAL.CANCEL" onPress={dismiss} />
    </Note>
  );
}
