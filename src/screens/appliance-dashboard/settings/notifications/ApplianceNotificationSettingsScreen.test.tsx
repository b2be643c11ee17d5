import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { settingsOfFamilies } from '../model/settingsOfFamilies';
import { ApplianceNotificationSettingsScreen } from './ApplianceNotificationSettingsScreen';
import { WashPopupSettings } from './model/popupMarks';

const { actions } = appliancesSlice;

test('"Ask before acting" is off as soon as one question is hidden', async () => {
  const store = createKuvStore();
  store.register(subsystems);
  await settingsOfFamilies.load('WM');
  store.dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM' }]));
  store.dispatch(actions.setActiveApplianceId('a'));
  store.dispatch(notificationsSlice.actions.storeNotificationSettings({ macAddress: 'a', settings: {} }));
  const page = (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ApplianceNotificationSettingsScreen />
    </SafeAreaInsetsContext>
  );
  const isOn = () => /<[^>]*data-testid="notice-operations"[^>]*>/.exec(drawOnce(store, page))?.[0];
  expect(isOn()).toContain('aria-checked="true"');
  store.dispatch(popupsSlice.actions.setPopups({ [WashPopupSettings.STOP]: true }));
  expect(isOn()).toContain('aria-checked="false"');
});
