/*
 * Draws CheckUpCard once against a real store and looks for the warning in the output. All state
 * is dispatched before the drawing, as the card isn't drawn again. The cases cover a used-up
 * counter, a set flag with 3 programs left, and neither.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import texts from '../texts/en.json';
import { CheckUpCard } from './CheckUpCard';

test.each([
  [0, false, true],
  [3, true, true],
  [3, false, false],
])('with %i programs left, and postponed: %s, a check-up is due: %s', (remaining, checkupRequired, isDue) => {
  addTexts(texts);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, maintenanceSlice] }]);
  const washer = { macAddress: 'aa', applianceTypeName: 'WM' } as const;
  const checkUpCounter = { count: 0, percentage: 0, remaining, tot: 30 };
  store.dispatch(appliancesSlice.actions.storeAppliances([washer]));
  // The card reads the maintenance data of the active appliance, not of its prop, so this must
  // name the same one.
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa'));
  store.dispatch(maintenanceSlice.actions.storeMaintenance({ macAddress: 'aa', payload: { checkUpCounter } }));
  store.dispatch(maintenanceSlice.actions.storeCheckupRequired({ macAddress: 'aa', value: checkupRequired }));
  // An empty program list only disables the start button; the warning doesn't depend on it.
  const card = drawOnce(store, <CheckUpCard appliance={washer} cycle={{ programs: [] }} />);
  expect(card.includes(texts['MAINTENANCE.CHECK_UP.REQUIRED'])).toBe(isDue);
});
