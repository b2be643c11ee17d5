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
 * Tells the open heat pump these values in one command. Gives the first that is news to it: as a wish it shows whether
 * the heat pump obeys, to `useSetting` and to `useAwParameters`.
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
    // The history names what was started.
    const programName = commandName === 'startProgram' ? modeOf(parameters.machMode)?.programName : undefined;
    const request = {
      ...requestOf(programName ? { ...command, programName } : command),
      originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD,
    };
    // A wish that waits for another value is news too.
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
