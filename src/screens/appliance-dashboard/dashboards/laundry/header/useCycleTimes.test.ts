/*
 * Checks the caption under the remaining time for programs that run in the night, with and without
 * the night pause. Each case stores a running appliance at a fixed time, then calls the hook once
 * against a real store.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { readCommand } from '@/appliances/catalogue/programTable';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getDashboardFacts } from '../state/dashboardFacts';
import { useCycleTimes } from './useCycleTimes';

const { setActiveApplianceId, storeApplianceCommands, storeAppliances, storeApplianceStatus } = appliancesSlice.actions;

// Brings back the real clock, so that the fixed date doesn't leak into other tests.
afterEach(() => void vi.useRealTimers());

// At 00:08 with 68 minutes left the end is 01:16. The rest comes 10 minutes earlier, at 01:06,
// shown as 01:05; with 30 minutes of drying it is 00:36, shown as 00:35. A dry level without
// minutes gives no caption.
test.each([
  ['wash', 'ends in the night', 'WM', { goodNight: '0' }, 'Ends 01:16'],
  ['wash', 'rests before its spin', 'WM', { goodNight: '1' }, 'Rests 01:05'],
  ['wash', 'rests before its spin and the drying', 'WD', { goodNight: '1', dryTimeMM: '30' }, 'Rests 00:35'],
  ['wash', 'rests before it dries for as long as it takes', 'WD', { goodNight: '1', dryLevel: '3' }, undefined],
  ['dryer', 'goes on in the night', 'TD', { goodNight: '1', dryLevel: '3' }, 'Ends 01:16'],
] as const)('a %s that was started after midnight %s', (_, _what, applianceTypeName, settings, caption) => {
  // Built from local parts, as the captions are in local time. Just Date is faked, so timers run
  // normally.
  vi.useFakeTimers({ toFake: ['Date'] }).setSystemTime(new Date(2026, 0, 10, 0, 8));
  const lastUpdate = new Date().toISOString();
  const values = { machMode: '2', prPhase: '2', remainingTimeMM: '68', prCode: '4', prPosition: '4', ...settings };
  const parameters = Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
  );
  addTexts({ 'WASHING_CMD&CTRL.PHASE_WASHING.SUBTITLE': 'Ends {{time}}', 'LAUNDRY.RESTS_FROM': 'Rests {{time}}' });
  const store = createKuvStore();
  store.register(subsystems);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName, lastShadow: { parameters } }]));
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: 'WASHING' }));
  store.dispatch(setActiveApplianceId('a'));
  // Uses the same two codes as the reported values above.
  const { parameters: known } = readCommand({ prCode: '4', prPosition: '4', dryLevel: '0*|3', dryTimeMM: '0*|30' });
  store.dispatch(
    storeApplianceCommands({ applianceId: 'a', commands: { startProgram: { MIXED: { parameters: known } } } }),
  );
  const times = valueOnce(store, () => useCycleTimes(getDashboardFacts(store.getState(), 'a')));
  expect(times.caption).toBe(caption);
  // The program tells no duration, so nobody knows how much of it is done.
  expect(times.progress).toBeNull();
});
