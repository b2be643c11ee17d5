/*
 * Gathers the state slices and epics of the food dashboards in one `Logic` object.
 */
import type { Logic } from '@/app/core/Subsystem';
import { foodListEpics } from './foodListEpics';
import { inventoryCatalogueEpics } from './inventoryCatalogueEpics';
import { shoppingListEpics } from './shoppingListEpics';
import { smartInventoryEpics } from './smartInventoryEpics';
import { foodCountSlice } from './state/foodCountSlice';
import { foodListsSlice } from './state/foodListsSlice';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { smartInventorySlice } from './state/smartInventorySlice';

/**
 * The epic lists are spread, so `epics` is one flat array; a list added without the dots would be
 * nested in it.
 */
export const logic: Logic = {
  slices: [foodCountSlice, foodListsSlice, shoppingListsSlice, smartInventorySlice],
  epics: [...foodListEpics, ...shoppingListEpics, ...smartInventoryEpics, ...inventoryCatalogueEpics],
};
