/*
 * Checks which popup `proposalFor` chooses, on a store with just the appliances slice and one
 * washing machine.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { enrollmentFacts } from '@/appliances/analytics/enrollmentFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { proposalFor } from './useWelcomeAppliance';

test('only a washing machine of the home is welcomed to the tank pass, not one that is still being added', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const parameters = { dvMode: { parNewVal: '1', lastUpdate: '' } };
  const washer = { macAddress: 'a', applianceTypeName: 'WM', lastShadow: { parameters } } as const;
  store.dispatch(appliancesSlice.actions.storeAppliances([washer]));
  enrollmentFacts.with({ of: () => ({ isDosivant: true }) }).bring();
  // The parameters have no flag, so the match comes from the machine itself.
  expect(proposalFor(store.getState(), { macAddress: 'a' })?.flag).toBe('isVeskoDosivantBool');
  // Without a MAC address the lookup finds no appliance. With `isKnown` the function returns
  // before it looks.
  expect(proposalFor(store.getState())).toBeUndefined();
  expect(proposalFor(store.getState(), { macAddress: 'a', isKnown: true })).toBeUndefined();
});
