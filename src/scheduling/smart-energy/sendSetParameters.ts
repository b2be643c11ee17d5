/*
 * Sends changed settings to the open appliance. The thunk reads the appliance, its type's options
 * and its ancillary parameters from one state, builds a setParameters command from them and
 * dispatches it with the dashboard as the origin screen.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { requestOf, type CommandPayload } from '@/appliances/model/CommandPayload';
import { getCurrentApplianceTypeOptions, getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Sets values on the open appliance from a plan's form. */
export const sendScheduleSetParameters =
  (parameters: CommandPayload['parameters']): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const appliance = appliancesSlice.selectors.getActiveAppliance(state);
    // Without an open appliance there is no address to send to, so the call ends silently.
    if (!appliance) return;
    const { macAddress, applianceTypeName: type } = appliance;
    const options = getCurrentApplianceTypeOptions(state);
    // The settings' own ancillary parameters go along with the values from the form.
    const ancillaries = getSettingsSetParameters(state)?.ancillaryParameters;
    const command = mapSendCommandPayload(macAddress, 'setParameters', options, ancillaries, parameters, type);
    const originScreen = AnalyticsScreen.APPLIANCE_DASHBOARD;
    dispatch(appliancesSlice.actions.sendApplianceCommand({ ...requestOf(command), originScreen }));
  };
