/*
 * Exercises the air scanner's state and requests against a test cloud, whose `control` adds
 * appliances, injects faults and lists received commands. The tests share one store and the
 * scanner opened at the start, so each has to leave that scanner active and the demo switched off.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { confirmDustReset } from './confirmDustReset';
import { airScannerSlice } from './state/airScannerSlice';

const world = withCloud();
const { actions, selectors } = airScannerSlice;
const state = () => world.store.getState();
const { control } = world;
const open = (macAddress: string) => world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
const history = () => selectors.getIndoorAQIHistory(state());
const soon = vi.waitFor;
/**
 * Waiting for a condition can't show that nothing happened, so those checks let a fixed time pass
 * instead.
 */
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Filled in before the tests run. `dustTotal` reads it at each call and so sees the real address.
 */
let scanner = '';
const dustTotal = () =>
  appliancesSlice.selectors.getAppliance(state(), scanner)?.lastShadow?.parameters?.dustLevelTotal?.parNewVal;

beforeAll(() => {
  scanner = world.applianceOf('AS').macAddress;
  open(scanner);
});

test('a history is kept after an error, and a late one is never shown for another scanner', async () => {
  const { macAddress: other } = await control('appliances', { email: world.cloud.email, model: 'AS' });
  world.store.dispatch(actions.retrieveIndoorAQIHistory());
  await soon(() => expect(history().payload).toHaveLength(30));
  await control('faults', { path: 'indoor-history', status: 500 });
  world.store.dispatch(actions.retrieveIndoorAQIHistory());
  await pause(300);
  // The failed request leaves the 30 entries in place, and as there is still something to show, no
  // failure is reported.
  expect([history().payload?.length, selectors.getHistoryStatus(state())]).toEqual([30, undefined]);

  // The answer is held back for 200 ms, so the switch to the other scanner happens first. The
  // pause of 500 ms then outlasts it, and an empty history proves that the late answer wasn't
  // stored for the wrong scanner.
  await control('faults', { path: 'indoor-history', delayMs: 200 });
  world.store.dispatch(actions.retrieveIndoorAQIHistory());
  open(other);
  await pause(500);
  expect(history()).toEqual({});
  await control('faults', { path: 'indoor-history', status: 500 });
  world.store.dispatch(actions.retrieveIndoorAQIHistory());
  // The other scanner has no earlier history to fall back on, so here the same error does become
  // 'failed'.
  await soon(() => expect(selectors.getHistoryStatus(state())).toBe('failed'));
  open(scanner);
  // Coming back needs no new request, because the first scanner's history was kept.
  expect(history().payload).toHaveLength(30);
});

test('a reset sends its one parameter; in the demo it sends nothing and asks for no reminder', async () => {
  world.store.dispatch(actions.setModalResetDust(true));
  world.store.dispatch(confirmDustReset(scanner, false));
  await soon(() => expect(dustTotal()).toBe('0'));

  world.store.dispatch(demoSlice.actions.setDemo(true));
  world.store.dispatch(actions.setModalResetDust(true));
  world.store.dispatch(confirmDustReset(scanner, true));
  // The toast is delayed, so it must not be there right after the confirmation.
  expect(demoSlice.select(state()).showToast).toBe(false);
  await soon(() => expect(demoSlice.select(state()).showToast).toBe(true));
  world.store.dispatch(demoSlice.actions.setDemo(false));

  // The popup was closed in both modes, and the reminder wished for in the demo wasn't stored.
  expect([selectors.getModalResetDust(state()), selectors.getReminderModalResetDust(state())]).toEqual([false, false]);
  const commands: { command: { parameters: object } }[] = await control('commands');
  // Two resets were confirmed but one command arrived, the one from outside the demo.
  expect(commands.map(({ command }) => command.parameters)).toEqual([{ dustLevelTotalReset: '1' }]);
});
