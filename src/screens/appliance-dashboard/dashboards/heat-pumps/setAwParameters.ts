import { nanoid } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { requestOf, type CommandName } from '@/appliances/model/CommandPayload';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { getCurrentApplianceTypeOptions, getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { modeOf } from './model/heatPumpModes';

const { actions, selectors } = appliancesSlice;

export type HeatPumpValues = { readonly [Name in ParameterName]?: string };

export interface AwaitedValue {
  name: ParameterName;
  value: string;
}

/**
 * Sends these values to the active heat pump in one command. Returns the first one that changes: its status as a
 * pending setting shows whether the heat pump accepts the command. `useSetting` and `useAwParameters` use it.
 */
export const setAwParameters =
  (parameters: HeatPumpValues, commandName: CommandName = 'setParameters'): AppThunk<AwaitedValue | undefined> =>
  (dispatch, getState) => {
    const state = getState();
    const appliance = selectors.getActiveAppliance(state);
    if (!appliance) return undefined;
    const { macAddress, applianceTypeName, lastShadow } = appliance;
    const command = mapSendCommandPayload(
      macAddress,
      commandName,
      getCurrentApplianceTypeOptions(state) || undefined,
      getSettingsSetParameters(state)?.ancillaryParameters,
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
    const isNews = ({ name, value }: AwaitedValue) =>
      lastShadow?.parameters?.[name]?.parNewVal !== value || !!selectors.getWishOf(state, macAddress, name);
    const awaited = (Object.entries(parameters) as [ParameterName, string][])
      .map(([name, value]): AwaitedValue => ({ name, value }))
      .find(isNews);
    dispatch(
      awaited
        ? actions.chooseSetting({ id: nanoid(), macAddress, ...awaited, request })
        : actions.sendApplianceCommand(request),
    );
    return awaited;
  };
