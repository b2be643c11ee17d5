import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import texts from '../texts/en.json';
import { ApplianceErrorListScreen } from './ApplianceErrorListScreen';
import { ApplianceInfoScreen } from './info/ApplianceInfoScreen';

const hood = { macAddress: 'a', applianceTypeName: 'HO', connectionStatus: { category: 'CONNECTED' } } as const;
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

test.each([ApplianceInfoScreen, ApplianceErrorListScreen])('%o says from when its data are', (Page) => {
  addTexts(texts);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, liveSlice, demoSlice, utilsSlice] }]);
  store.dispatch(appliancesSlice.actions.addAppliance(hood));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  store.dispatch(liveSlice.actions.setLive());
  store.dispatch(liveSlice.actions.setStale(new Date(2026, 2, 9, 16, 12).getTime()));
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <Page />
    </SafeAreaInsetsContext>,
  );
  expect(/Last known: [^<]*16:12/.test(page)).toBe(true);
});
