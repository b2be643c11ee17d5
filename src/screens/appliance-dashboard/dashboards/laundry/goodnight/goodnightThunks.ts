import type { AppState } from '@/app/core/AppState';
import { timeOfDay } from '@/app/core/dates';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { REMIND_AFTER_MS } from './model/morning';

export const getGoodnightOptionOf = (state: AppState, macAddress: string) =>
  configSlice.selectors.getGoodnightOption(state)?.[macAddress];

/** The whole record is sent, so fields that aren't in `changes` are copied from the stored one. */
export const amendedOption = (state: AppState, macAddress: string, changes: GoodnightOption) =>
  configSlice.actions.storeGoodnightOptions({
    macAddress,
    data: { enabled: false, ...getGoodnightOptionOf(state, macAddress), ...changes },
  });

/**
 * Postpones the morning's question. It's asked again later if the program is still paused, and as the app may be closed by
 * then, the phone reminds too.
 */
export const remindLater =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const answer = { userChoseInTheMorning: true, whatUserChose: 'remind', whenUserChose: new Date().toISOString() };
    dispatch(amendedOption(getState(), macAddress, answer));
    const isResting = appliancesSlice.selectors.getStatusOf(getState(), macAddress) === 'GNPAUSE';
    if (!isResting || demoSlice.selectors.getIsDemoMode(getState())) return;
    const wakeUpTime = timeOfDay(Date.now() + REMIND_AFTER_MS);
    dispatch(utilsSlice.actions.startAccelerometer({ macAddress, wakeUpTime }));
  };
