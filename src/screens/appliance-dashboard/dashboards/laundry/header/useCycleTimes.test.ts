import { afterEach, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getDashboardFacts } from '../state/dashboardFacts';
import { useCycleTimes } from './useCycleTimes';

const { setActiveApplianceId, storeAppliances, storeApplianceStatus } = appliancesSlice.actions;

afterEach(() => void vi.useRealTimers());

test.each([
  ['ends in the night', '0', 'Ends 01:16'],
  ['rests before its spin', '1', 'Rests 01:05'],
])('a wash that was started after midnight %s', (_, goodNight, caption) => {
  vi.useFakeTimers({ toFake: ['Date'] }).setSystemTime(new Date(2026, 0, 10, 0, 8));
  const lastUpdate = new Date().toISOString();
  const values = { machMode: '2', prPhase: '2', remainingTimeMM: '68', goodNight };
  const parameters = Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
  );
  addTexts({ 'WASHING_CMD&CTRL.PHASE_WASHING.SUBTITLE': 'Ends {{time}}', 'LAUNDRY.RESTS_FROM': 'Rests {{time}}' });
  const store = createKuvStore();
  store.register(subsystems);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM', lastShadow: { parameters } }]));
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: 'WASHING' }));
  store.dispatch(setActiveApplianceId('a'));
  const times = valueOnce(store, () => useCycleTimes(getDashboardFacts(store.getState(), 'a')));
  expect(times.caption).toBe(caption);
  // The programs aren't loaded, so nobody knows how much of it is done.
  expect(times.progress).toBeNull();
});
