/*
 * Exercises the refrigerator zone commands against a simulated cloud and checks both ends: the
 * values and wishes that the store shows, and the commands that the appliance has accepted. A test
 * first calls `open`, because `status`, `accepted` and `choose` all work on the active appliance.
 * It then dispatches a command, looks at the store at once for what is expected of the appliance,
 * and polls with `eventually` for what needs the cloud's answer. The tests share `world`, its
 * store and its cloud.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { activeModeOf, modeChoicesOf } from '../model/zoneModes';
import { activateProfile } from '../profiles/activateProfile';
import { profilesOf } from '../profiles/model/brandProfiles';
import { sendTarNixChoice } from './sendTarNixChoice';
import { sendTemperature } from './sendTemperature';
import { sendZoneMode } from './sendZoneMode';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';
import { getZoneWishes } from './state/zoneWishes';

const world = withCloud();
const { actions } = appliancesSlice;
const status = () => getRefrigeratorStatus(world.store.getState());
const wishes = () => getZoneWishes(world.store.getState());
const eventually = vi.waitFor;

const { control } = world;

/**
 * The order matters: the appliance must be in the store before it is made active, and its commands
 * are requested after that. The last wait holds a test back until the status has a `setParameters`
 * command to send with. `values` are the parameters that the appliance starts with.
 */
async function open(model: string, values?: object) {
  const { macAddress } = await control('appliances', { email: world.cloud.email, model, status: values });
  world.store.dispatch(actions.retrieveAppliances());
  await eventually(() =>
    expect(appliancesSlice.selectors.getAppliance(world.store.getState(), macAddress)).toBeDefined(),
  );
  world.store.dispatch(actions.setActiveApplianceId(macAddress));
  world.store.dispatch(actions.retrieveApplianceCommands(macAddress));
  await eventually(() => expect(status().setParametersCommand).toBeDefined());
}

/** The commands that the active appliance has accepted. */
async function accepted() {
  // `answer` is optional, so the filter drops a command that has no answer yet as well as a
  // refused one, and also those of other appliances.
  const received: { macAddress: string; answer?: string; command: CommandPayload }[] = await control('commands');
  return received
    .filter(({ macAddress, answer }) => macAddress === status().macAddress && answer === 'ACCEPTED')
    .map(({ command }) => [command.commandName, command.parameters]);
}
const expectAccepted = (...commands: unknown[]) =>
  eventually(async () => {
    // The length check catches a surplus command, which `arrayContaining` alone would let pass.
    // The order of the commands isn't compared.
    const all = await accepted();
    expect(all).toHaveLength(commands.length);
    expect(all).toEqual(expect.arrayContaining(commands));
  });

/**
 * The mode must be among the choices that the zone has in the current status. Otherwise `find`
 * gives undefined, which the `!` hides from the type checker.
 */
const choose = (zone: RefrigeratorZone, mode: string) =>
  world.store.dispatch(
    sendZoneMode(
      zone,
      modeChoicesOf(status(), zone).find(({ commandType }) => commandType === mode)!,
    ),
  );

test('a temperature of 1 degree is sent as it is, and ends the mode that would override it', async () => {
  await open('REF-upright595', { quickModeZ2: '1' });
  world.store.dispatch(sendTemperature('freezer', 'tempSelZ3', 1));
  // Checked without waiting: the store shows the wished value, as a string, before the cloud has
  // answered.
  expect(status().values.tempSelZ3).toBe('1');
  // Both parameters travel in one command, so the quick mode ends together with the change of
  // temperature.
  await expectAccepted(['setParameters', { tempSelZ3: '1', quickModeZ2: '0' }]);
});

test('a pantrovo hears the mode of its fourth room with the temperature, and its TarNix keeps the minus', async () => {
  await open('REF-camera');
  // The number -3 must arrive as '-3', and `modeZ4: '3'` is added to the same command. The TarNix
  // choice for the other room goes out as a `startProgram` instead.
  world.store.dispatch(sendTemperature('vtRoom2', 'tempSelZ4', -3));
  world.store.dispatch(sendTarNixChoice('vtRoom1', { celsius: '-1' }));
  expect(activeModeOf(status(), 'vtRoom2').commandType).toBe('SEA_FOOD');
  await expectAccepted(['setParameters', { tempSelZ4: '-3', modeZ4: '3' }], ['startProgram', { tempSelZ3: '-1' }]);
});

