/*
 * Checks that removing appliances and updating their transition status hold up against faults that
 * the test cloud is told to produce. The tests share one store and one list of appliances, so each
 * removes or changes different ones; an appliance removed in one test is missing in those after
 * it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { sendChange } from '@/app/frame/sendChange';
import { withCloud } from '../../../cloud/test/withCloud';
import { appliancesSlice } from '../state/appliancesSlice';
import { disenrollmentOf } from './model/disenrollmentOf';

const { actions, selectors } = appliancesSlice;
const world = withCloud();
const state = () => world.store.getState();
const find = (name: string) =>
  Object.values(selectors.getAppliances(state())).find(({ nickName }) => nickName === name);
/**
 * Resolves to whether the cloud accepted the change. The appliance must still be in the list, as
 * its details make up the request.
 */
const remove = (name: string) =>
  world.store.dispatch(sendChange(actions.submitApplianceDisenrollment(disenrollmentOf(find(name)!))));

// Restores the real timers even if a test fails before it does so itself.
afterEach(() => {
  vi.useRealTimers();
});

const expectTrouble = (fault: object) =>
  world.control('faults', { path: 'commands/appliance', isChange: true, ...fault });

test('an appliance is only removed after the cloud has confirmed it', async () => {
  await vi.waitFor(() => expect(find('Hood')).toBeDefined());
  // The first attempt meets this fault; the later one for the same appliance must succeed.
  await expectTrouble({ status: 500 });
  expect(await remove('Hood')).toBe(false);
  expect(find('Hood')).toBeDefined();

  // People can't remove appliances that others share with them.
  expect(await remove("Grandma's washing machine")).toBe(false);

  expect(await remove('Hood')).toBe(true);
  expect(find('Hood')).toBeUndefined();
  // Reads the list again to show that the appliance is gone from the cloud too, not just from the
  // store.
  world.store.dispatch(actions.retrieveAppliances());
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(find('Hood')).toBeUndefined();
  expect(find("Grandma's washing machine")).toBeDefined();
});

test('an appliance that the cloud has removed is gone, although its answer was lost', async () => {
  await expectTrouble({ answer: 'cut' });
  // The result isn't awaited, because its answer is cut off. The epic reads the list again after
  // the failure, and that is what makes the appliance disappear.
  void remove('Kettle');
  await vi.waitFor(() => expect(find('Kettle')).toBeUndefined());
});

test('of several words on an appliance’s way out of the tank pass the last counts, for each appliance', async () => {
  const [first, second] = [find('Dryer')!.macAddress, find('Oven')!.macAddress];
  const say = (macAddress: string, status: 'STARTED' | 'ACKNOWLEDGED') =>
    world.store.dispatch(actions.updateApplianceDvTransitionStatus({ macAddress, status }));
  // RxJS timers run on setInterval, so faking this pair is enough to skip the debounce time, while
  // setTimeout stays real. It must happen before the dispatches that start the timers.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  say(first, 'STARTED');
  say(first, 'ACKNOWLEDGED');
  say(second, 'ACKNOWLEDGED');
  await vi.advanceTimersByTimeAsync(6000);
  vi.useRealTimers();
  // Both must arrive: with one debounce for all appliances, the oven's message would have silenced
  // the dryer's.
  for (const name of ['Dryer', 'Oven'])
    await vi.waitFor(() => expect(find(name)?.dvTransitionStatus).toBe('ACKNOWLEDGED'));
});
