/*
 * Checks which hob zone is named as finished, and that its text reaches the popup's description.
 * Each zone case fills its own store, records the notice at NOW and reads it 20 minutes later. The
 * last test covers the popup for new recipes, which must not navigate before its button is
 * pressed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore } from '@/app/shell/store';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { findCookNotification } from './findCookNotification';
import { finishedZoneText } from './finishedZone';

const NOW = '2026-01-14T18:00:00Z';
/**
 * A reported parameter with its new and old value; minutesAgo sets its time back from NOW.
 */
const value = (parNewVal: string, parOldVal: string, minutesAgo = 0) => ({
  parNewVal,
  parOldVal,
  lastUpdate: new Date(Date.parse(NOW) - minutesAgo * 60_000).toISOString(),
});
const [ended, on] = [value('0', '3'), value('3', '0')];

// Only Date is faked, so real timers keep running.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse(NOW), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

// In the third case zone 2 ended 30 minutes before the notice, outside the window of two minutes,
// which leaves zone 1 as the only candidate. Two zones that end together leave two candidates, and
// two that are still on leave none, so neither case gives a name.
test.each([
  // Without texts a key is shown in words.
  ['the only one', { prCodeZ1: ended, prCodeZ2: value('0', '0') }, 'Place done'],
  ['one of two', { prCodeZ1: ended, prCodeZ2: on }, 'Place done Others on'],
  ['one after another that ended earlier', { prCodeZ1: ended, prCodeZ2: value('0', '3', 30) }, 'Place done'],
  ['one of two at once: which isn’t known', { prCodeZ1: ended, prCodeZ2: ended }, undefined],
  ['one that hasn’t been reported yet', { prCodeZ1: on, prCodeZ2: on }, undefined],
])('a zone has finished, also if another popup is still open: %s', (_, parameters, text) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, notificationsSlice] }]);
  // finishedZoneText gives up without commands, so even an empty set has to be stored for this
  // appliance.
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'm', commands: {} }));
  const activeNotification = { type: 'END_CYCLE_CLASSIC_IH' };
  store.dispatch(notificationsSlice.actions.storeActiveNotification(activeNotification));
  // Imitates a notice that waited behind another popup. Measured from the present, the zone's end
  // would lie 20 minutes back and be missed; measured from the time the notice was told, it is 0
  // minutes away.
  vi.setSystemTime(Date.parse(NOW) + 20 * 60_000);
  const appliance: Appliance = { macAddress: 'm', applianceTypeName: 'IH', lastShadow: { parameters } };
  const given = { appliance, applianceName: 'Hob', state: store.getState() };
  const input = { ...given, activeNotification, dispatch: vi.fn<never>(), assets: {} };
  expect(finishedZoneText(input)).toBe(text);
  const popup = findCookNotification(input);
  // Where no zone can be named, the popup falls back to the general message of its row.
  expect(popup).toHaveProperty('props.description', text ?? 'Zone done');
});

test('new recipes wait for their turn, and open only when the person wants them', () => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  const activeNotification = { type: 'NEW_SEASONAL_RECIPES', macAddress: 'm' };
  const appliance: Appliance = { macAddress: 'm', applianceTypeName: 'IH' };
  const given = {
    appliance,
    applianceName: 'Hob',
    state: createKuvStore().getState(),
    dispatch: vi.fn<never>(),
    assets: {},
  };
  const popup = findCookNotification({ ...given, activeNotification });
  expect(navigate).not.toHaveBeenCalled();
  const { onPressPrimaryButton } = popup!.props as { onPressPrimaryButton: (isSelected: boolean) => void };
  // Even with false as its argument the press navigates: the button itself is the consent.
  onPressPrimaryButton(false);
  expect(navigate).toHaveBeenCalledExactlyOnceWith('NewSeasonalRecipes', { applianceId: 'm' });
});
