/*
 * Runs the hood's slice and epics against a test cloud and checks both sides: what the store
 * knows, and what the appliances and the command log show. The tests share one world, whose
 * `control` changes appliances, injects faults and reads back what has arrived. As the epics
 * answer asynchronously, most expectations on the store are polled.
 */
import type { Action } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { sendChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getHoodSettings } from './state/hoodSelectors';
import { hoodSlice } from './state/hoodSlice';

const world = withCloud();
const { actions } = hoodSlice;

/**
 * Dispatches in the given order without waiting for any answers between the actions.
 */
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
const known = () => hoodSlice.select(world.store.getState());
/**
 * Compares only the named fields, and retries until they match.
 */
const until = (part: object) => vi.waitFor(() => expect(known()).toMatchObject(part));
const addressOf = (type: string) => world.applianceOf(type).macAddress;

const { control } = world;

/**
 * Asks the cloud rather than the store, so it shows what the hood really does.
 */
async function speedOf(hood: string) {
  const all: { macAddress: string; status: Record<string, string> }[] = await control(
    `appliances?email=${world.cloud.email}`,
  );
  return all.find(({ macAddress }) => macAddress === hood)?.status.windSpeed;
}

test('a paired hood follows its hob until that is paused, a refused change leaves what was, and a lost answer is found out', async () => {
  const [hood, hob] = [addressOf('HO'), addressOf('IH')];
  // Sets the power on the hob itself, as if somebody were cooking.
  const cook = (powerZ1: number) => control(`appliances/${hob}/status`, { powerZ1 });
  send(actions.getTolviSync(hood), actions.setTolviSync({ hood, hob, on: true }));
  await until({ syncHob: hob, tolviSyncStatus: true, tolviSyncActivation: true, syncReading: 'read' });
  await cook(9);
  expect(await speedOf(hood)).toBe('3');

  // Refuses one change of the activation: the first pause below fails, and the second one succeeds
  // without the fault being lifted.
  await control('faults', { path: 'tolvisync/activation', status: 400 });
  // Without a hob, only the activation is changed.
  const pause = () => world.store.dispatch(sendChange(actions.setTolviSync({ hood, on: false })));
  expect(await pause()).toBe(false);
  expect(known()).toMatchObject({ tolviSyncActivation: true, tolviSyncLoader: false });

  expect(await pause()).toBe(true);
  expect(known()).toMatchObject({ tolviSyncStatus: true, tolviSyncActivation: false });
  await cook(0);
  // The speed reached at power 9 remains although the power is now 0, so the paused hood no longer
  // follows.
  expect(await speedOf(hood)).toBe('3');

  // The answer to the change is cut off, so the store can learn the new status only by reading the
  // pairing again.
  await control('faults', { path: 'tolvisync', isChange: true, answer: 'cut' });
  send(actions.setTolviSync({ hood, hob, on: false }));
  await until({ tolviSyncStatus: false });
});

// Each row has the control, what is stored and what should arrive. The first one also shows that a
// null is dropped and doesn't reach the hood.
test.each([
  ['windSpeed', { windSpeed: '2', onOffStatus: '1', lightStatus: null }, { windSpeed: '2', onOffStatus: '1' }],
  ['delayTimeStatus', { delayTimeStatus: '1', delayTime: '25' }, { delayTimeStatus: '1', delayTime: '25' }],
  ['rgbLightColors', { rgbLightColors: '732927' }, { rgbLightColors: '732927' }],
] as const)('%s goes to the open hood with just what was stored beside it', async (name, stored, parameters) => {
  const hood = addressOf('HO');
  send(appliancesSlice.actions.setActiveApplianceId(hood));
  await vi.waitFor(() => expect(getHoodSettings(world.store.getState())).toBeDefined());
  send(actions.storeSendCommandParameters(stored), actions.sendCommandHood(name));
  await expect.poll(async () => (await control('commands')).at(-1)?.command.parameters).toEqual(parameters);
  // The stored parameters are gone after sending, so the next command starts empty.
  expect(known().sendCommand).toEqual({});
});

test('reading the watchdog sends nothing, and another hood knows nothing of the first one', async () => {
  const hood = addressOf('HO');
  await control(`appliances/${hood}/status`, { fromWatchdog: 1 });
  send(appliancesSlice.actions.setActiveApplianceId(hood), actions.getTolviSync(hood), actions.readWatchdog());
  await until({ watchdog: true });
  // A wish would mean that reading had also sent the value to the hood.
  expect(appliancesSlice.selectors.getWishesOf(world.store.getState(), hood)?.fromWatchdog).toBeUndefined();

  // The change for the first hood is still under way when another hood is read, so its answer
  // arrives too late to be stored.
  send(actions.storeTimerIsOver(true), actions.setTolviSync({ hood, hob: addressOf('IH'), on: false }));
  send(actions.getTolviSync('another'));
  await until({ syncReading: 'read', tolviSyncLoader: false });
  // All that was known of the first hood, including the finished timer, is back at its initial
  // value.
  expect(known()).toMatchObject({ macAddress: 'another', syncHob: undefined, watchdog: false, timerIsOver: false });
});
