import { FREEZER, FRIDGE, PANTRY, type Place } from '../../model/places';

/** The built-in places. */
export const getInventory = (isWithoutFridge: boolean): Place[] =>
  isWithoutFridge ? [FREEZER, PANTRY] : [FRIDGE, FREEZER, PANTRY];
