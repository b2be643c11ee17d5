/*
 * Builds a setParameters command from the chosen values and dispatches it, with the screen of
 * origin for analytics.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { commandRequest } from '@/appliances/commandRequest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { HeaterValues } from '../model/parameters';

const { actions, selectors } = appliancesSlice;

/** Sends several values to a heater in one command, without changing others. */
export const setHeaterParameters =
  (macAddress: string, choices: HeaterValues): AppThunk =>
  (dispatch, getState) => {
    // The definition is undefined as long as the heater's commands aren't loaded.
    const request = commandRequest(getState(), macAddress, 'setParameters', {
      definition: selectors.getCommandsOf(getState(), macAddress)?.settings?.setParameters,
      choices,
      context: { originScreen: AnalyticsScreen.APPLIANCE_SETTINGS },
    });
    // Without a request nothing is sent, and the caller isn't told.
    if (request) dispatch(actions.sendApplianceCommand(request));
  };
