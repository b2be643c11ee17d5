/*
 * Tests the night pause from the evening to the morning's answer, with real slices and a fake
 * clock. The first test lets the phone sleep through the night, the second checks when a reminder
 * on the phone is called off. The last two press the buttons of the morning's popup. Small extra
 * epics named "watch" record the actions that would reach the phone or the machine, so the tests
 * can count them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Service } from '@/app/core/Service';
import { defineEpic } from '@/app/core/defineEpic';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { ImmersivePopupProps } from '@/notifications/model/ImmersivePopupProps';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { appState } from '@/platform/app-state/appState';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { findWashNotification } from '../notices/findWashNotification';
import { goodnightEpics } from './goodnightEpics';

const { storeApplianceStatus, storeAppliances } = appliancesSlice.actions;
const HOUR_MS = 3_600_000;

// Fake timers and spies would otherwise carry over into the next test.
afterEach(() => {
  Service.destroyServices();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

// An undefined type means that no notice may appear. The wash rests when the phone falls asleep,
// and may have ended by the time it wakes up.
test.each([
  ['END_MODE', undefined],
  ['GNPAUSE', 'RESUME_CYCLE_SPINNING_PHASE'],
] as const)('in the morning, a wash that turns out to be in %s raises the notice %s', (phase, type) => {
  vi.useFakeTimers({ now: new Date(2026, 0, 10, 23) });
  // The spy has to be in place before the store exists, as it collects the listeners that are
  // registered from then on.
  const subscribed = vi.spyOn(appState, 'subscribe');
  const store = createKuvStore();
  const slices = [appliancesSlice, notificationsSlice, configSlice, utilsSlice];
  store.register([{ name: 'test', slices, epics: goodnightEpics }]);
  const lastUpdate = new Date().toISOString();
  // The morning's question needs a connected machine with remote control on, so both are set here.
  const parameters = { remoteCtrValid: { parNewVal: '1', lastUpdate } };
  const connectionStatus = { category: 'CONNECTED' } as const;
  store.dispatch(
    storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM', connectionStatus, lastShadow: { parameters } }]),
  );
  // This starts the watch for the morning, which only runs while a wash is in GNPAUSE.
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: 'GNPAUSE' }));

  // The phone sleeps, and its timers end at the return, before the appliance's news.
  const go = (isActive: boolean) => subscribed.mock.calls.forEach(([listener]) => listener(isActive));
  go(false);
  // From 23:00 this leads to 08:00 the next day, which is past the morning time.
  vi.advanceTimersByTime(9 * HOUR_MS);
  go(true);
  // Two seconds after the return, the store still holds the GNPAUSE of the evening. If the check
  // trusted it at once, the END_MODE row would raise a notice for a wash that is over.
  vi.advanceTimersByTime(2000);
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: phase }));
  vi.advanceTimersByTime(10_000);
  expect(notificationsSlice.selectors.getActiveNotification(store.getState())?.type).toBe(type);
});

/**
 * A time without a zone is read as local, as in the clocks set below, so the distance between the
 * two holds in any time zone.
 */
const later = { whatUserChose: 'remind', whenUserChose: new Date('2026-01-10T08:30').toISOString() };

