/*
 * Sends commands along their whole road, from the store to a local cloud and back to the status
 * shown for the appliance. One cloud, one store and one signed-in session serve both tests, and
 * they depend on their order: the first opens the washer that `send` uses in the second, and the
 * second signs out. Since answers and reports arrive in their own time, each step waits for the
 * state it needs.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startCloud } from '../../cloud/startCloud';
import { controlOf } from '../../cloud/test/controlOf';
import { accountStartUp } from '@/account/startUp';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { env } from '@/app/core/rootConfig';
import { frame } from '@/app/frame/register';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { liveSlice } from './live/state/liveSlice';
import { buildCommand } from './mapSendCommandPayload';
import type { CommandName } from './model/CommandPayload';
import type { Choices } from './model/commandValues';
import { appliances } from './register';
import {
  activeApplianceStatus,
  getActiveApplianceCommandProblem,
  getActiveApplianceCommands,
  getCurrentApplianceTypeOptions,
} from './state/activeAppliance';
import { appliancesSlice } from './state/appliancesSlice';
import { demoSlice } from './state/demoSlice';

const { actions, selectors } = appliancesSlice;
let cloud: Awaited<ReturnType<typeof startCloud>>;
let store: KuvStore;

beforeAll(async () => {
  cloud = await startCloud();
  await controlOf(cloud)('speed', { factor: 60, answerMs: 20 });
  // Must happen before the person signs in, so that the requests go to the local cloud. For the
  // live connection `http` becomes `ws`, and `https` would become `wss`.
  Object.assign(env, {
    API_URL: `${cloud.url}/api/`,
    API_URL_CACHED: `${cloud.url}/api/`,
    MQTT_URL: `${cloud.url.replace('http', 'ws')}/mqtt`,
  });
  store = createKuvStore();
  store.register([accountStartUp, { name: 'demo', slices: [demoSlice] }, frame, appliances]);
  await store.dispatch(signIn(cloud.email, cloud.password));
});

afterAll(async () => {
  // Leaves the session while the cloud can still answer, and closes the cloud only afterwards.
  await store.dispatch(leaveSession());
  await cloud.close();
});

const PROGRAM = 'PROGRAMS.WM_WD.RESISTANT_COTTON';

/**
 * Builds and dispatches a command for the open appliance. It throws if none is open, so
 * `setActiveApplianceId` has to come first.
 */
function send(commandName: CommandName, choices?: Choices) {
  const appliance = selectors.getActiveAppliance(store.getState())!;
  const commands = getActiveApplianceCommands(store.getState());
  // Only starts have a definition per program. The cast just satisfies the type: the lookup uses
  // the name that was passed.
  const definition =
    commandName === 'startProgram' ? commands?.startProgram?.[PROGRAM] : commands?.[commandName as 'stopProgram'];
  const sendCommandPayload = buildCommand({
    appliance,
    commandName,
    definition,
    choices,
    options: getCurrentApplianceTypeOptions(store.getState()),
    programName: commandName === 'startProgram' ? PROGRAM : undefined,
  });
  store.dispatch(
    actions.sendApplianceCommand({ commandName, sendCommandPayload, applianceMacAddress: appliance.macAddress }),
  );
}

/**
 * Retries until the status appears, and fails if it doesn't within the time that `waitFor` allows.
 */
const statusBecomes = (status: string) =>
  vi.waitFor(() => expect(activeApplianceStatus(store.getState())).toBe(status));

test('a program is started, paused and stopped in the appliance, and a refused command shows an error', async () => {
  // The appliances may arrive after signing in has ended, so the washer is awaited too.
  const washer = await vi.waitFor(() => {
    const found = Object.values(selectors.getAppliances(store.getState())).find(
      ({ applianceTypeName }) => applianceTypeName === 'WD',
    );
    expect(found).toBeDefined();
    return found!;
  });
  store.dispatch(actions.setActiveApplianceId(washer.macAddress));
  // A start needs its program's definition, and the status can only follow the appliance once the
  // live connection stands. Both come in after the appliance is opened.
  await vi.waitFor(() => expect(getActiveApplianceCommands(store.getState())?.startProgram?.[PROGRAM]).toBeDefined());
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(store.getState())).toBe(true));
  await statusBecomes('READY');

  send('startProgram', { temp: 40 });
  await statusBecomes('WEIGHTING');
  // The status can change before the command has ended. Waiting for the loader makes sure that the
  // start is done before the pause goes out.
  await vi.waitFor(() => expect(loadersSlice.selectors.getLoader(store.getState(), 'sendCommand')).toBe(false));
  send('pauseProgram');
  await statusBecomes('PAUSE');

  // The machine is paused already, so this second pause is the one that gets refused.
  send('pauseProgram');
  await vi.waitFor(() => expect(getActiveApplianceCommandProblem(store.getState())).toBe('WRONG_STATE'));
  // The refusal must not alter the shown status.
  await statusBecomes('PAUSE');

  send('stopProgram');
  await statusBecomes('READY');
  // The stop that worked must also have cleared the problem left by the refused pause.
  expect(getActiveApplianceCommandProblem(store.getState())).toBeUndefined();
});

test('a stop that waits for its turn while the person signs out still reaches the cloud', async () => {
  const control = controlOf(cloud);
  const stops = async () =>
    (await control<{ command: { commandName: CommandName } }[]>('commands')).filter(
      ({ command }) => command.commandName === 'stopProgram',
    ).length;
  // The cloud has already seen the stop of the first test, so only the difference counts.
  const before = await stops();
  // Holds each send up for a second, so the setting is still on its way when the stop is
  // dispatched and the stop has to queue behind it.
  await control('faults', { path: 'commands/send', delayMs: 1000 });
  send('setParameters');
  send('stopProgram');
  // Signs out while the stop is still waiting, which is the moment the test is about.
  await store.dispatch(leaveSession());
  // Exactly one more: the stop must be neither lost with the session nor posted twice.
  await vi.waitFor(async () => expect(await stops()).toBe(before + 1));
});
