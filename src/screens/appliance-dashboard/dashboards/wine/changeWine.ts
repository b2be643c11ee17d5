import type { Action } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { WineBottle } from '@/services/model/records/wineRecords';
import type { DemoWine } from './model/demoWines';
import { wineCellarSlice } from './state/wineCellarSlice';

const { actions } = wineCellarSlice;

/** For a change that no page waits for (any more): the page that is open by then tells it. */
export const changeAnswered =
  (isAccepted: ChangeAnswer): AppThunk =>
  (dispatch) => {
    if (isAccepted === false) dispatch(actions.setErrorOnUpdate(true));
    if (isAccepted === null) dispatch(actions.setErrorOnUpdate('unconfirmed'));
  };

/**
 * In the demo no request is sent: some values are stored on the phone, and for all others a message says that they
 * can't be changed. Returns false if nothing has changed.
 */
const unlessInDemo =
  (request: Action, kept?: DemoWine & Pick<WineBottle, 'id'>): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isDemoMode = demoSlice.selectors.getIsDemoMode(getState());
    if (isDemoMode) dispatch(kept ? actions.updateDemoWine(kept) : demoSlice.actions.setShowToast(true));
    else void dispatch(sendChange(request)).then((isAccepted) => dispatch(changeAnswered(isAccepted)));
    return !isDemoMode || !!kept;
  };

export const likeWine = ({ id, favourite }: WineBottle) => {
  const liked = { id, favourite: !favourite };
  return unlessInDemo(actions.sendLikedWine(liked), liked);
};
/** By default for the active cellar. */
export const drinkBottle = ({ id }: WineBottle, macAddress?: string) =>
  unlessInDemo(actions.sendDrankWine(macAddress ? { id, macAddress } : { id }));
export const addBottle = ({ id }: WineBottle) => unlessInDemo(actions.sendAddWine({ id }));
export const deleteWine = ({ id }: WineBottle) => unlessInDemo(actions.deleteBottle(id));

const kept = new Set<string>(['price', 'year'] satisfies (keyof DemoWine)[]);

/** In the demo some values are stored on the phone. Returns whether these were. */
export const keepInDemo =
  (wine: WineBottle, changed: Partial<WineBottle>): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isKept =
      demoSlice.selectors.getIsDemoMode(getState()) && Object.keys(changed).every((field) => kept.has(field));
    if (isKept) dispatch(actions.updateDemoWine({ id: wine.id, ...changed }));
    return isKept;
  };

export const editWine =
  (wine: WineBottle, changed: Partial<WineBottle>): AppThunk<boolean> =>
  (dispatch, getState) => {
    // It may have to wait for an earlier one, and another cellar may be open by then.
    const macAddress = appliancesSlice.selectors.getActiveApplianceId(getState()) ?? undefined;
    const edit = actions.editBottle({ id: wine.id, ...changed, macAddress });
    return dispatch(keepInDemo(wine, changed)) || dispatch(unlessInDemo(edit));
  };
