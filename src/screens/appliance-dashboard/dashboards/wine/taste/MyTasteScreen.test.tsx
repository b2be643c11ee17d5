/*
 * Renders MyTaste once against a fresh store that holds no saved taste, and checks the resulting
 * text. The contexts stand in for the navigator and the safe area that the page otherwise gets
 * from the app.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { MyTaste } from './MyTasteScreen';

/**
 * Only isFocused is provided; the cast lets this partial object pass as a navigation object.
 */
const navigation = { isFocused: () => true } as never;
const route = { key: 'a', name: 'MyTaste' };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

test('where the saved taste couldn’t be loaded, no survey is offered that would replace it', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, loadersSlice, utilsSlice, wineCellarSlice] }]);
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <MyTaste />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
  // Proves that the page drew its retry state, since the next check alone would also pass on blank
  // output.
  expect(page).toContain('Try again');
  // This is the testID of the primary button, which MyTaste leaves out while the page has a
  // status.
  expect(page).not.toContain('start-survey');
});
