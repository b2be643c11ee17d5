import { afterEach, expect, test, vi } from 'vitest';
import { Service } from '@/app/core/Service';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { appState } from '@/platform/app-state/appState';
import { programsSlice } from '@/programs/state/programsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { goodnightEpics } from './goodnightEpics';

const { storeApplianceStatus, storeAppliances } = appliancesSlice.actions;
const HOUR_MS = 3_600_000;

afterEach(() => {
  Service.destroyServices();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test.each([
  ['END_MODE', undefined],
  ['GNPAUSE', 'RESUME_CYCLE_SPINNING_PHASE'],
] as const)('in the morning, a wash that turns out to be in %s raises the notice %s', (phase, type) => {
  vi.useFakeTimers({ now: new Date(2026, 0, 10, 23) });
  const subscribed = vi.spyOn(appState, 'subscribe');
  const store = createKuvStore();
  const slices = [appliancesSlice, notificationsSlice, programsSlice, configSlice, utilsSlice];
  store.register([{ name: 'test', slices, epics: goodnightEpics }]);
  const lastUpdate = new Date().toISOString();
  const parameters = { remoteCtrValid: { parNewVal: '1', lastUpdate } };
  const connectionStatus = { category: 'CONNECTED' } as const;
  store.dispatch(
    storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM', connectionStatus, lastShadow: { parameters } }]),
  );
  const command = { commandName: 'startProgram', applianceType: 'WM', parameters: { goodNight: '1' } } as never;
  store.dispatch(programsSlice.actions.storeApplianceLastCommandSent({ macAddress: 'a', command }));
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: 'GNPAUSE' }));

  // The phone sleeps, and its timers end at the return, before the appliance's news.
  const go = (isActive: boolean) => subscribed.mock.calls.forEach(([listener]) => listener(isActive));
  go(false);
  vi.advanceTimersByTime(9 * HOUR_MS);
  go(true);
  vi.advanceTimersByTime(2000);
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: phase }));
  vi.advanceTimersByTime(10_000);
  expect(notificationsSlice.selectors.getActiveNotification(store.getState())?.type).toBe(type);
});
