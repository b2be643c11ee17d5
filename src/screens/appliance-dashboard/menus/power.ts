import { nanoid } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { commandRequest } from '@/appliances/commandRequest';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { PowerState } from './model/commonTabs';

const { actions, selectors } = appliancesSlice;

/** Sets just these parameters, with the ancillary ones of the appliance's settings. */
function menuCommand(
  state: AppState,
  macAddress: string,
  choices: Record<string, string>,
  originScreen: string,
): CommandDetails {
  const definition = selectors.getCommandsOf(state, macAddress)?.settings?.setParameters;
  return { definition, choices, context: { originScreen } };
}

export const sendMenuCommand =
  (macAddress: string, parameters: Record<string, string>): AppThunk =>
  (dispatch, getState) => {
    const details = menuCommand(getState(), macAddress, parameters, AnalyticsScreen.APPLIANCE_DASHBOARD);
    const request = commandRequest(getState(), macAddress, 'setParameters', details);
    if (request) dispatch(actions.sendApplianceCommand(request));
  };

/** The active appliance's power state: the requested value while its command is pending, else the reported one. */
export function getPowerState(state: AppState): PowerState {
  const { macAddress = '', lastShadow } = selectors.getActiveAppliance(state) ?? {};
  const reported = lastShadow?.parameters?.onOffStatus?.parNewVal;
  const wish = selectors.getWishOf(state, macAddress, 'onOffStatus');
  const isWaiting = !!wish && wish.value !== reported && wish.stage !== 'failed';
  const hasFailed = wish?.stage === 'failed' && wish.value !== reported;
  return { isOn: (isWaiting ? wish.value : reported) === '1', isWaiting, hasFailed };
}

/** Uses the same mechanism as other settings, so that a switch in the dashboard's body shows the same state. */
export const togglePower =
  (origin: string = AnalyticsScreen.APPLIANCE_DASHBOARD): AppThunk =>
  (dispatch, getState) => {
    const macAddress = selectors.getActiveApplianceId(getState());
    if (!macAddress) return;
    const value = getPowerState(getState()).isOn ? '0' : '1';
    const details = menuCommand(getState(), macAddress, { onOffStatus: value }, origin);
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name: 'onOffStatus', value, details }));
  };
