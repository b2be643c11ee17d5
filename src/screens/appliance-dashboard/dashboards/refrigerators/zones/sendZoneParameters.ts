import { nanoid } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { requestOf, type CommandName } from '@/appliances/model/CommandPayload';
import { parameterOf } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { getRefPayload } from '../getRefPayload';
import { isTemperature, measuredOf } from '../model/getTempSel';
import { whenTaken } from './whenTaken';

const { actions, selectors } = appliancesSlice;

export interface ZoneCommand {
  /** By default the active appliance. */
  macAddress?: string;
  zone?: string;
  originScreen?: string;
  commandName?: CommandName;
  /** The definition of the mode to start. */
  program?: CommandDefinition;
  /** Called when the appliance has confirmed the values. Not called after an error or a timeout. */
  onTaken?: () => void;
}

/**
 * Sends these values to a refrigerator or freezer in one command. The cards show them immediately, as pending until the
 * appliance confirms them. In the demo nothing is sent: the values are stored as both set and measured.
 */
export const sendZoneParameters =
  (given: Readonly<Record<string, string | number>>, command: ZoneCommand = {}): AppThunk =>
  (dispatch, getState) => {
    const {
      commandName = 'setParameters',
      originScreen = AnalyticsScreen.APPLIANCE_DASHBOARD,
      program,
      zone,
      onTaken,
    } = command;
    const state = getState();
    const macAddress = command.macAddress ?? selectors.getActiveApplianceId(state) ?? '';
    const appliance = selectors.getAppliance(state, macAddress);
    const values = Object.entries(given).map(([name, value]) => [name, String(value)] as const);
    const isNews = ([name, value]: (typeof values)[number]) =>
      parameterOf(appliance?.lastShadow?.parameters, name)?.parNewVal !== value;
    const awaited = values.find(isNews) ?? values[0];
    if (!appliance || !awaited) return;

    if (demoSlice.selectors.getIsDemoMode(state)) {
      const lastUpdate = new Date().toISOString();
      const reached = values.flatMap(([name, value]) =>
        isTemperature(name) ? [[measuredOf(name), value] as const] : [],
      );
      const data = Object.fromEntries(
        [...values, ...reached].map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
      );
      dispatch(actions.updateShadow({ macAddress, data }));
      return onTaken?.();
    }

    const definition = program ?? selectors.getCommandsOf(state, macAddress)?.settings?.setParameters;
    const options = selectors.getAllApplianceTypeOptions(state)[appliance.applianceTypeName];
    const payload = getRefPayload(
      appliance,
      commandName,
      options,
      definition?.ancillaryParameters,
      Object.fromEntries(values),
    );
    const named = program?.programName ? { ...payload, programName: program.programName } : payload;
    const [name, value] = awaited;
    const request = { ...requestOf(named), originScreen, REFZone: zone };
    const isAnswerDue = isNews(awaited) || selectors.getWishOf(state, macAddress, name) !== undefined;
    const wish = { id: nanoid(), macAddress, name, value, request };
    dispatch(isAnswerDue ? actions.chooseSetting(wish) : actions.sendApplianceCommand(request));
    if (onTaken) dispatch(whenTaken(wish, onTaken));
  };
