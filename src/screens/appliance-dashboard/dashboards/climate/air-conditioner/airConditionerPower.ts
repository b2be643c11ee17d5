import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { valuesIn } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { sendMenuCommand } from '../../../menus/power';
import { despiteEnergyPlan, showToasts } from './energyPlanNotices';
import { lastProgramName } from './model/AcProgram';
import { getCurrentScheduled } from './model/acSchedules';
import type { Notify } from '../../../model/Notify';
import { programNameOf } from './model/programNameOf';
import { startAcProgram } from './sendClimateCommand';
import { getSchedulesOf } from './state/acFacts';
import { stopProgramRunning } from './stopProgramRunning';

const { actions, selectors } = appliancesSlice;

/** The start commands in the appliance's history, newest first. */
const startsOf = (state: AppState, macAddress: string) =>
  (selectors.getLastCommandsOf(state, macAddress) ?? []).filter(
    (entry): entry is CommandHistory => programNameOf(entry) !== '',
  );

export const stopAirConditioner =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const appliance = selectors.getAppliance(getState(), macAddress);
    const commands = selectors.getCommandsOf(getState(), macAddress);
    if (!appliance) return;
    const shadow = appliance.lastShadow?.parameters;
    stopProgramRunning(
      commands,
      startsOf(getState(), macAddress),
      shadow,
      appliance,
      dispatch,
      actions.sendApplianceCommand,
    );
  };

/** Goes on with the last program and the unit's current values. Without a known program the unit resumes as it was. */
export const startAirConditioner =
  (macAddress: string, lastCommands?: readonly CommandHistory[]): AppThunk =>
  (dispatch, getState) => {
    const programs = selectors.getCommandsOf(getState(), macAddress)?.startProgram;
    const reported = valuesIn(selectors.getAppliance(getState(), macAddress)?.lastShadow?.parameters);
    const started = (lastCommands ?? startsOf(getState(), macAddress)).map(programNameOf);
    const programName = lastProgramName(reported, programs, started);
    dispatch(
      programName ? startAcProgram(macAddress, { programName }) : sendMenuCommand(macAddress, { onOffStatus: '1' }),
    );
  };

/**
 * Switches a unit off that was on in the person's sight, and else on, whatever it reports by now. Asks for confirmation
 * first if that would interrupt its energy plan.
 */
export const toggleAirConditioner =
  (macAddress: string, wasOn: boolean, notify: Notify, lastCommands?: readonly CommandHistory[]): AppThunk =>
  (dispatch, getState) => {
    const start = () => dispatch(startAirConditioner(macAddress, lastCommands));
    function stop() {
      dispatch(stopAirConditioner(macAddress));
      if (getCurrentScheduled(getSchedulesOf(getState(), macAddress).scheduledPrograms)) showToasts('schedule', notify);
    }
    dispatch(despiteEnergyPlan(macAddress, wasOn ? 'stop' : 'start', notify, wasOn ? stop : start));
  };
