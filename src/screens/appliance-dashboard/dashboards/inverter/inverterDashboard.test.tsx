/*
 * Renders the whole inverter dashboard from a real store and searches the output for texts.
 * `dashboardOf` fixes the clock, fills the store with one inverter and draws it once, so the tests
 * differ just in the time of the last report.
 */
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

/** The dashboard at noon, of an inverter without a connection status that has last reported then. */
function dashboardOf(lastUpdate: string) {
  // Only `Date` is faked, so timers run as usual.
  vi.useFakeTimers({ now: Date.parse('2026-01-14T12:00Z'), toFake: ['Date'] });
  // Registered before anything else can throw, so the real clock comes back even if the test
  // fails.
  onTestFinished(() => void vi.useRealTimers());
  addTexts({ ...dashboardTexts, ...texts });
  const store = createKuvStore();
  // The slices must be registered before the dispatch, or no reducer would store the appliance.
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  const status = { ...firstStatus(inverters.inverter, 'a'), dailyProduction: '7.7' };
  // Every parameter gets the same `lastUpdate`, so the whole status has one age.
  const parameters = Object.fromEntries(
    Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
  );
  store.dispatch(
    appliancesSlice.actions.storeAppliances([
      { ...inverters.inverter.record, macAddress: 'a', connectionStatus: undefined, lastShadow: { parameters } },
    ]),
  );
  return drawOnce(store, <InverterDashboard macAddress="a" />);
}

test('an inverter is online while it reports, and nothing else is asked', () => {
  // Five minutes before the fixed noon, which still counts as reporting.
  const page = dashboardOf('2026-01-14T11:55:00Z');
  expect(page).toContain('7.7');
  for (const note of ['No news from your inverter', 'offline', 'Remote control']) expect(page).not.toContain(note);
});

test('of an inverter that is silent the dashboard says so, and shows no sums of the day before as today’s', () => {
  // Five hours of silence bring up the note, but the sum is from the same day and stays.
  const page = dashboardOf('2026-01-14T07:00:00Z');
  expect(page).toContain('No news from your inverter');
  expect(page).toContain('7.7');
  expect(page).not.toContain('Remote control');
  // This report is a full day old, so its 7.7 must not appear as today's production.
  expect(dashboardOf('2026-01-13T12:00:00Z')).not.toContain('7.7');
});
