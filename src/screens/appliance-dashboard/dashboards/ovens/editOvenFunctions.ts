import { firstValueFrom } from 'rxjs';
import type { AppThunk } from '@/app/core/storeHandle';
import { whenState } from '@/app/core/whenState';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import type { JollyEdit } from './model/jollyFunctions';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const { actions, selectors } = ovenFeaturesSlice;

/** Ends when the oven has its new package. The former one is read first, so this takes two requests. */
export const editOvenFunctions =
  (macAddress: string, edit: JollyEdit): AppThunk<Promise<ChangeAnswer>> =>
  async (dispatch, getState) => {
    const isRead = await dispatch(sendChange(actions.editJollyPackage({ macAddress, edit })));
    if (!isRead) return isRead;
    await firstValueFrom(whenState((state) => selectors.getJollyChange(state) !== 'saving'));
    const end = selectors.getJollyChange(getState());
    return end === 'unconfirmed' ? null : end !== 'full' && end !== 'failed';
  };
