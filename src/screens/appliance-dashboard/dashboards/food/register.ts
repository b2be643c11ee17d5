import type { Subsystem } from '@/app/core/Subsystem';
import { foodListsSlice } from '@/appliances/state/foodListsSlice';
import { shoppingListsSlice } from '@/appliances/state/shoppingListsSlice';
import { smartInventorySlice } from '@/appliances/state/smartInventorySlice';
import { refrigeratorSlice } from '../refrigerators/state/refrigeratorSlice';
import { foodListEpics } from './foodListEpics';
import { inventoryCatalogueEpics } from './inventoryCatalogueEpics';
import { shoppingListEpics } from './shoppingListEpics';
import { smartInventoryEpics } from './smartInventoryEpics';

export const food: Subsystem = {
  name: 'food',
  slices: [foodListsSlice, shoppingListsSlice, smartInventorySlice, refrigeratorSlice],
  epics: [...foodListEpics, ...shoppingListEpics, ...smartInventoryEpics, ...inventoryCatalogueEpics],
};
