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
  /** The open appliance, unless another is named. */
  macAddress?: string;
  zone?: string;
  originScreen?: string;
  commandName?: CommandName;
  /** The mode that a start is about. */
  program?: CommandDefinition;
  /** Called once the appliance has the values; never when it refuses or says nothing. */
  onTaken?: () => void;
}

/**
 * Tells a refrigerator or freezer these values in one command. Its cards show them at once, as a wish that waits for
 * the appliance's word. The demo sends nothing: its appliance just has the values, and measures them.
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
        [...values, ...reached].map(([name, parNewVal]) => [name, { parNewVal, lastUpdate, isGuess: true } as const]),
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
