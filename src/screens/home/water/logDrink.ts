import type { Dispatch } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getNewWaterQuantity, newValueIsValid, type Sign } from './model/quantities';
import { waterSlice } from './state/waterSlice';

/** Adds millilitres to the day's total or subtracts them. Returns false if the total would be out of range. */
export const logDrink = (quantity: number, sign: Sign) => (dispatch: Dispatch, getState: () => AppState) => {
  const total = waterSlice.selectors.getLastTotal(getState());
  if (!newValueIsValid(total, sign === '+' ? total + quantity : total - quantity)) return false;
  dispatch(waterSlice.actions.setWaterTrackingWaterConsumed(getNewWaterQuantity(total, quantity, sign)));
  return true;
};
