import type { Dispatch } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getNewWaterQuantity, newValueIsValid, type Sign } from './model/quantities';
import { waterSlice } from './state/waterSlice';

/** Adds millilitres to the day, or takes them back. False for a drink that the day has no room for. */
export const logDrink = (quantity: number, sign: Sign) => (dispatch: Dispatch, getState: () => AppState) => {
  const total = waterSlice.selectors.getLastTotal(getState());
  if (!newValueIsValid(total, sign === '+' ? total + quantity : total - quantity)) return false;
  dispatch(waterSlice.actions.setWaterTrackingWaterConsumed(getNewWaterQuantity(total, quantity, sign)));
  return true;
};
