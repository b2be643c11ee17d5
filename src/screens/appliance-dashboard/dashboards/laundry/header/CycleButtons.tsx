/*
 * Turns the current phase into at most two buttons and carries out what they stand for. A press
 * either acts at once or first opens a question, whose confirmation leads to the same act
 * function. Starting a scheduled program goes through useStart, which gets a function that reads
 * the command from the store; other commands are dispatched directly. The buttons follow the
 * reported phase, while the check that closes a question also looks at the phase in the facts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { useStart } from '@/appliances/hooks/useStart';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { isUrgent } from '@/appliances/model/optimisticStatus';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';
import { CANCEL } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { unopenedToSend } from '@/programs/engine/model/draft/commandToSend';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { getMachine } from '@/programs/engine/state/programDraft';
import { canDrive, type Reach } from '../../../model/reach';
import { sendLaundryCommand, withdrawSmartGridPlan } from '../laundryThunks';
import { cycleActionOf, isPrimaryButtonDisabled, type CycleAction } from '../model/cycleActions';
import { isLaundryHot, phaseEntryOf } from '../model/headerRules';
import { withoutDelay } from '../model/withoutDelay';
import { getRunningCommand, type DashboardFacts } from '../state/dashboardFacts';
import { CycleQuestion } from './CycleQuestion';

/** The buttons for the current phase. Stopping a program needs a confirmation, as a wash takes hours. */
export function CycleButtons({ facts, reach }: { facts: DashboardFacts; reach: Reach }) {
  const { macAddress, phase, smartGridActivated, commandId } = facts;
  const dispatch = useAppDispatch();
  const { colors } = useDesignSystem().semanticTkn;
  const isLargeText = useIsLargeText();
  const mustWait = useMustWait();
  // For the loading state: a command counts as under way if it is urgent and the appliance is
  // still being waited for. A button without a command is not under way.
  const isUnderWay = (command?: CommandName) => !!command && isUrgent(command) && mustWait(command);
  const store = useStore<AppState>();
  const { start, isStarting } = useStart<CommandSource>({
    send: (scheduled) => dispatch(sendLaundryCommand('startProgram', scheduled)),
  });
  const hasPrograms = useAppSelector((state) => !!appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const marks = useAppSelector(popupsSlice.selectors.allPopups);
  // Keeps whether the laundry was hot when the question opened, so that the warning does not
  // vanish if it cools while somebody is reading.
  const [asked, setAsked] = useState<{ action: CycleAction; isHot: boolean }>();

  const reported = useReportedPhase(phase, macAddress);
  const { primaryButton, secondaryButton, variantProgressBar } = phaseEntryOf({ ...facts, phase: reported });
  // A button whose type yields no action is dropped, so the list has zero to two entries, with the
  // primary one first if it has an action.
  const buttons = [primaryButton, secondaryButton].flatMap((button) => {
    const action = button && cycleActionOf(button.buttonType, variantProgressBar === 'paused', smartGridActivated);
    return action ? [{ label: button.label, action }] : [];
  });
  // Closes the question if its button disappears, for example because the program has ended.
  if (asked && phase !== 'NOTCONNECTED' && !buttons.some(({ action }) => action === asked.action)) setAsked(undefined);
  // With an open question the component stays mounted even without buttons, which happens when the
  // connection is lost while somebody is deciding.
  if (buttons.length === 0 && !asked) return null;

  // Reads the store when it is called, not when the button was drawn. Gives CANCEL if the program
  // is no longer waiting, and undefined if no running command is known.
  function readScheduled() {
    const state = store.getState();
    // It may have begun by itself while the programs were loading.
    const appliance = appliancesSlice.selectors.getAppliance(state, macAddress);
    if (!appliance || reportedPhaseOf(appliance) !== 'SCHEDULED') return CANCEL;
    const command = getRunningCommand(state, macAddress);
    // Some dryers also need the minutes that their dry level takes, which no running program has.
    const isDryer = facts.applianceType === 'TD';
    // The delay is removed last, from the completed command. A dryer's command first passes
    // through unopenedToSend, which works on the machine in the same state snapshot.
    return command && withoutDelay(isDryer ? unopenedToSend(getMachine(state), { command }) : { command });
  }
  // Sends the command before it withdraws the plan. An action may have just one of the two, and
  // the withdrawal is told whether a command came with it.
  function act({ command, withdrawsPlan }: CycleAction) {
    if (command === 'startProgram') start(readScheduled);
    else if (command) dispatch(sendLaundryCommand(command));
    if (withdrawsPlan) dispatch(withdrawSmartGridPlan(macAddress, !!command));
  }
  // Hot laundry overrides the mark of a question: even somebody who has set that mark is asked
  // again.
  const isHot = isLaundryHot(facts);
  const press = (action: CycleAction) =>
    action.question && (isHot || !marks[action.mark ?? '']) ? setAsked({ action, isHot }) : act(action);

  // Gives the reason shown on a disabled button, or undefined. Reach matters just for actions with
  // a command, so withdrawing a plan stays possible without it. An unknown program counts as an
  // obstacle only after the appliance's programs have loaded, as until then nothing can be told
  // about it.
  function obstacleTo(action: CycleAction) {
    if (action.command && !canDrive(reach)) return translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
    const isUnknown = hasPrograms && isPrimaryButtonDisabled(action, commandId);
    return isUnknown ? translate('LAUNDRY.UNKNOWN_PROGRAM') : undefined;
  }

  // An action without a command waits as setParameters would. The start button shows loading from
  // useStart, which also covers the time before its command is sent; the others show it while
  // their command is under way. The first of two buttons stands out, and a single one is drawn as
  // secondary.
  return (
    <>
      {isTransitional(reported) && <Spinner color={colors.kuv_sem_color_indicator_primary} />}
      <View style={[styles.buttons, !isLargeText && styles.row]}>
        {buttons.map(({ label, action }, place) => (
          <View key={label} style={!isLargeText && styles.half}>
            <Button.Action
              isFullWidth
              label={translate(label)}
              variant={place === 0 && buttons.length > 1 ? 'primaryBrand' : 'secondary'}
              isDisabled={mustWait(action.command ?? 'setParameters') || !!obstacleTo(action)}
              isLoading={action.command === 'startProgram' ? isStarting : isUnderWay(action.command)}
              disabledReason={obstacleTo(action)}
              onPress={() => press(action)}
              testID={action.command ?? 'withdraw-plan'}
            />
            {action.command !== 'stopProgram' && <Shield />}
          </View>
        ))}
        {asked && (
          <CycleQuestion
            action={asked.action}
            isHot={isHot || asked.isHot}
            onConfirm={() => act(asked.action)}
            onClose={() => setAsked(undefined)}
          />
        )}
      </View>
    </>
  );
}

/**
 * The row and half styles are left out for large text, so the buttons stack at full width and
 * their labels have room.
 */
const styles = StyleSheet.create({
  buttons: { gap: 12, alignSelf: 'stretch' },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
