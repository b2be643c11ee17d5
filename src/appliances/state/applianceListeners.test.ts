/*
 * Checks when listeners that belong to one appliance are called. Actions that concern an appliance
 * reach its listener at once, while other changes are gathered and told to the listeners once per
 * animation frame. The frames are driven by hand: callbacks are collected in a list, and
 * `nextFrame` runs them.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { mapSendCommandPayload } from '../mapSendCommandPayload';
import { requestOf } from '../model/CommandPayload';
import { subscribeToAppliance } from './applianceListeners';
import { appliancesSlice } from './appliancesSlice';
import { demoSlice } from './demoSlice';

const { addAppliance, removeAppliance, setActiveApplianceId, storeApplianceStatus, updateShadows } =
  appliancesSlice.actions;
const { setDemo } = demoSlice.actions;
/**
 * A complete stop command for the oven, from which the subscription has to find out whose it is.
 */
const stop = requestOf(mapSendCommandPayload('oven', 'stopProgram', {}, {}, { onOffStatus: '0' }, 'OV'));
const listeners = { washer: vi.fn<() => void>(), oven: vi.fn<() => void>() };
let store: KuvStore;

const awaitingFrame: (() => void)[] = [];
vi.stubGlobal('requestAnimationFrame', (callback: () => void) => awaitingFrame.push(callback));
/**
 * `splice(0)` empties the list before the callbacks run, so one that is requested during a frame
 * waits for the next.
 */
const nextFrame = () => awaitingFrame.splice(0).forEach((callback) => callback());
afterAll(() => void vi.unstubAllGlobals());

beforeEach(() => {
  store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, demoSlice] }]);
  for (const macAddress of ['washer', 'oven']) store.dispatch(addAppliance({ macAddress, applianceTypeName: 'WM' }));
  // Subscribing comes after the appliances were added, so adding them isn't heard as a change.
  subscribeToAppliance(store, 'washer', listeners.washer);
  subscribeToAppliance(store, 'oven', listeners.oven);
  // The two mocks are shared by the tests, so their counts start from zero here.
  vi.clearAllMocks();
});

/**
 * A message as the appliance would send it, with one changed value.
 */
const message = (macAddress: string, parNewVal: string) => ({
  macAddress,
  data: { temp: { parNewVal, lastUpdate: '2026-01-01T00:00:00Z' } },
});

// The numbers are the expected calls of the washer's and the oven's listener. No frame runs in
// this test, so a call that waited for one would be missed.
test.each([
  ['its message', updateShadows([message('washer', '40')]), 1, 0],
  ['messages of both', updateShadows([message('washer', '40'), message('oven', '200')]), 1, 1],
  ['its phase', storeApplianceStatus({ macAddress: 'oven', status: 'RUNNING' }), 0, 1],
  ['its command', appliancesSlice.actions.sendApplianceCommand(stop), 0, 1],
  ['its removal', removeAppliance('oven'), 0, 1],
])('a listener of one appliance hears at once of %s', (_, action, washer, oven) => {
  store.dispatch(action);
  expect(listeners.washer).toHaveBeenCalledTimes(washer);
  expect(listeners.oven).toHaveBeenCalledTimes(oven);
});

test('all listeners hear once a frame of whatever else changes', () => {
  // Three changes, none about a single appliance, must make one call in the next frame and not
  // three.
  for (const action of [setActiveApplianceId('oven'), setDemo(true), setDemo(false)]) store.dispatch(action);
  expect(listeners.washer).not.toHaveBeenCalled();
  nextFrame();
  expect(listeners.washer).toHaveBeenCalledOnce();
  expect(listeners.oven).toHaveBeenCalledOnce();
  // A further change needs a new frame; this shows that the first one didn't use up the
  // subscription.
  store.dispatch(setDemo(true));
  nextFrame();
  expect(listeners.washer).toHaveBeenCalledTimes(2);
});

test('a listener that has ended hears nothing more', () => {
  const late = vi.fn<() => void>();
  const end = subscribeToAppliance(store, 'oven', late);
  store.dispatch(setDemo(true));
  // It ends while a frame is already requested, so that pending call must be dropped as well as
  // later direct ones.
  end();
  nextFrame();
  store.dispatch(updateShadows([message('oven', '200')]));
  expect(late).not.toHaveBeenCalled();
});
