/*
 * Builds and sends the two kinds of command that change an air conditioner: new settings, and the
 * start of a program. Both read the unit's command definitions from the store, build a payload,
 * pass it through withRules and dispatch it as a request. The rules come last in building, as they
 * need the complete command. A start from the list is then reshaped once more.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { commandRequest } from '@/appliances/commandRequest';
import type { Appliance } from '@/appliances/model/Appliance';
import { requestOf, type SendCommandOrigin } from '@/appliances/model/CommandPayload';
import type { Choices } from '@/appliances/model/commandValues';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { demoSlice } from '@/appliances/state/demoSlice';
import { getAcSendCommandPayload, withRules } from '@/scheduling/acCommands';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import type { ProgramSelection } from './model/programSelection';
import { listStartPayload } from './schedules/model/listStartPayload';

const { actions, selectors } = appliancesSlice;

/** Changes some settings of a unit, and sends the others as they're on their way to it, else as the unit reports them. */
export const sendClimateCommand =
  ({ macAddress }: Pick<Appliance, 'macAddress'>, parameters: Choices): AppThunk =>
  (dispatch, getState) => {
    const appliance = selectors.getAppliance(getState(), macAddress);
    const settings = selectors.getCommandsOf(getState(), macAddress)?.settings?.setParameters;
    const values = expectedParameters(getState(), macAddress);
    // There's no program name, as a change of settings doesn't start a program. The changed
    // parameters are passed apart from the expected values.
    const command = getAcSendCommandPayload(values, null, settings, 'setParameters', macAddress, parameters);
    dispatch(actions.sendApplianceCommand(requestOf(withRules(command, settings, appliance))));
  };

export interface AcStart {
  programName: string;
  /** Without it the unit keeps its current values, as far as the program allows them. */
  selection?: ProgramSelection;
  origin?: SendCommandOrigin;
  originScreen?: string;
  /** Started from the list of programs instead of the dashboard. */
  isFromList?: boolean;
}

export const startAcProgram =
  (macAddress: string, start: AcStart): AppThunk =>
  (dispatch, getState) => {
    const { programName, selection, origin, originScreen = AnalyticsScreen.APPLIANCE_DASHBOARD } = start;
    // The same state serves all reads below, including the check for demo mode after the command
    // was dispatched.
    const state = getState();
    const definition = selectors.getCommandsOf(state, macAddress)?.startProgram?.[programName];
    // The power status comes after the selection's parameters and so wins: a selection with
    // tempSel '22' and onOffStatus '0' is still sent with '1'.
    const request = commandRequest(state, macAddress, 'startProgram', {
      definition,
      programName,
      choices: { ...selection?.parameters, onOffStatus: '1' },
      ancillaryChoices: { ecoMode: selection?.ecoMode },
      keepsOwnValues: true,
      origin,
      context: { originScreen, mpProgramKey: programName },
    });
    // Without a request nothing is sent, and the caller isn't told.
    if (!request) return;
    const appliance = selectors.getAppliance(state, macAddress);
    const ruled = withRules(request.sendCommandPayload, definition, appliance);
    // This has to follow the rules. It copies parameters to the top level, and copies made earlier
    // would miss what the rules change.
    const command = start.isFromList && appliance ? listStartPayload(ruled, appliance) : ruled;
    // Only the payload is replaced; the origin and the context of the request stay.
    dispatch(actions.sendApplianceCommand({ ...request, sendCommandPayload: command }));
    // In demo mode the command is also stored in the air conditioner's own state, in the form in
    // which it was sent.
    if (demoSlice.selectors.getIsDemoMode(state)) dispatch(airConditionerSlice.actions.setACProgramRunDemo(command));
  };
