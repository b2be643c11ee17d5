/*
 * Checks the energy slice and its epics end to end: actions go to the store of a simulated cloud's
 * world, and the tests wait until the answers show in the selectors. Through `control` a test
 * steers the other side: it adds faults and delays, sets how an appliance answers and moves the
 * clock. Most outcomes are polled because answers come asynchronously; those that aren't polled
 * must hold at once.
 */
import { expect, test, vi } from 'vitest';
import { timeOfDay } from '@/app/core/dates';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { sendChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { withWindow } from '@/scheduling/smart-energy/model/planForm';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { configSlice } from '@/services/configuration/state/configSlice';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { energySlice } from './state/energySlice';

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = energySlice;

const { control } = world;
const open = (macAddress: string) => world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));

async function macsOf(type: string) {
  await vi.waitFor(() => expect(appliancesSlice.selectors.isListLoaded(state())).toBe(true));
  return Object.values(appliancesSlice.selectors.getAppliances(state()))
    .filter(({ applianceTypeName }) => applianceTypeName === type)
    .map(({ macAddress }) => macAddress);
}

test('a scenario is switched off without losing its hours, and never shows under another appliance', async () => {
  // Two air conditioners are needed: the second is opened later to see that the first one's
  // scenario doesn't follow.
  const [[first = '', second = ''], [inverterMacAddress = '']] = [await macsOf('AC'), await macsOf('IN')];
  const address = { inverterMacAddress, applianceMacAddress: first };
  const settings = { timeStart: '11:00', timeEnd: '15:00' };
  open(first);
  // No scenario exists yet, so `isActive` goes from undefined to true, which `scenarioAgain` shows
  // as "Standby" even before the rule is read.
  world.store.dispatch(actions.createScenario({ ...address, body: { applianceType: 'AC', isActive: true, settings } }));
  await vi.waitFor(() => expect(selectors.getCurrentScenario(state())?.runningScenario).toBe('Standby'));
  // The body holds nothing but `isActive`. The hours survive because the epic merges the body into
  // the scenario that is shown.
  world.store.dispatch(actions.updateScenario({ ...address, body: { isActive: false } }));
  await vi.waitFor(() =>
    expect(selectors.getCurrentScenario(state())).toMatchObject({ runningScenario: 'Off', settings }),
  );
  // It's shown as saved before it's read again.
  const on = actions.updateScenario({ ...address, body: { isActive: true } });
  // Once `sendChange` resolves to true, the merged scenario is already in the state, so the next
  // expectation isn't polled.
  expect(await world.store.dispatch(sendChange(on))).toBe(true);
  expect(selectors.getCurrentScenario(state())).toMatchObject({ isActive: true, runningScenario: 'Standby', settings });

  // With the answer cut, `sendChange` gives null instead of true. The scenario still ends up
  // switched off, because the rule is read again and the cloud did take the change.
  await control('faults', { path: inverterMacAddress, isChange: true, answer: 'cut' });
  const off = actions.updateScenario({ ...address, body: { isActive: false } });
  expect(await world.store.dispatch(sendChange(off))).toBeNull();
  await vi.waitFor(() => expect(selectors.getCurrentScenario(state())).toMatchObject({ isActive: false }), {
    timeout: 5000,
  });

  // This read is still under way when the second appliance is opened. Its late answer must not be
  // stored under that one.
  world.store.dispatch(actions.retrieveScenario(address));
  open(second);
  expect(selectors.getCurrentScenario(state())).toBeNull();
  // Asked for twice, yet the expectation below allows just one entry for the first appliance,
  // since `toMatchObject` also compares the length of an array.
  world.store.dispatch(actions.retrieveRulesEnginePresets(address));
  world.store.dispatch(actions.retrieveRulesEnginePresets(address));
  // A fixed wait, because polling for something that must not happen would pass at once.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(selectors.getCurrentScenario(state())).toBeNull();
  await vi.waitFor(() => expect(selectors.getRuleEngines(state())).toMatchObject([{ macAddress: first }]));
});