// The phases are reported in the given order, and isOver tells whether the reminder is to be
// stopped. A lone SPIN at 07:10 is enough, as it's just morning. At 09:50 it takes the answer of
// 08:30 to show that a reminder may still be set.
test.each<[string, time: string, Phase[], isOver: boolean, answer?: GoodnightOption]>([
  ['still washes', '23:30', ['WASHING'], false],
  ['rests', '07:10', ['GNPAUSE'], false],
  ['is scheduled for the evening', '07:30', ['SCHEDULED'], false],
  ['was paused by hand, and forgotten', '07:10', ['PAUSE'], false],
  ['tells late in which phase it rests', '00:30', ['GNPAUSE', 'PAUSE', 'GNPAUSE'], false],
  ['was resumed by somebody', '05:00', ['GNPAUSE', 'SPIN'], true],
  ['lost its network', '05:00', ['GNPAUSE', 'NOTCONNECTED'], false],
  ['was resumed while the app was closed', '07:10', ['SPIN'], true],
  ['was resumed so after a “later”', '09:50', ['SPIN'], true, later],
])('a wash that %s at %s needs no reminder: %o, %s', (_, time, phases, isOver, answer = {}) => {
  vi.useFakeTimers({ now: new Date(`2026-01-10T${time}`) });
  const store = createKuvStore();
  const stopped = vi.fn<() => void>();
  const watch = defineEpic('watch', utilsSlice.actions.stopAccelerometerListening, 'latest', () => stopped());
  const slices = [appliancesSlice, notificationsSlice, configSlice, utilsSlice];
  store.register([{ name: 'test', slices, epics: [...goodnightEpics, watch] }]);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM' }]));
  store.dispatch(configSlice.actions.storeGoodnightOptions({ macAddress: 'a', data: answer }));
  for (const status of phases) store.dispatch(storeApplianceStatus({ macAddress: 'a', status }));
  // Exactly one stop is expected. In the row with GNPAUSE and then SPIN at 05:00 it comes from the
  // wait that GNPAUSE began, and the report of SPIN must not add a second.
  expect(stopped).toHaveBeenCalledTimes(isOver ? 1 : 0);
});

/**
 * Builds the morning's popup without drawing it, and returns its props so that a test can call the
 * handlers.
 */
const answerTo = (store: KuvStore) => {
  const activeNotification = { type: 'RESUME_CYCLE_SPINNING_PHASE', title: 'Good morning!', macAddress: 'a' };
  const request = findWashNotification({ activeNotification, dispatch: store.dispatch } as NoticeFinderInput);
  return request!.props as ImmersivePopupProps;
};

// The same handler is called in each row. A "yes" has already moved the status on to
// RESUMING_PROGRAM, and by that the thunk knows not to remind. In the first row, 08:30 plus half
// an hour gives 09:00.
test.each([
  ['a “later”', 'GNPAUSE', false, ['09:00']],
  ['a “later” in the demo', 'GNPAUSE', true, []],
  ['a “yes”', 'RESUMING_PROGRAM', false, []],
] as const)(
  'after %s at 08:30 to a wash in %s (demo: %s) the phone reminds again from %o',
  (_, status, isDemo, times) => {
    vi.useFakeTimers({ now: new Date('2026-01-10T08:30') });
    const store = createKuvStore();
    const asked: string[] = [];
    const watch = defineEpic('watch', utilsSlice.actions.startAccelerometer, 'latest', ({ payload }) => {
      asked.push(payload.wakeUpTime);
    });
    const slices = [appliancesSlice, notificationsSlice, configSlice, utilsSlice, demoSlice];
    store.register([{ name: 'test', slices, epics: [watch] }]);
    store.dispatch(demoSlice.actions.setDemo(isDemo));
    store.dispatch(storeApplianceStatus({ macAddress: 'a', status }));
    answerTo(store).completeImmersivePopup?.();
    expect(asked).toEqual(times);
  },
);

// Somebody may have paused the wash by hand while the popup was open, and such a wash must not be
// resumed by this answer.
test.each([
  ['GNPAUSE', true],
  ['PAUSE', false],
] as const)('"Yes, resume it" on a washer that is in %s by then resumes it: %s', (phase, isResumed) => {
  const store = createKuvStore();
  const resumed = vi.fn<() => void>();
  const watch = defineEpic('watch', notificationsSlice.actions.resumeProgram, 'latest', () => resumed());
  store.register([{ name: 'test', slices: [appliancesSlice, notificationsSlice, configSlice], epics: [watch] }]);
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: phase }));
  answerTo(store).onPressPrimaryButton?.(false);
  expect(resumed).toHaveBeenCalledTimes(isResumed ? 1 : 0);
});
