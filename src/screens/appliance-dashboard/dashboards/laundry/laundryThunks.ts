/*
 * Holds the store operations of the laundry dashboard: loading additional data, sending commands,
 * ending an energy plan and switching the unit of a laundry centre. Each is a thunk that reads the
 * state it needs when it's dispatched, so callers pass only addresses and choices. `showUnit` also
 * writes to the status handler, which it does after its own dispatch.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { getProgramTypeFromCommand } from '@/appliances/analytics/programType';
import { ApplianceStatusHandlerService } from '@/appliances/live/ApplianceStatusHandlerService';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { requestOf, type CommandName, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { unitInSight, type LaundryUnit } from '@/appliances/model/laundryUnits';
import { optimisticStatus } from '@/appliances/model/optimisticStatus';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getWmWdSendCommandPayload } from '@/programs/engine/getWmWdSendCommandPayload';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { endPlan } from '@/scheduling/smart-energy/endPlan';
import { configSlice } from '@/services/configuration/state/configSlice';
import { washingSlice } from './state/washingSlice';

const { actions, selectors } = appliancesSlice;

/** Loads the additional data for the open appliance's dashboard, apart from its status and programs. */
export const initWashingDashboardThunk =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(maintenanceSlice.actions.retrieveCheckupRequired(macAddress));
    dispatch(maintenanceSlice.actions.retrieveMaintenance(macAddress));
    // The store holds a single offer, so the former appliance's would otherwise stay in sight
    // until the answer. Clearing comes before the request, as it could wipe out a quick answer if
    // it came after.
    dispatch(configSlice.actions.setEcoStartDelayAppliances(undefined));
    dispatch(washingSlice.actions.getEcoDelayStart());
    // Smart solar isn't tied to this appliance's address, so it's requested only while the store
    // has none.
    if (!configSlice.selectors.getSmartSolar(getState())) dispatch(configSlice.actions.retrieveSmartSolar());
  };

/** `minutes` is the duration that was shown to the person. */
type Details = Partial<SendCommandRequest> & { minutes?: number };

/** Starts, pauses, resumes or stops a program of the active appliance. `selected` is only needed for a start. */
export const sendLaundryCommand =
  (commandName: CommandName, selected?: CommandSource, { minutes, ...more }: Details = {}): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const appliance = selectors.getActiveAppliance(state);
    if (!appliance) return;
    const { macAddress, applianceTypeName, lastActivity } = appliance;
    const commands = selectors.getCommandsOf(state, macAddress);
    const options = selectors.getAllApplianceTypeOptions(state)[applianceTypeName];
    // `minutes` goes in here and is kept out of `more`, so it isn't spread into the request below.
    const command = getWmWdSendCommandPayload(
      selected,
      commandName,
      commands,
      appliance,
      options,
      null,
      macAddress,
      false,
      minutes,
    );
    // A command that names no program, as a stop may, is reported under the program of the last
    // activity.
    const context = {
      originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD,
      mpProgramKey: command.programName ?? lastActivity?.programName,
      mpProgramType: getProgramTypeFromCommand(command),
      mpProgramName: command.attributes.prStr ?? lastActivity?.attributes?.prStr,
    };
    // Later spreads win: a caller's `more` can replace the origin screen or any field of the
    // request.
    dispatch(actions.sendApplianceCommand({ ...requestOf(command), ...context, ...more }));
  };

export const withdrawSmartGridPlan =
  (macAddress: string, followsCommand = false): AppThunk =>
  (dispatch, getState) => {
    // Does nothing without a plan, so callers needn't check for one.
    const plan = configSlice.selectors.getSmartGridPlan(getState(), macAddress);
    if (plan) dispatch(endPlan(plan, followsCommand));
  };

/** Sets the unit whose phase a laundry centre shows; without `unitName` it's whichever is running. */
export const showUnit =
  (macAddress: string, unitName: LaundryUnit | undefined): AppThunk =>
  (dispatch, getState) => {
    // Must come before the appliance is read: the phase and the unit in sight below are worked out
    // from the state with the new unit.
    dispatch(actions.setApplianceUnitName({ macAddress, unitName }));
    const appliance = selectors.getAppliance(getState(), macAddress);
    if (!appliance) return;
    const handler = ApplianceStatusHandlerService.getInstance();
    // The reported phase is set first and stays if there turns out to be no guess.
    handler.setSingleApplianceStatus(macAddress, reportedPhaseOf(appliance));
    // What the cloud or the appliance hasn't answered yet can still be stopped.
    const sent = selectors.getLastRunCommandOf(getState(), macAddress, unitInSight(appliance));
    const hasFailed = sent && selectors.hasCommandFailed(getState(), sent);
    // With nothing sent and nothing under way, both sides can be undefined and this is true; the
    // `sent &&` below rules that case out.
    const isAwaited = selectors.getCommandUnderWayOf(getState(), macAddress) === sent && !hasFailed;
    // A command still being sent counts as well, even if it isn't the one under way.
    const guess =
      sent && (isAwaited || selectors.getCommandsBeingSentTo(getState(), macAddress)?.includes(sent))
        ? optimisticStatus(appliance.applianceTypeName, sent.commandName)
        : undefined;
    if (!guess) return;
    // Replaces the reported phase set above. The timeouts are started only for a guess, not for a
    // reported phase.
    handler.setSingleApplianceStatus(macAddress, guess);
    handler.startTimeouts(macAddress);
  };
