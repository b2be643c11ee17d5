import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { requestOf, type CommandPayload } from '@/appliances/model/CommandPayload';
import {
  getCurrentApplianceTypeOptions,
  getMappedShadowParameters,
  getSettingsSetParameters,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

/** Sets values on the open appliance from a plan's form. The demo only goes back to the dashboard. */
export const sendScheduleSetParameters =
  (parameters: CommandPayload['parameters']): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (demoSlice.selectors.getIsDemoMode(state)) {
      const applianceOffDemoMode = getMappedShadowParameters(state).onOffStatus === '1' ? 0 : 1;
      return NavigationService.navigate(Screen.ApplianceDashboardWithTab, { params: { applianceOffDemoMode } });
    }
    const appliance = appliancesSlice.selectors.getActiveAppliance(state);
    if (!appliance) return;
    const { macAddress, applianceTypeName: type } = appliance;
    const options = getCurrentApplianceTypeOptions(state);
    const ancillaries = getSettingsSetParameters(state)?.ancillaryParameters;
    const command = mapSendCommandPayload(macAddress, 'setParameters', options, ancillaries, parameters, type);
    const originScreen = AnalyticsScreen.APPLIANCE_DASHBOARD;
    dispatch(appliancesSlice.actions.sendApplianceCommand({ ...requestOf(command), originScreen }));
  };
