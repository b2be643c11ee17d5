import { expect, onTestFinished, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { inverters } from '@/appliances/catalogue/families/waterHeaters';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import dashboardTexts from '../../texts/en.json';
import { InverterDashboard } from './InverterDashboard';
import texts from './texts/en.json';

test('of an inverter that is silent the dashboard says so, and nothing about a remote control', () => {
  vi.useFakeTimers({ now: Date.parse('2026-01-14T12:00Z'), toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  addTexts({ ...dashboardTexts, ...texts });
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  const parameters = Object.fromEntries(
    Object.entries(firstStatus(inverters.inverter, 'a')).map(([name, parNewVal]) => [
      name,
      { parNewVal, lastUpdate: '2026-01-14T07:00:00Z' },
    ]),
  );
  const connectionStatus = { category: 'CONNECTED' as const };
  store.dispatch(
    appliancesSlice.actions.storeAppliances([
      { ...inverters.inverter.record, macAddress: 'a', connectionStatus, lastShadow: { parameters } },
    ]),
  );
  const page = drawOnce(store, <InverterDashboard macAddress="a" />);
  expect(page).toContain('No news from your inverter');
  expect(page).not.toContain('Remote control');
});
