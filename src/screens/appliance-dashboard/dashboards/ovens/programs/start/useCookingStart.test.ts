/*
 * Tests the start of cooking against a store with the app's subsystems: what a quick start sends,
 * which states block a start or a change, and that a change stays bound to the program it was
 * meant for. withOven sets up one connected, ready appliance of a model; the tests then alter the
 * store and look at the obstacle, the draft or the commands being sent.
 */
import { expect, test, vi } from 'vitest';
import { HOUR_MS } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { microwaves, ovens } from '@/appliances/catalogue/families/ovens';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { requestOf } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { otaSlice } from '@/screens/enrollment/state/otaSlice';
import { useCookingDraft } from '../detail/useCookingDraft';
import { getChangeObstacle, getCookingObstacle } from '../state/cookingObstacles';
import { quickStartRequest } from './cookingRequests';
import { useCookingStart } from './useCookingStart';

const { actions, selectors } = appliancesSlice;

function withOven(model = ovens.qem) {
  const store = createKuvStore();
  // Without the epics the store changes only by what the tests and the hooks dispatch.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(model);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  // READY is the state in which a start is expected to meet no obstacle. Tests of a running oven
  // overwrite it.
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
  return { store, macAddress };
}

test('an oven that preheats by the clock is sent that time too', async () => {
  vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const { store, macAddress } = withOven();

  const { start } = valueOnce(store, () => useCookingStart());
  // The request is undefined without an active appliance or a program of this name, so the setup
  // above has to come first.
  start(quickStartRequest(store.getState(), 'PROGRAMS.OV.CONVENTIONAL')!);
  const sent = () => selectors.getCommandUnderWayOf(store.getState(), macAddress)?.parameters;
  // The command appears asynchronously. Its '53' is the duration in the program's definition,
  // which quickStartRequest lays over the payload.
  await vi.waitFor(() => expect(sent()).toHaveProperty('prTime', '53'));
});

test('an oven isn’t started while it installs an update', () => {
  const { store, macAddress } = withOven();
  const obstacle = () => getCookingObstacle(store.getState());
  // This shows that nothing else blocks the oven, so the obstacle found below must come from the
  // update.
  expect(obstacle()).toBeUndefined();
  const state = 'IN_PROGRESS';
  const campaign = { jobId: 'a', macAddress, state, otaUpdate: state, runningSince: Date.now() } as const;
  store.dispatch(otaSlice.actions.setActiveOtaCampaign(campaign));
  expect(obstacle()).toBeDefined();
});

test('a change is only for the program that ran when its page was opened', async () => {
  const { store, macAddress } = withOven();
  // Reports the program that the oven runs and, if given, when its activity started.
  const run = (prCode: string, activityStarted?: string) => {
    const lastShadow = { parameters: { prCode: { parNewVal: prCode, lastUpdate: '' } } };
    store.dispatch(actions.updateAppliance({ macAddress, lastShadow, lastActivity: { activityStarted } }));
  };
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'COOKING' }));
  run('4');
  // The hook is drawn while program 4 runs, which ties the later changes to that program.
  const { start } = valueOnce(store, () => useCookingStart({ getObstacle: getChangeObstacle }));
  const sent = () =>
    selectors.getCommandsBeingSentTo(store.getState(), macAddress)?.map(({ parameters }) => parameters);
  const change = (tempSel: string) =>
    start(requestOf(mapSendCommandPayload(macAddress, 'setParameters', {}, {}, { tempSel }, 'OV')));

  // Program 1 has taken over, so the change to 240 must be dropped. The list expected below
  // therefore holds 200 alone.
  run('1');
  change('240');
  // The record of the same program may come late.
  run('4', new Date().toISOString());
  change('200');
  await vi.waitFor(() => expect(sent()).toEqual([{ tempSel: '200' }]));

  // After a night the list tells a moment later what runs by now.
  store.dispatch(liveSlice.actions.setStale(Date.now() - 8 * HOUR_MS));
  change('210');
  // Nothing can be waited for when a command must not appear, so a short real delay gives a
  // wrongly sent one the time to show up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  store.dispatch(liveSlice.actions.setKnownAt(Date.now()));
  run('1');
  await new Promise((resolve) => setTimeout(resolve, 20));
  // The one command is the earlier change to 200. The change to 210 was made on data 8 hours old,
  // and the fresh data shows program 1 instead of 4.
  expect(sent()).toHaveLength(1);
});

// Undefined stands for no obstacle, so of these states only COOKING accepts a change.
test.each([
  ['COOKING', undefined],
  // Its stop hangs, and it heats on. The texts aren't loaded here.
  ['ENDING_PROGRAM', 'Busy'],
  ['STARTING_PROGRAM', 'Starting'],
  ['READY', 'Not running'],
] as const)('while an oven is %s, a change is refused as: %s', (status, reason) => {
  const { store, macAddress } = withOven();
  store.dispatch(actions.storeApplianceStatus({ macAddress, status }));
  expect(getChangeObstacle(store.getState())).toBe(reason);
});

test('a microwave is started over with the power that somebody has set meanwhile, as far as its program allows it', () => {
  const { store, macAddress } = withOven(microwaves.combi);
  const parameters = { powerSel: '800', prTime: '60' };
  const data = { powerSel: { parNewVal: '100', lastUpdate: new Date().toISOString() } };
  store.dispatch(actions.updateShadow({ macAddress, data }));
  // The hook may render more than once, so its drafts are collected and the last one counts.
  const drafts: unknown[] = [];
  valueOnce(store, () => {
    const selected = { command: { programName: 'PROGRAMS.MW.MICROWAVE', parameters } };
    drafts.push(useCookingDraft(selected, { isRunning: true }).draft.command.parameters);
  });
  // The reported power of 100 replaces the 800 of the earlier command and is fitted to the
  // program, which gives 90. The duration of 60 stays as it was.
  expect(drafts.at(-1)).toMatchObject({ powerSel: '90', prTime: '60' });
});
