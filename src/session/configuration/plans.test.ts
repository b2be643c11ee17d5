import { expect, test, vi } from 'vitest';
import { timeOfDay } from '@/app/core/dates';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withWindow } from '@/scheduling/smart-energy/model/planForm';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { configSlice } from '@/services/configuration/state/configSlice';
import { withCloud } from '../../../cloud/test/withCloud';

const world = withCloud();
const state = () => world.store.getState();
const { actions } = configSlice;

/** Lets the washer-dryer wait for cheap energy, from in 5 to in 15 minutes. */
async function plan() {
  const { macAddress } = world.applianceOf('WD');
  const now = Date.parse((await world.control<{ now: string }>('clock')).now);
  world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  const window = { start: timeOfDay(now + 5 * 60_000), end: timeOfDay(now + 15 * 60_000) };
  const form = { programName: 'PROGRAMS.WM_WD.MIXED', ...withWindow(window) };
  const options = smartGridOptionsOf({ macAddress, applianceTypeName: 'WD' }, undefined, form, 'EDISON', true);
  await vi.waitFor(() => expect(configSlice.selectors.getSmartSolar(state())?.count).toBe(1));
  world.store.dispatch(actions.sendSmartGridOptions(options));
  const status = () => appliancesSlice.selectors.getStatusOf(state(), macAddress);
  await vi.waitFor(() => expect(status()).toBe('SCHEDULED'));
  await vi.waitUntil(() => liveSlice.selectors.isLive(state()));
  return { macAddress, status };
}

test.each([
  ['nobody was listening', true],
  ['the app was open', false],
])('after a plan has run while %s, its appliance is ready', async (_, isAway) => {
  const { macAddress, status } = await plan();
  if (isAway) await world.control('mqtt/drop', { awayMs: 1500 });
  await world.control('clock', { minutes: 20 });
  const phase = () => world.control<{ status: { machMode: string } }>(`appliances/${macAddress}`);
  await vi.waitFor(async () => expect((await phase()).status.machMode).toBe('2'));
  await vi.waitUntil(() => isAway || status() !== 'SCHEDULED');
  await world.control(`appliances/${macAddress}/status`, { machMode: '1', prPhase: '0', remainingTimeMM: '0' });
  await vi.waitFor(() => expect(status()).toBe('READY'), 8000);
});
