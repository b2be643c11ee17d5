/*
 * Draws the warranty rows once for each kind of appliance and checks whether the offer of a longer
 * warranty is among them. Each case gets a new store with the same country and the same warranty
 * entry, so only the facts about the appliance decide the outcome.
 */
import { expect, test } from 'vitest';
import { isoDay } from '@/app/core/dates';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { Appliance } from '@/appliances/model/Appliance';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { WarrantyRows } from './WarrantyRows';

/**
 * Today's date keeps the warranty running on whatever day the tests run. The case with a warranty
 * that has ended uses a fixed day instead.
 */
const purchaseDate = isoDay(new Date());

test.each([
  ['no date yet', {}, true],
  ['a date from its receipt', { purchaseDate }, true],
  ['years that its owner has entered', { purchaseDate, extendedWarranty: 5 }, false],
  ['"None" entered', { purchaseDate, extendedWarranty: 0 }, false],
  ['its warranty behind it', { purchaseDate: '2020-01-01' }, false],
  ['no connection of its own', { connectivity: 'none' }, false],
] as const)('whether a longer warranty is offered to an appliance with %s', (_, facts, isOffered) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [configSlice, utilsSlice] }]);
  // The same country is part of the warranty entry's key below.
  store.dispatch(utilsSlice.actions.storeJwtCountry('IT'));
  store.dispatch(configSlice.actions.storeWarrantyConfig({ CARE: [{ SK: 'warranty#IT#CARE', years: 5 }] } as never));
  const washer = { macAddress: 'a', applianceTypeName: 'WM', ...facts } as Appliance;
  // Texts aren't loaded here, so a key stands for each.
  expect(drawOnce(store, <WarrantyRows appliance={washer} />).includes('Title years')).toBe(isOffered);
});
