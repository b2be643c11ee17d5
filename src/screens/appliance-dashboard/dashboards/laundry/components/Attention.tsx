/*
 * Gathers what stands in the way of a program: notes on the reach, the note about a full water
 * tank, and the popups. Two hooks run beside the visible part: one shows a toast when remote
 * control goes off, the other clears the tank flag in the store. The popups receive the
 * dashboard's facts extended by what they need to act, such as dispatch and a way to start the
 * check-up program.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getActiveApplianceCommands, getMappedAttributes } from '@/appliances/state/activeAppliance';
import { useNotification } from '@/notifications/useNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import { Note, NoteButton } from '../../../components/Note';
import { ReachNotes } from '../../../components/ReachNotes';
import type { Reach } from '../../../model/reach';
import { useRcOffToast } from '../hooks/useRcOffToast';
import { checkUpProgramOf } from '../model/checkUpPrograms';
import { dashboardPopups, openWaterTankHelp, type PopupFacts } from '../popups/dashboardPopups';
import { DuePopup } from '../../../components/DuePopup';
import { explainDishwasherRemoteControl } from '../popups/explanations';
import type { Starter } from '../start/useLaundryStart';
import type { DashboardFacts } from '../state/dashboardFacts';
import { washingSlice } from '../state/washingSlice';

interface Props {
  facts: DashboardFacts;
  reach: Reach;
  /**
   * The dashboard's own starter, used here for the check-up program.
   */
  starter: Starter;
}

/** The note is only visible on the first tab. On other screens a toast is shown instead. */
function useRemoteControlOffToast(macAddress: string) {
  const { toastMessageV2 } = useNotification();
  const isFocused = useIsFocused();
  const wasSwitchedOff = useRcOffToast(macAddress);
  // Focus is checked when the callback runs, so a dashboard in view shows no toast on top of its
  // note.
  useWhen(wasSwitchedOff, () => {
    if (!isFocused) toastMessageV2('', { text: translate('APPLIANCE_DASHBOARD.REMOTE_CONTROL_OFF_TITLE') });
  });
}

/** Resets the flag when the tank has been emptied, so that the next full tank is reported again. */
function useForgetFullTank({ macAddress, applianceType, isWaterTankFull, isWaterBoxFullAsError }: DashboardFacts) {
  const dispatch = useAppDispatch();
  // True only between the emptying and the reset. With a full tank and the flag set it is false,
  // once the tank is no longer full it turns true, and the dispatch below clears the flag, which
  // makes it false again. This keeps the effect from dispatching repeatedly.
  const isEmptied = applianceType === 'TD' && isWaterBoxFullAsError && !isWaterTankFull;
  useEffect(() => {
    if (isEmptied) dispatch(washingSlice.actions.setIsWaterBoxFullAsError({ macAddress, isError: false }));
  }, [dispatch, macAddress, isEmptied]);
}

/** Problems that prevent a program: messages below the status, and popups for those that need an answer. */
export function Attention({ facts, reach, starter }: Props) {
  const dispatch = useAppDispatch();
  const assets = useAppSelector(configSlice.selectors.getAssets);
  // This selector and the next take no address: they read the active appliance, while the facts
  // carry their own macAddress.
  const model = useAppSelector(getMappedAttributes);
  const commands = useAppSelector(getActiveApplianceCommands);
  useRemoteControlOffToast(facts.macAddress);
  useForgetFullTank(facts);

  // Depends on the unit as well as on the commands, so the units of one appliance can have
  // different check-up programs.
  const programName = checkUpProgramOf(commands, facts.unit);
  const startCheckUp = () => starter.start({ command: { programName } }, SendCommandOrigin.StandardProgram);
  // startCheckUp is left undefined if the appliance has no such program, so a popup has to check
  // for it before offering the start.
  const popupFacts: PopupFacts = {
    ...facts,
    assets,
    dispatch,
    startCheckUp: programName ? startCheckUp : undefined,
  };
  // Only passed on for dishwashers. For other types ReachNotes gets no help action.
  const explainRemoteControl = () => explainDishwasherRemoteControl(assets, model);

  // The tank note needs both the measured state and the flag, so a full tank alone doesn't show
  // it. Each popup gets its own DuePopup, keyed by its id, and all of them share the same facts.
  return (
    <>
      <ReachNotes
        macAddress={facts.macAddress}
        reach={reach}
        leavesTimeouts
        onRemoteControlHelp={facts.applianceType === 'DW' ? explainRemoteControl : undefined}
      />
      {facts.isWaterTankFull && facts.isWaterBoxFullAsError && (
        <Note isProblem title="LAUNDRY.WATER_TANK_FULL" description="TD.NOTIFICATIONS_LIST.WATER_TANK_FULL_SUBTITLE">
          <NoteButton label="GLOBALS.GENERAL.READ_TUTORIAL" onPress={openWaterTankHelp} />
        </Note>
      )}
      {dashboardPopups.map((popup) => (
        <DuePopup key={popup.id} popup={popup} facts={popupFacts} />
      ))}
    </>
  );
}
