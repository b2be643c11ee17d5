/*
 * Draws appliance pages to markup from a small store and searches that markup for texts. One test
 * covers the time of the data on two pages, the other the row for changing Wi-Fi.
 */
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import texts from '../texts/en.json';
import { ApplianceErrorListScreen } from './ApplianceErrorListScreen';
import { ApplianceInfoScreen } from './info/ApplianceInfoScreen';

const hood = { macAddress: 'a', applianceTypeName: 'HO', connectionStatus: { category: 'CONNECTED' } } as const;
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * Each call builds its own store, so no state passes from one drawing to the next. The appliance
 * is added under the id 'a', which is then made the active one; a different `macAddress` in
 * `appliance` would break that link.
 */
function draw(Page: typeof ApplianceInfoScreen, appliance: Appliance = hood) {
  addTexts(texts);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, liveSlice, demoSlice, utilsSlice] }]);
  store.dispatch(appliancesSlice.actions.addAppliance(appliance));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  store.dispatch(liveSlice.actions.setLive());
  // Months count from 0, so this is 9 March 2026 at 16:12 in local time, which is the 16:12 that
  // the first test looks for.
  store.dispatch(liveSlice.actions.setStale(new Date(2026, 2, 9, 16, 12).getTime()));
  return drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <Page />
    </SafeAreaInsetsContext>,
  );
}

test.each([ApplianceInfoScreen, ApplianceErrorListScreen])('%o says from when its data are', (Page) => {
  // `[^<]*` can't cross a tag, so the label and the time must stand in the same piece of text.
  expect(/Last known: [^<]*16:12/.test(draw(Page))).toBe(true);
});

test('an inverter isn’t moved to another network by the app', () => {
  addTexts({ 'APPLIANCE_SETTINGS.CHANGE_WIFI': 'Change Wi-Fi' });
  // The two drawings differ only in the type, so 'HO' giving true and 'IN' giving false can only
  // come from the type.
  const rows = (['HO', 'IN'] as const).map((applianceTypeName) =>
    draw(ApplianceInfoScreen, { ...hood, applianceTypeName }).includes('Change Wi-Fi'),
  );
  expect(rows).toEqual([true, false]);
});
