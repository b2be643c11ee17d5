/*
 * Drives ovens and a microwave through a test cloud and checks what the app concludes from their
 * answers. A test dispatches store actions or sets an appliance's status with `world.control`,
 * then polls selectors until the state has caught up. `world` holds both the store and the
 * appliances, so one test can compare what the appliance last reported with what the app made of
 * it. The active appliance is set before any selector that depends on it is read.
 */
import { expect, test, vi } from 'vitest';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { getProbeInfoList } from './model/getProbeInfoList';
import { getCanAppendJollyFunction, getIsProbeLost, getJollyPackageReference } from './state/ovenFacts';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const world = withCloud();
/**
 * A function and not a value, so that each round of polling reads the current state. A snapshot
 * taken once would never change, and the waiting would run out.
 */
const state = () => world.store.getState();
const { actions, selectors } = ovenFeaturesSlice;
const until = vi.waitFor;

test('a package counts as saved only once the oven has it', async () => {
  const { macAddress } = world.applianceOf('OV');
  const bread = {
    macAddress,
    packageId: '17',
    functions: [{ id: 4821, name: 'Sourdough', steps: [{ tempSel: '230' }] }],
  };
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));

  // The first attempt is answered with status 400. The change must then end as "failed" and the
  // list must be empty, so that the refused bread is not shown as if the oven had it.
  await world.control('faults', { path: 'jolly-function', status: 400 });
  world.store.dispatch(actions.createJollyFunction(bread));
  await until(() => expect(selectors.getJollyChange(state())).toBe('failed'));
  await until(() => expect(selectors.getJollyFunction(state())?.functions).toEqual([]));

  world.store.dispatch(actions.createJollyFunction(bread));
  // Only this line waits. The next one reads the change at once, so "saved" has to be in the state
  // no later than the permission to append.
  await until(() => expect(getCanAppendJollyFunction(state())).toBe(true));
  expect(selectors.getJollyChange(state())).toBe('saved');

  world.store.dispatch(actions.deleteJollyFunction({ macAddress }));
  await until(() => expect(selectors.getJollyFunction(state())?.functions).toEqual([]));
  await until(() => expect(getJollyPackageReference(state())).toBe('0'));
});

test('a probe that is pulled out of the roast is missed only while the oven waits for the core', async () => {
  const { macAddress } = world.applianceOf('OV');
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  // Later reports name just the fields that change. The steps below count on `machMode` 2,
  // `prPhase` 2 and the goal of 70 from the first report still holding.
  const report = (status: object) => world.control(`appliances/${macAddress}/status`, status);
  const core = () => world.applianceOf('OV').lastShadow?.parameters?.tempEmployedProbe1?.parNewVal;
  await vi.waitUntil(() => liveSlice.selectors.isLive(state()));
  await report({ machMode: 2, prPhase: 2, remainingTimeMM: 60, tempSelEmployedProbe1: 70, tempEmployedProbe1: 45 });
  // "Not lost" could also be true before the report has arrived. Comparing it together with the
  // core of "45" makes sure that the answer belongs to this report; the shadow holds values as
  // text.
  await until(() => expect([core(), getIsProbeLost(state())]).toEqual(['45', false]));
  await report({ connectionStatusEmployedProbe1: 0, idAvailableProbe1: 0, tempEmployedProbe1: 0 });
  await until(() => expect(getIsProbeLost(state())).toBe(true));
  // Not every oven tells whether something is plugged in.
  await report({ connectionStatusEmployedProbe1: '', tempEmployedProbe1: 45 });
  // With an empty connection status the reading decides: 45 degrees means that a probe is there.
  await until(() => expect(getIsProbeLost(state())).toBe(false));
  await report({ connectionStatusEmployedProbe1: 0, tempEmployedProbe1: 0 });
  await until(() => expect(getIsProbeLost(state())).toBe(true));
  // The reading is still 0, but with a goal of 0 nothing waits for the core, so the probe is no
  // longer missed.
  await report({ tempSelEmployedProbe1: 0 });
  await until(() => expect(getIsProbeLost(state())).toBe(false));
  await report({ connectionStatusEmployedProbe1: 1, idAvailableProbe1: 7 });
});

test('a microwave that has left the last program’s core goal in its status misses no probe', async () => {
  const { macAddress } = world.applianceOf('MW');
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  await until(() => expect(getStartProgram(state())).toBeDefined());
  // Reports the named program with a goal of 78 and no probe, so that between two calls only the
  // program differs. The selector is read once, after the shadow shows both the code and the goal;
  // read earlier, it could still answer for the previous program.
  const isLostIn = async (name: string) => {
    const prCode = getStartProgram(state())?.[`PROGRAMS.MW.${name}`]?.parameters?.prCode?.fixedValue;
    const probe = { idAvailableProbe1: 0, tempEmployedProbe1: 0, tempSelEmployedProbe1: 78 };
    await world.control(`appliances/${macAddress}/status`, { machMode: 2, prPhase: 2, prCode, prTime: 600, ...probe });
    await until(() => {
      const shadow = world.applianceOf('MW').lastShadow?.parameters;
      expect([shadow?.prCode?.parNewVal, shadow?.tempSelEmployedProbe1?.parNewVal]).toEqual([String(prCode), '78']);
    });
    return getIsProbeLost(state());
  };
  expect([await isLostIn('FAN'), await isLostIn('MICROWAVE')]).toEqual([true, false]);

  // Another program may have the same code. What was started last tells which one runs.
  const programs = getStartProgram(state())!;
  const { prCode } = programs['PROGRAMS.MW.FAN']!.parameters!;
  // The twin comes first and has nothing but the code, so a search by code alone would find it
  // before `FAN`.
  const startProgram = { 'PROGRAMS.MW.TWIN': { parameters: { prCode } }, ...programs };
  world.store.dispatch(
    appliancesSlice.actions.storeApplianceCommands({ applianceId: macAddress, commands: { startProgram } }),
  );
  const timestamp = new Date().toISOString();
  const command = { commandName: 'startProgram', programName: 'PROGRAMS.MW.FAN', timestamp } as CommandPayload;
  world.store.dispatch(programsSlice.actions.storeApplianceLastCommandSent({ macAddress, command }));
  expect(await isLostIn('FAN')).toBe(true);
});

test('an oven ends long before its time when the core is done, and lets the probe go', async () => {
  const oven = () => world.applianceOf('OV');
  // The core is 2 degrees below its goal while 300 is left on the clock, so an early end can only
  // come from the core.
  const cooking = { machMode: 2, prPhase: 2, remainingTimeMM: 300, tempSelEmployedProbe1: 70, tempEmployedProbe1: 68 };
  await world.control(`appliances/${oven().macAddress}/status`, cooking);

  await until(() => expect(oven().lastShadow?.parameters?.machMode?.parNewVal).toBe('7'));
  // The list must have exactly one entry: the probe is still known, but free again.
  await until(() => expect(getProbeInfoList(oven().lastShadow?.parameters)).toMatchObject([{ status: 'AVAILABLE' }]));
});
