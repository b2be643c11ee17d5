/*
 * Draws the settings screen before and after the biometric preference is set, and looks for a
 * switch in the markup.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { accountStartUp } from '../startUp';
import { GeneralSettingsScreen } from './GeneralSettingsScreen';

test('the biometric check can be switched off on a phone that knows no finger or face any more', () => {
  const store = createKuvStore();
  store.register([accountStartUp]);
  // Each call draws the screen anew, so it shows the store's state at that moment.
  const hasSwitch = () =>
    drawOnce(
      store,
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <NavigationRouteContext value={{ key: 'a', name: 'GeneralSettings' }}>
          <GeneralSettingsScreen />
        </NavigationRouteContext>
      </SafeAreaInsetsContext>,
    ).includes('role="switch"');
  // Outside the demo the tutorials' toggle is hidden, so a switch found here could only be the
  // biometric one.
  expect(hasSwitch()).toBe(false);
  store.dispatch(authSlice.actions.setBiometricPreference(true));
  // The preference alone has changed, and it's enough to show the toggle.
  expect(hasSwitch()).toBe(true);
});
