/*
 * Checks the notification settings page and its hook against a store with all subsystems. Most
 * tests open the page for one appliance, change the store and look for test ids or texts in the
 * new markup. No press can be made on markup, so the tests on switches call the hook's `flip` or a
 * row's `onPress` directly and check what was dispatched.
 */
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Item } from '@/_shared/design-system/components/items/Item';
import { addTexts } from '@/app/core/translate';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import * as usePermission from '@/app/frame/permissions/usePermission';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { pushToken } from '@/platform/push-token/pushToken';
import { configSlice } from '@/services/configuration/state/configSlice';
import { settingsOfFamilies } from '../model/settingsOfFamilies';
import { ApplianceNotificationSettingsScreen } from './ApplianceNotificationSettingsScreen';
import texts from '../texts/en.json';
import { warnings } from './model/noticeSettings';
import { WashPopupSettings, WINE_HOW_TO_SCAN_POPUP } from './model/popupMarks';
import { useNoticeSettings } from './useNoticeSettings';

const { actions } = appliancesSlice;

/** The page for the only appliance, of which no settings are stored yet. */
async function open(applianceTypeName: 'WM' | 'WC'): Promise<[KuvStore, page: ReactNode]> {
  const store = createKuvStore();
  store.register(subsystems);
  // The type's settings are loaded lazily, so they are awaited here to be ready for the first
  // drawing.
  await settingsOfFamilies.load(applianceTypeName);
  store.dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName }]));
  store.dispatch(actions.setActiveApplianceId('a'));
  // Stores an empty object, so that the settings count as known although none has a value.
  store.dispatch(notificationsSlice.actions.storeNotificationSettings({ macAddress: 'a', settings: {} }));
  const page = (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ApplianceNotificationSettingsScreen />
    </SafeAreaInsetsContext>
  );
  return [store, page];
}

test('"Ask before acting" is off as soon as one question is hidden; nothing is offered that the type doesn’t do', async () => {
  const [store, page] = await open('WM');
  // Draws the page again on each call, so the result reflects the store at that moment. The
  // pattern cuts out just the switch's opening tag, which keeps `aria-checked` of other switches
  // out of the comparison.
  const isOn = () => /<[^>]*data-testid="notice-operations"[^>]*>/.exec(drawOnce(store, page))?.[0];
  expect(drawOnce(store, page)).toContain('notice-geoEndOfCycle');
  expect(isOn()).toContain('aria-checked="true"');
  // One popup marked as hidden is enough to turn the common switch off.
  store.dispatch(popupsSlice.actions.setPopups({ [WashPopupSettings.STOP]: true }));
  expect(isOn()).toContain('aria-checked="false"');

  // In the configuration for 'WM', true for this section takes the notice away.
  const sections = { gps_end_of_cycle_notification: true };
  store.dispatch(configSlice.actions.storeConfigurations({ WM: { sections } }));
  expect(drawOnce(store, page)).not.toContain('notice-geoEndOfCycle');
});

// The hint is expected if either the permission is refused or push messages are lacking, and is
// absent only if neither holds.
test.each<[state: usePermission.PermissionState, push: string, isTold: boolean]>([
  ['refused', 'offered', true],
  ['granted', 'offered', false],
  ['granted', 'lacking', true],
])(
  'with notifications %s and push messages %s, a phone’s page says that a closed app gets none: %s',
  async (...row) => {
    const [state, push, isTold] = row;
    addTexts(texts);
    const [store, page] = await open('WM');
    Object.assign(pushToken, { isPossible: true });
    // `pushToken` is shared by the whole module, so it's put back even if the test fails, before
    // another test can see it.
    onTestFinished(() => void Object.assign(pushToken, { isPossible: false }));
    store.dispatch(sessionSlice.actions.setLacksPush(push === 'lacking'));
    // The module is imported as a namespace so that the hook can be replaced on it; the page then
    // sees the permission given in the row.
    vi.spyOn(usePermission, 'usePermission').mockReturnValue({ state, ask: () => {} });
    const drawn = drawOnce(store, page);
    // The second value is true in all three cases: the notice itself stays on offer whether or not
    // the hint is shown.
    expect([drawn.includes('while the app is open'), drawn.includes('notice-geoEndOfCycle')]).toEqual([isTold, true]);
  },
);

test('a switch leaves the other settings as another phone may have changed them', () => {
  const store = createKuvStore();
  store.register(subsystems);
  // Two settings are stored, but only one is flipped. If the whole object were sent,
  // `geoEndOfCycle: false` could overwrite a newer value from elsewhere.
  const settings = { warnings: true, geoEndOfCycle: false };
  store.dispatch(notificationsSlice.actions.storeNotificationSettings({ macAddress: 'a', settings }));
  const dispatch = vi.spyOn(store, 'dispatch');
  const { flip } = valueOnce(store, () => useNoticeSettings('a', undefined));
  flip(warnings);
  // `lastCall` holds the arguments of the last dispatch. The comparison fails if the data contain
  // anything besides `warnings`, which goes from true to false.
  expect(dispatch.mock.lastCall).toEqual([
    notificationsSlice.actions.setNotificationSettings({ data: { warnings: false } }),
  ]);
});

test('the first press on a cellar’s warnings lets the help on scanning come again', async () => {
  const [store, page] = await open('WC');
  // The spy still draws the rows, and records the props that each was given.
  const rows = vi.spyOn(Item, 'Semantic');
  const dispatch = vi.spyOn(store, 'dispatch');
  drawOnce(store, page);
  // The first argument of a recorded call is the row's props. If no such row was drawn, nothing is
  // pressed and the expectation below fails.
  rows.mock.calls.find(([{ testID }]) => testID === 'notice-warnings')?.[0].onPress?.();
  expect(dispatch).toHaveBeenCalledWith(popupsSlice.actions.showPopup(WINE_HOW_TO_SCAN_POPUP));
});
