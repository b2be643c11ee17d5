import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

export const getGoodnightOptionOf = (state: AppState, macAddress: string) =>
  configSlice.selectors.getGoodnightOption(state)?.[macAddress];

/** The whole record is sent, so fields that aren't in `changes` are copied from the stored one. */
export const amendedOption = (state: AppState, macAddress: string, changes: GoodnightOption) =>
  configSlice.actions.storeGoodnightOptions({
    macAddress,
    data: { enabled: false, ...getGoodnightOptionOf(state, macAddress), ...changes },
  });

/** Postpones the morning's question. It's asked again later if the program is still paused. */
export const remindLater =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const answer = { userChoseInTheMorning: true, whatUserChose: 'remind', whenUserChose: new Date().toISOString() };
    dispatch(amendedOption(getState(), macAddress, answer));
  };
