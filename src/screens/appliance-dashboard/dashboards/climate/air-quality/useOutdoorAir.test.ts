/*
 * Runs the hook once against a real store for three combinations of consent and stored profile,
 * then checks that a retry also asks for the agreement again.
 */
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { airPurifierSlice } from '../air-purifier/state/airPurifierSlice';
import { useOutdoorAir } from './useOutdoorAir';

// With consent, a stored profile is handed out and a missing one means waiting. Without consent
// there is neither a profile nor a wait, although one is stored.
test.each([
  [true, { allergic: true }, undefined],
  [true, undefined, 'loading'],
  [false, undefined, undefined],
])(
  'advice about the air uses somebody’s allergies, or waits for them, only with their consent (%s)',
  (isGiven, profile, status) => {
    const store = createKuvStore();
    store.register([{ name: 'test', slices: [airPurifierSlice, appliancesSlice, configSlice, demoSlice, utilsSlice] }]);
    const { storeAirQuality, storePrivacyAgreement } = airPurifierSlice.actions;
    // With the air itself already there, a 'loading' can only come from the personal part.
    store.dispatch(storeAirQuality({ payload: {} }));
    store.dispatch(storePrivacyAgreement({ Special_consent_1__pc: isGiven }));
    // What was read before a consent was withdrawn is still there.
    if (profile || !isGiven) store.dispatch(configSlice.actions.storeAllergicProfile({ allergic: true }));
    // Spying starts after the setup, so the actions dispatched above aren't among the recorded
    // calls.
    const asked = vi.spyOn(store, 'dispatch');
    const shown = valueOnce(store, useOutdoorAir);
    expect(shown).toMatchObject({ profile, status });
    shown.onRetry();
    expect(asked).toHaveBeenCalledWith(airPurifierSlice.actions.retrievePrivacyAgreement());
  },
);
