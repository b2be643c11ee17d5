/*
 * Checks that one failed read doesn't turn the whole list of modes into an error page. The store
 * is given one failed and two finished reads, then the page is drawn once and its output searched
 * for texts.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { translate } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { ProactiveTemperatureSection } from './ProactiveTemperatureSectionScreen';

/**
 * The page is drawn without a navigator, so the test provides the route and the insets itself.
 */
const route = { key: 'a', name: 'ProactiveTemperatureSection' };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

test('a mode that couldn’t be read leaves the others open', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, refrigeratorSlice] }]);
  const { storeModeRead } = refrigeratorSlice.actions;
  store.dispatch(storeModeRead({ mode: 'SHOPPING', progress: 'failed' }));
  for (const mode of ['WEATHER', 'HABITS'] as const) store.dispatch(storeModeRead({ mode, progress: 'done' }));
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <NavigationRouteContext value={route}>
        <ProactiveTemperatureSection />
      </NavigationRouteContext>
    </SafeAreaInsetsContext>,
  );
  expect(page).not.toContain(translate('GLOBALS.GENERAL.TRY_AGAIN'));
  // Splitting gives one piece more than there are matches: 2 pieces mean that the text appears
  // exactly once, for the shopping mode.
  expect(page.split(translate('DS.PAGE.FAILED_TITLE'))).toHaveLength(2);
});
