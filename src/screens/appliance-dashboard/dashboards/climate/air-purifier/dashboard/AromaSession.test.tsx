/*
 * Draws the session for several diffuser values and looks for the warning in the result. It uses a
 * store with the slices of all subsystems, in which one appliance is active.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import texts from '../texts/en.json';
import { AromaSession } from './AromaSession';

test('only a session that sanitises the room warns of entering it', () => {
  addTexts(texts);
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  // Each call stores the same appliance again with another reported value.
  const warnsAt = (parNewVal: string) => {
    const parameters = { aromaStatus: { parNewVal, lastUpdate: '2026-01-01' } };
    const purifier = { macAddress: 'a', lastShadow: { parameters } } as Appliance;
    store.dispatch(appliancesSlice.actions.storeAppliances([purifier]));
    const session = drawOnce(store, <AromaSession isDisabled={false} />);
    // Makes sure that a session was drawn at all, because an empty result would also contain no
    // warning.
    expect(session).toContain('Aroma session');
    return session.includes('Keep people and pets out of the room');
  };
  // Of the four values only '3' warns, so it's the one that sanitises.
  expect(['1', '2', '4', '3'].map(warnsAt)).toEqual([false, false, false, true]);
});
