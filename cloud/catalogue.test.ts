/*
 * Tests the whole cloud over HTTP, from ready homes and model attributes to the commands that
 * appliances obey. One server is shared by the tests, so those that change something make an
 * account of their own through `homeWith`. They set things up through the `control` paths, act as
 * a signed-in client through the `api` paths, and read the resulting status through `control`
 * again.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { catalogue } from './appliances/catalogue';
import { flaws } from './loadFolder';
import { startCloud } from './startCloud';

let cloud: Awaited<ReturnType<typeof startCloud>>;

// The server must run before the first `ask`, which needs its address. The high speed lets gradual
// changes finish while a test waits, and answers come without delay.
beforeAll(async () => {
  cloud = await startCloud();
  await ask('control/speed', { factor: 6000, answerMs: 0 });
});
afterAll(() => cloud.close());

/**
 * With a body it sends a POST, without one a GET. It doesn't look at the HTTP status, so a refusal
 * comes back as ordinary JSON that a test can inspect.
 */
async function ask(path: string, body?: object, headers?: Record<string, string>) {
  const sent = body && { method: 'POST', body: JSON.stringify(body) };
  return (await fetch(`${cloud.url}/${path}`, { headers, ...sent })).json();
}

/** A new account with one appliance. */
async function homeWith(model: string, more?: object) {
  // The order matters: the appliance and the session both need the email of the new account.
  const { email } = await ask('control/accounts', { like: 'empty@kuv.example' });
  const { macAddress } = await ask('control/appliances', { email, model, ...more });
  const { headers } = await ask('control/sessions', { email });
  const api = (path: string, body?: object) => ask(`api/${path}`, body, headers);
  return {
    email,
    macAddress,
    api,
    // Commands carry the session headers and the address of this home's appliance, while `status`
    // reads the simulated appliance without a session.
    send: async (command: object) => (await api('commands/send', { macAddress, ...command })).payload,
    status: async () => (await ask(`control/appliances/${macAddress}`)).status,
  };
}

const appliancesOf = (email: string): Promise<{ type: string; model: string; macAddress: string }[]> =>
  ask(`control/appliances?email=${email}`);

// The home and dashboard requests come first, so that `flaws` is checked after those paths have
// been used. Asking for a single module must also bring back that one alone.
test('every feature, behaviour and family loads, and no name is given twice', async () => {
  const { api, macAddress } = await homeWith('WM');
  await api('unified/home', {});
  const { modules } = await api('unified/dashboard', { macAddress, modules: ['favourite'] });
  expect(Object.keys(modules)).toEqual(['favourite']);
  expect(flaws).toEqual([]);
});

test('one ready home has every type, another every model, and a copy has appliances of its own', async () => {
  const home = await appliancesOf(cloud.email);
  expect(home.map(({ type }) => type)).toEqual(expect.arrayContaining(Object.values(ApplianceType)));
  expect(await appliancesOf('variants@kuv.example')).toHaveLength(catalogue.length);

  // An account made without an email to imitate is expected to get the same models in the same
  // order as the ready home.
  const copy = await appliancesOf((await ask('control/accounts', {})).email);
  expect(copy.map(({ model }) => model)).toEqual(home.map(({ model }) => model));
  // The set drops duplicates, so its size is twice that of one home only if no address occurs
  // twice, within a home or between the two.
  expect(new Set([...home, ...copy].map(({ macAddress }) => macAddress)).size).toBe(2 * home.length);
  // An email that is already taken gives an error.
  expect(await ask('control/accounts', { email: cloud.email })).toHaveProperty('error');
});

test('an appliance brings the attributes and section flags of its model, under its own', async () => {
  // The model's own attributes are kept, and the one given here must appear once, with the given
  // value.
  const { email, api, macAddress } = await homeWith('WD-newPages', { attributes: { drawerType: '3tanks' } });
  const { payload } = await api(`commands/retrieve-appliance-model-dictionary?macAddress=${macAddress}`);
  expect(payload.applianceModel.attributes).toEqual([
    { parName: 'platform', parValue: 'VQP' },
    { parName: 'drawerType', parValue: '3tanks' },
  ]);
  expect((await api('commands/appliance')).payload.appliances).toMatchObject([
    { attributes: { drawerType: '3tanks' } },
  ]);

  // Switching one flag off must leave the other flag of that type and those of other types as they
  // were.
  await ask('control/sections/WD', { email, ENABLE_NEW_PROGRAM_LIST: false });
  const { modules } = await api('unified/home', {});
  expect(modules.applianceConfiguration.payload).toMatchObject({
    WD: { sections: { ENABLE_NEW_PROGRAM_DETAIL: true, ENABLE_NEW_PROGRAM_LIST: false } },
    REF: { sections: { ENERGY_AND_SUSTAINABILITY: true } },
  });
});