test('a mode of two zones ends what runs in both', async () => {
  await open('REF-plain', { quickModeZ1: '1', quickModeZ2: '1' });
  choose('freezer', 'AUTO_SET');
  // The mode was chosen for the freezer, yet the fridge must show it too.
  expect(activeModeOf(status(), 'fridge').commandType).toBe('AUTO_SET');
  await expectAccepted(
    ['stopProgram', { quickModeZ1: '0', quickModeZ2: '0' }],
    ['startProgram', { intelligenceMode: '1' }],
  );
});

// Each row holds the model, the modes that run at first, and what must be left of them. On
// REF-monodoor, for example, `fridgeModeUZ` goes from '1' to '0' while `softFreezeMode` stays '1'.
test.each([
  ['REF-monodoor', { softFreezeMode: '1', fridgeModeUZ: '1' }, { softFreezeMode: '1', fridgeModeUZ: '0' }],
  ['REF-threeDoors', { zeroDegreeMode: '1', holidayMode: '1' }, { zeroDegreeMode: '1', holidayMode: '0' }],
])('a temperature profile ends the modes of the compartments that it sets, and no other: %s', async (...of) => {
  const [model, modes, kept] = of;
  await open(model, modes);
  const party = profilesOf('tresk').find(({ id }) => id === 'party_lover')!;
  world.store.dispatch(activateProfile(party, 'QuickSetModal', vi.fn()));
  expect(status().values).toMatchObject(kept);
});

test('a TarNix in the second room never sets the first', async () => {
  await open('REF-brik90Kivra10Iw');
  // `false` tells that the choice wasn't sent. The single accepted command at the end confirms it,
  // as a command for TEA would make two.
  expect(world.store.dispatch(sendTarNixChoice('vtRoom2', { mode: 'TEA' }))).toBe(false);
  world.store.dispatch(sendTarNixChoice('vtRoom2', { mode: 'CHEESE' }));
  await expectAccepted(['setParameters', { tempSelZ4: '3' }]);
});

test('a TarNix choice counts once the appliance has it, and a refused one never', async () => {
  await open('REF-brik90Kivra10Iw');
  // Switches how the simulated appliance answers from now on, so it has to be awaited before the
  // next command is dispatched.
  const answers = (how: string) => control(`appliances/${status().macAddress}/answers`, { answers: how });
  const [refused, taken] = [vi.fn<() => void>(), vi.fn<() => void>()];
  await answers('refuses');
  world.store.dispatch(sendTarNixChoice('vtRoom2', { mode: 'QUICK_COOL' }, refused));
  // The refusal must have come in before the answers are switched to 'obeys', or the first choice
  // could still be accepted.
  await eventually(() => expect(wishes()).toMatchObject([{ state: 'failed' }]));

  await answers('obeys');
  world.store.dispatch(sendTarNixChoice('vtRoom2', { mode: 'CHEESE' }, taken));
  // The dispatch alone must not call back. Only the appliance's answer does, which the next line
  // waits for.
  expect(taken).not.toHaveBeenCalled();
  await eventually(() => expect(taken).toHaveBeenCalledOnce());
  expect(refused).not.toHaveBeenCalled();
});

test('a refused temperature goes back to what the appliance reports', async () => {
  await open('REF-plain');
  await control(`appliances/${status().macAddress}/answers`, { answers: 'refuses' });
  world.store.dispatch(sendTemperature('fridge', 'tempSelZ1', 7));
  await eventually(() => expect(wishes()).toMatchObject([{ zone: 'fridge', state: 'failed' }]));
  // While the wish is pending the store would show 7. Once it has failed, the reported 4 counts
  // again.
  expect(status().values.tempSelZ1).toBe('4');
});
