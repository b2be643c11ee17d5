import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

export const getGoodnightOptionOf = (state: AppState, macAddress: string) =>
  configSlice.selectors.getGoodnightOption(state)?.[macAddress];

/** The record is stored whole, so what isn't named here is carried over. */
export const amendedOption = (state: AppState, macAddress: string, changes: GoodnightOption) =>
  configSlice.actions.storeGoodnightOptions({
    macAddress,
    data: { enabled: false, ...getGoodnightOptionOf(state, macAddress), ...changes },
  });

/** The morning's question comes again in a while, if the program still rests then. */
export const remindLater =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const answer = { userChoseInTheMorning: true, whatUserChose: 'remind', whenUserChose: new Date().toISOString() };
    dispatch(amendedOption(getState(), macAddress, answer));
  };
