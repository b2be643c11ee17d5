/*
 * Checks the commands for groups and single units against a store that is connected to a test
 * cloud. The first test loads the group and makes it the active appliance, and the later ones read
 * its members, so the order of the tests matters. Most dispatch a command and look at what is
 * under way, without waiting for the unit's answer.
 */
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { oddly } from '@/appliances/catalogue/oddly';
import type { Programs } from '@/appliances/catalogue/programTable';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { programPages } from '@/programs/model/programPages';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { startAirConditioner, stopAirConditioner, toggleAirConditioner } from './airConditionerPower';
import { groupPowerPayload } from './groups/groupPower';
import { startGroupProgram } from './groups/startGroupProgram';
import { getGroupProgram } from './groups/state/groupFacts';
import { sendClimateCommand } from './sendClimateCommand';
import { getAirConditionerPower } from './state/unitFacts';

const { actions, selectors } = appliancesSlice;
const world = withCloud();
/**
 * A function, because each dispatch can replace the state: a value kept from earlier would be out
 * of date.
 */
const state = () => world.store.getState();

test('a group starts all its members, even while the programs of one are still loading', async () => {
  world.store.dispatch(actions.retrieveAppliancesGroup());
  await vi.waitFor(() => expect(selectors.getAppliancesGroup(state())).toHaveLength(1));
  const { id, appliances: members } = selectors.getAppliancesGroup(state())[0]!;
  // Loads the programs of the first member only, which creates the situation that the test is
  // about.
  world.store.dispatch(actions.retrieveApplianceCommands(members[0]!));
  await vi.waitFor(() => expect(selectors.getCommandsOf(state(), members[0]!)).toBeDefined());

  // `startGroupProgram` is given no group, so the active appliance has to be set before it.
  world.store.dispatch(actions.setActiveApplianceId(id));
  world.store.dispatch(startGroupProgram('PROGRAMS.AC.IOT_COOL', { tempSel: '20' }));
  // The second member's programs are still missing after the start, so its command below can't
  // have depended on them.
  expect(members.map((unit) => !!selectors.getCommandsOf(state(), unit))).toEqual([true, false]);
  expect(members.map((unit) => !!selectors.getCommandUnderWayOf(state(), unit))).toEqual([true, true]);
  await vi.waitFor(() => expect(selectors.isAnyCommandUnderWay(state())).toBe(false));
  const temperatures = members.map((unit) => selectors.getAppliance(state(), unit)?.lastShadow?.parameters?.tempSel);
  expect(temperatures.map((value) => value?.parNewVal)).toEqual(['20', '20']);
});

test('a group’s settings that are opened again begin with what is on its way to the units', async () => {
  const { id, appliances: members } = selectors.getAppliancesGroup(state())[0]!;
  const appliancesStatus = members.map((PK) => ({ PK, status: 'PENDING' }));
  // Records the group's last commands as pending for each member before the new program is sent.
  world.store.dispatch(actions.storeLastCommandsGroupAppliancesStatus({ applianceGroupId: id, appliancesStatus }));
  world.store.dispatch(startGroupProgram('PROGRAMS.AC.IOT_COOL', { tempSel: '20', windSpeed: '3' }));
  // The first reading ignores the command under way and has wind speed '5'. The second is given
  // `expectedParameters` and has the '3' that was just sent.
  const [shown, sentAgain] = [getGroupProgram(state()), getGroupProgram(state(), expectedParameters)];
  expect([shown.windSpeed, sentAgain.windSpeed]).toEqual(['5', '3']);
  // Lets the commands finish, so that none is still under way when the next test begins.
  await vi.waitFor(() => expect(selectors.isAnyCommandUnderWay(state())).toBe(false));
});

test('a group is switched off without its programs, and on whatever its units report', () => {
  const [speaker = '', other = ''] = selectors.getAppliancesGroup(state())[0]!.appliances;
  // Works on a copy of the state in which only `speaker` can have commands, so the store keeps its
  // own. No payload becomes an empty list, which fails the comparisons below.
  const ordered = (commands: ApplianceCommands | undefined) =>
    groupPowerPayload({
      ...state(),
      appliances: { ...(state().appliances as object), applianceCommands: { [speaker]: commands } },
    })?.commands ?? [];
  // A setting with a default of 24, offered by the stop command in the second round. It must not
  // turn up in the payload, which has `onOffStatus` alone.
  const tempSel = { typology: 'range', minimumValue: 16, maximumValue: 30, defaultValue: 24 };
  for (const commands of [undefined, { stopProgram: { parameters: { onOffStatus: {}, tempSel } } }])
    expect(ordered(commands).map(({ commandName, parameters }) => [commandName, parameters])).toEqual([
      ['stopProgram', { onOffStatus: '0' }],
      ['stopProgram', { onOffStatus: '0' }],
    ]);

  // Makes both units report the same power status, dated now.
  const report = (parNewVal: string) =>
    [speaker, other].map((macAddress) => ({
      macAddress,
      data: { onOffStatus: { parNewVal, lastUpdate: new Date().toISOString() } },
    }));
  // With both units reported off, the next payload has to switch them on: '1' for each.
  world.store.dispatch(actions.updateShadows(report('0')));
  const known = selectors.getCommandsOf(state(), speaker)!;
  const startProgram = oddly(known.startProgram as Programs);
  expect(ordered({ ...known, startProgram }).map(({ parameters }) => parameters.onOffStatus)).toEqual(['1', '1']);
  // Reports both units as on again, which the later test about switching off expects.
  world.store.dispatch(actions.updateShadows(report('1')));
});

