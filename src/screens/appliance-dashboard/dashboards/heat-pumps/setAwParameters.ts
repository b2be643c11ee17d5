import { nanoid } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { requestOf, type CommandName } from '@/appliances/model/CommandPayload';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { modeOf } from './model/heatPumpModes';

const { actions, selectors } = appliancesSlice;

export type HeatPumpValues = { readonly [Name in ParameterName]?: string };

/**
 * Sends these values to a heat pump, by default the active one, in one command. The first one that changes counts as
 * the chosen setting: its control shows whether the heat pump accepts the command.
 */
export const setAwParameters =
  (parameters: HeatPumpValues, commandName: CommandName = 'setParameters', named?: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const appliance = named ? selectors.getAppliance(state, named) : selectors.getActiveAppliance(state);
    if (!appliance) return;
    const { macAddress, applianceTypeName, lastShadow } = appliance;
    const command = mapSendCommandPayload(
      macAddress,
      commandName,
      selectors.getAllApplianceTypeOptions(state)[applianceTypeName],
      selectors.getCommandsOf(state, macAddress)?.settings?.setParameters?.ancillaryParameters,
      parameters,
      applianceTypeName,
    );
    // For a start, the program's name is needed in the history.
    const programName = commandName === 'startProgram' ? modeOf(parameters.machMode)?.programName : undefined;
    const request = {
      ...requestOf(programName ? { ...command, programName } : command),
      originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD,
    };
    // A value also counts as changed if another one is still pending.
    const news = (Object.entries(parameters) as [ParameterName, string][]).find(
      ([name, value]) =>
        lastShadow?.parameters?.[name]?.parNewVal !== value || !!selectors.getWishOf(state, macAddress, name),
    );
    if (!news) return void dispatch(actions.sendApplianceCommand(request));
    const [name, value] = news;
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name, value, request }));
  };