/**
 * These two helpers build the commands for the table below. `start` adds the common prefix to the
 * program name.
 */
const set = (parameters: object) => ({ commandName: 'setParameters', parameters });
const start = (name: string, parameters: object) => ({
  commandName: 'startProgram',
  programName: `PROGRAMS.${name}`,
  parameters,
});

// Each row holds a model, the commands to send in order, and the part of the status that must
// follow. Some expected values differ from what was sent, such as a reset flag that brings a level
// to 0 or a step that lowers the volume to 26.
test.each<[string, object[], object]>([
  ['WM', [set({ silentMode: '1', lang: '3' })], { silentMode: '1', lang: '3' }],
  ['AS', [set({ dustLevelTotalReset: '1' })], { dustLevelTotal: '0' }],
  ['AW', [set({ ecoMode: '1', startTimeEcoMode: '21:30', tempSelDhw: '50' })], { ecoMode: '1', tempDhw: '50' }],
  ['AC', [set({ machMode: '4', humiditySel: '55', tempSel: '22' })], { machMode: '4', tempIndoor: '22' }],
  ['TV', [set({ volumeStep: '-1' }), set({ onOffToggle: '1' })], { volume: '26', onOffStatus: '0' }],
  ['RVC', [start('RVC.SPOT', { onOffStatus: '1' }), set({ returnToBase: '1' })], { machMode: '5', returnToBase: '0' }],
  [
    'OV',
    [start('OV.PROVING', { onOffStatus: '1' }), set({ tempSel: '40', prTime: '15' })],
    { tempSel: '40', machMode: '1' },
  ],
  ['WC', [start('WC.RED', { prCodeZ2: '1', tempSelZ2: '16' })], { prCode: '2', tempSel: '12.2', tempZ2: '16' }],
  ['IH-zoneMap', [start('IH.IOT_STANDARD_MANUAL', { zoneMap: '04', prPhase1_Time: '0' })], { powerZ3: '6' }],
  [
    'FRE-upright',
    [
      start('FRE.SUPER_FREEZE', { quickModeZ2: '1' }),
      { commandName: 'stopProgram', parameters: { quickModeZ2: '0' } },
      set({ operationModeRefrigerating: '1' }),
    ],
    { quickModeZ2: '0', operationModeFreezing: '0', tempZ3: '4' },
  ],
])('%s obeys its commands', async (model, commands, expected) => {
  const { send, status } = await homeWith(model);
  // Each command must be accepted before the next is sent, since later ones can build on a started
  // program.
  for (const command of commands) expect(await send(command)).toEqual({ resultCode: '0' });
  // Temperatures such as `tempIndoor` reach their target gradually, so the status is read again
  // until it fits or the wait times out.
  await vi.waitFor(async () => expect(await status()).toMatchObject(expected));
});

// The prefixes `WM` and `TD` keep the parameters of the two units apart in one status. With a
// delay the washer waits in mode 5 while the dryer already runs in mode 2.
test('the units of a laundry centre run side by side', async () => {
  const { send, status } = await homeWith('LC');
  await send(start('WM_WD.ECO_40_60_NEW_ENERGY_LABEL', { WMdelayTime: '1440' }));
  await send(start('TD.ECO_COTTON', { TDdelayTime: '0' }));
  expect(await status()).toMatchObject({ WMmachMode: '5', TDmachMode: '2' });
  await send({ commandName: 'pauseProgram' });
  // The prefix directs the stop to the washer alone, so the dryer must still be paused in mode 3
  // afterwards.
  await send({ commandName: 'stopProgram', parameters: { WMonOffStatus: '0' } });
  expect(await status()).toMatchObject({ WMmachMode: '1', TDmachMode: '3' });
});