test('the end of rapid mode doesn’t take back the temperature that was just chosen', () => {
  const [macAddress = ''] = selectors.getAppliancesGroup(state())[0]!.appliances;
  // Chosen, but not part of any command dispatched here. The next command names only `rapidMode`
  // and must still carry '27' instead of an older temperature.
  world.store.dispatch(actions.chooseSetting({ id: 'warmer', macAddress, name: 'tempSel', value: '27' }));
  world.store.dispatch(sendClimateCommand({ macAddress }, { rapidMode: '0' }));
  expect(selectors.getCommandUnderWayOf(state(), macAddress)?.parameters).toMatchObject({
    tempSel: '27',
    rapidMode: '0',
  });
});

test('a unit is switched on at the temperature that was just chosen', () => {
  const [macAddress = ''] = selectors.getAppliancesGroup(state())[0]!.appliances;
  world.store.dispatch(actions.chooseSetting({ id: 'cooler', macAddress, name: 'tempSel', value: '21' }));
  // The temperature isn't passed in, so the '21' in the command can only come from the choice
  // above.
  world.store.dispatch(startAirConditioner(macAddress));
  expect(selectors.getCommandUnderWayOf(state(), macAddress)).toMatchObject({
    commandName: 'startProgram',
    parameters: { tempSel: '21' },
  });
});

test('the end of rapid mode doesn’t switch a unit on again that is being switched off', () => {
  const [, macAddress = ''] = selectors.getAppliancesGroup(state())[0]!.appliances;
  // Makes sure that there is something to switch off; otherwise the '0' below would prove little.
  expect(getAirConditionerPower(state(), macAddress).isOn).toBe(true);
  world.store.dispatch(stopAirConditioner(macAddress));
  world.store.dispatch(sendClimateCommand({ macAddress }, { rapidMode: '0' }));
  // The later command takes over the '0' of the stop that is still under way. Without it, ending
  // rapid mode could undo the stop.
  expect(selectors.getCommandUnderWayOf(state(), macAddress)).toMatchObject({
    commandName: 'setParameters',
    parameters: { onOffStatus: '0', rapidMode: '0' },
  });
});

test('a program from the history opens on its page, which knows its eco mode and the energy plan', async () => {
  // Replaced by a mock, so the call is recorded and no page is opened.
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  const command = { programName: 'PROGRAMS.AC.IOT_COOL', ancillaryParameters: { ecoMode: '1' } };
  // If no page were found for 'AC', nothing would be called and the expectation below would fail.
  (await programPages.load('AC'))?.({ command });
  expect(navigate).toHaveBeenCalledWith('AirConditionerProgramDetail', { command: { command } });
});

const notify = { toastMessage: vi.fn<() => void>(), immersivePopup: vi.fn<() => void>() };

test('a unit that ignores a new temperature can still be switched off', async () => {
  const [macAddress = ''] = selectors.getAppliancesGroup(state())[0]!.appliances;
  // Tells the test cloud to leave this unit's commands unanswered, so they stay under way.
  await world.control(`appliances/${macAddress}/answers`, { answers: 'silent' });
  const power = () => getAirConditionerPower(state(), macAddress);
  world.store.dispatch(sendClimateCommand({ macAddress }, { tempSel: '25' }));
  expect(selectors.getCommandUnderWayOf(state(), macAddress)).toBeDefined();
  // A temperature under way doesn't count as waiting for the power button, which therefore stays
  // usable.
  expect(power()).toMatchObject({ isOn: true, isWaiting: false });

  world.store.dispatch(toggleAirConditioner(macAddress, true, notify));
  // The unit stays on until it reports otherwise, but now the power command is awaited.
  expect(power()).toMatchObject({ isOn: true, isWaiting: true });
  // And once more, if it ignores that as well.
  world.store.dispatch(actions.stopOverdue(macAddress));
  // Giving up on the overdue command ends the wait and leaves the unit on, so it can be pressed
  // again.
  expect(power()).toMatchObject({ isOn: true, isWaiting: false });
});

test.each([true, false])('a unit that is switched elsewhere during a press does what was pressed (on: %s)', (wasOn) => {
  const [, macAddress = ''] = selectors.getAppliancesGroup(state())[0]!.appliances;
  // Reports the opposite of what the person saw. With `wasOn` true the unit already says '0', and
  // the press must still send '0' instead of toggling it back to '1'.
  const onOffStatus = { parNewVal: wasOn ? '0' : '1', lastUpdate: new Date().toISOString() };
  world.store.dispatch(actions.updateShadow({ macAddress, data: { onOffStatus } }));
  world.store.dispatch(toggleAirConditioner(macAddress, wasOn, notify));
  const sent = selectors.getCommandUnderWayOf(state(), macAddress);
  expect(sent?.parameters?.onOffStatus).toBe(wasOn ? '0' : '1');
});