test('a late answer about a provider says nothing about the one chosen since', async () => {
  const { storeSelectedEnergyProvider, retrieveLinkedEnergyProviderUserContracts } = configSlice.actions;
  // The actions that follow belong to `configSlice`, so the energy logic is loaded explicitly;
  // otherwise `linkProviderEpic` might not be listening yet.
  await world.store.loadLogic('energy');
  // The delay of 200 ms makes the answer for the first provider arrive after the second is chosen.
  // The wait of 600 ms below leaves room for it.
  await control('faults', { path: 'contracts', delayMs: 200 });
  world.store.dispatch(storeSelectedEnergyProvider('EDISON'));
  world.store.dispatch(retrieveLinkedEnergyProviderUserContracts({ providerName: 'EDISON' }));
  world.store.dispatch(storeSelectedEnergyProvider('OCTOPUS'));
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(configSlice.selectors.getLinkingStatus(state())).toBeUndefined();

  // The link itself is still made and counted, but it must not set a status while another provider
  // is selected.
  world.store.dispatch(configSlice.actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  await vi.waitFor(() => expect(configSlice.selectors.getSmartSolar(state())?.count).toBe(1));
  expect(configSlice.selectors.getLinkingStatus(state())).toBeUndefined();
});

test('when the appliance refuses a single plan, an error is shown, and it isn’t shown as waiting', async () => {
  const [macAddress = ''] = await macsOf('WD');
  const status = () => appliancesSlice.selectors.getStatusOf(state(), macAddress);
  // The plan below names this provider, so the test waits until its link is counted.
  world.store.dispatch(configSlice.actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  await vi.waitFor(() => expect(configSlice.selectors.getSmartSolar(state())?.count).toBe(1));
  // Not in the next minute, which may come before the appliance is set to refuse.
  const window = { start: timeOfDay(Date.now() + 5 * 60_000), end: timeOfDay(Date.now() + 15 * 60_000) };
  const form = { programName: 'PROGRAMS.WM_WD.MIXED', ...withWindow(window) };
  const options = smartGridOptionsOf({ macAddress, applianceTypeName: 'WD' }, undefined, form, 'EDISON', true);
  world.store.dispatch(configSlice.actions.sendSmartGridOptions(options));
  await vi.waitFor(() => expect(status()).toBe('SCHEDULED'));
  // The notice comes over the broker.
  await vi.waitUntil(() => liveSlice.selectors.isLive(state()));

  // The refusal must be set before the clock moves. The window opens five minutes from now, so
  // going on by 15 minutes makes the plan fall due while the appliance refuses.
  await control(`appliances/${macAddress}/answers`, { answers: 'refuses' });
  await control('clock', { minutes: 15 });
  await control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  // The status has to go back from "SCHEDULED" to "READY"; a missed plan that stayed scheduled
  // would look as if it were still waiting.
  await vi.waitFor(() => expect(status()).toBe('READY'));
  const notice = { type: 'ENERGY_PLAN_MISSED', macAddress };
  await vi.waitFor(() => expect(notificationsSlice.selectors.getActiveNotification(state())).toMatchObject(notice));
});

test('a scenario that has started is done, and one that its appliance has missed stays pending', async () => {
  const [[washer = ''], [dishwasher = ''], [inverterMacAddress = '']] = [
    await macsOf('WD'),
    await macsOf('DW'),
    await macsOf('IN'),
  ];
  // Tomorrow's date in UTC, so that the hours from 10 to 12 lie ahead at whatever time the test
  // runs. The clock is later set in UTC too.
  const date = new Date(Date.now() + 86_400_000).toISOString().slice(0, 10);
  const pending = () => selectors.getInverterPresets(state()).map(({ isActive }) => isActive);
  for (const [macAddress, programName] of [
    [washer, 'PROGRAMS.WM_WD.MIXED'],
    [dishwasher, 'PROGRAMS.DW.ECO'],
  ] as const) {
    const body = {
      command: { macAddress, programName },
      timeSlot: { date, start: '10:00', end: '12:00' },
      isActive: true,
    };
    // Waiting for one more entry before the next turn keeps the washer ahead of the dishwasher,
    // and the expected `[false, true]` relies on that order.
    const count = pending().length;
    world.store.dispatch(
      actions.upsertInverterAppliancePresets({ inverterMacAddress, applianceMacAddress: macAddress, body }),
    );
    await vi.waitFor(() => expect(pending()).toHaveLength(count + 1));
  }
  await control('speed', { answerMs: 10 });
  // Five minutes after the start the washer has begun, so its scenario is no longer active, while
  // the refusing dishwasher's still is.
  await control(`appliances/${dishwasher}/answers`, { answers: 'refuses' });
  await control('clock', { to: `${date}T10:05Z` });
  // The washer’s new status says that there is news.
  await vi.waitFor(() => expect(pending()).toEqual([false, true]));

  // A failed read marks the reading as failed but leaves the presets that were read before.
  await control('faults', { path: 'presets', status: 500 });
  world.store.dispatch(actions.retrieveInverterPresets({ inverterMacAddress }));
  await vi.waitFor(() => expect(selectors.getPresetsReading(state())).toBe('failed'));
  expect(pending()).toEqual([false, true]);
});
