/*
 * Tests the laundry features against a test cloud. A test opens an appliance, dispatches actions
 * or changes the cloud's behaviour through world.control, and then waits until the selectors show
 * the outcome. One world serves all the tests, so what one of them leaves in the cloud can matter
 * to the next.
 */
import { expect, test, vi } from 'vitest';
import { holdBack } from '../../../../../cloud/test/holdBack';
import { onceIn, withCloud } from '../../../../../cloud/test/withCloud';
import { sendChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { commandRequest } from '@/appliances/commandRequest';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { programsSlice } from '@/programs/state/programsSlice';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { DeviceSensorServiceModule } from '@/session/device/DeviceSensorServiceModule';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sendLaundryCommand, showUnit } from './laundryThunks';
import { cycleFigures } from './model/figures/cycleFigures';
import { dashboardPopups } from './popups/dashboardPopups';
import { getDashboardFacts, getRunningCycle } from './state/dashboardFacts';
import { getEcoDelayStartConfiguration, washingSlice } from './state/washingSlice';

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = washingSlice;

/**
 * Follows the reading of the configuration only: the epic that fetches the offer has no loader.
 */
const getIsReading = () => loadersSlice.selectors.getLoader(state(), 'getEcoDelayStart');
const offer = () => configSlice.selectors.getEcoStartDelayAppliances(state());

/**
 * Makes the appliance active, which decides whom the eco delay requests are for, and returns its
 * address for the selectors that need one.
 */
function open(type: string) {
  const { macAddress } = world.applianceOf(type);
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  return macAddress;
}

// Goes through a refused save, two saves in a row and a change of appliance before the answer.
test('eco delay start is kept for the appliance that it was saved for, and only when the cloud has agreed', async () => {
  open('DW');
  world.store.dispatch(actions.getEcoDelayStart());
  // One action starts two requests, so the configuration and the offer are waited for separately.
  // The configuration is an empty object until something has been saved.
  await vi.waitFor(() => expect(getEcoDelayStartConfiguration(state())).toEqual({}));
  await vi.waitFor(() => expect(offer()).toEqual({ firstConfiguration: true, slotsSuggested: true }));

  // The epic stores a configuration only after a successful answer, so the refused save has to
  // leave the empty object in place and set just the error.
  await world.control('faults', { path: 'eco-delay-start', status: 500 });
  world.store.dispatch(actions.setEcoDelayStart({ isActive: true }));
  await vi.waitFor(() => expect(selectors.getEcoDelayStartError(state())).toBe(true));
  expect(getEcoDelayStartConfiguration(state())).toEqual({});

  // The second choice still waits for the first one when another appliance is opened.
  world.store.dispatch(actions.setEcoDelayStart({ isActive: false }));
  const secondChoice = world.store.dispatch(sendChange(actions.setEcoDelayStart({ isActive: true })));
  // The answer now comes while the WD is active. It must still be stored under the address of the
  // DW, so the WD has no configuration below and the DW has the new one.
  open('WD');
  expect(await secondChoice).toBe(true);
  expect(selectors.getEcoDelayStartSuccess(state())).toBe(true);
  expect(getEcoDelayStartConfiguration(state())).toBeUndefined();
  open('DW');
  // Kept to compare by identity. Reading again puts a new object in the store, so a changed
  // reference shows that the answer has arrived; isActive is true both before and after.
  const saved = getEcoDelayStartConfiguration(state());
  expect(saved?.isActive).toBe(true);
  world.store.dispatch(actions.getEcoDelayStart());
  await onceIn(world.store, (latest) => getEcoDelayStartConfiguration(latest) !== saved);
  expect(getEcoDelayStartConfiguration(state())?.isActive).toBe(true);
});

// The cloud answers the reading before the save, but the answer reaches the app after it. The
// older answer mustn't replace what was saved.
test('eco delay start stays as it was saved while it was being read', async () => {
  open('WD');
  const { answered, release } = holdBack('GET utils/eco-delay-start');
  // Reads the settings and the offer.
  world.store.dispatch(actions.getEcoDelayStart());
  // Waits for both answers, so that they are certain to be from before the save.
  await vi.waitFor(() => expect(answered).toHaveBeenCalledTimes(2));
  await world.store.dispatch(sendChange(actions.setEcoDelayStart({ isActive: true })));
  release();
  // The held answer has been dealt with once the loader is off. A check before that would pass
  // even if the old configuration were still to be stored.
  await vi.waitFor(() => expect(getIsReading()).toBe(false));
  expect(getEcoDelayStartConfiguration(state())?.isActive).toBe(true);
});

// The popup is asked directly whether it is due, before and after its secondary button is pressed.
test('a check-up that was put off is not asked for at the next opening', async () => {
  const macAddress = open('WD');
  const id = NotificationIds.WASH_ID.DRY_DASHBOARD_CHECK_UP_REQUIRED_IMMERSIVE;
  const popup = dashboardPopups.find((each) => each.id === id)!;
  const { dispatch } = world.store;
  // A function, because the facts are a snapshot of the state and have to be taken anew for each
  // question.
  const facts = () => ({
    ...getDashboardFacts(state(), macAddress),
    assets: undefined,
    dispatch,
    startCheckUp() {},
  });
  // Uses storeCheckupRequired because setCheckupRequired sets off the checkUpTold epic, which
  // would note the appliance as told from the start.
  dispatch(maintenanceSlice.actions.storeCheckupRequired({ macAddress, value: true }));
  await vi.waitFor(() => expect(popup.isDue(facts())).toBe(true));
  // Nothing is awaited after the press, so the popup has to stop being due at once.
  popup.content(facts()).onPressSecondaryButton?.(false);
  expect(popup.isDue(facts())).toBe(false);
});

test("a partner's programs are noted for their surveys, one for laundry and one for dishes", async () => {
  // An appliance that has just been opened may not have its commands yet, so the start waits for
  // them.
  const start = async (type: string, programName: string) => {
    const macAddress = open(type);
    await vi.waitFor(() => expect(appliancesSlice.selectors.getCommandsOf(state(), macAddress)).toBeDefined());
    world.store.dispatch(sendLaundryCommand('startProgram', { command: { programName } }));
  };
  const { getPgLastCycleSentDW, getPgLastCycleSentWMWD } = configSlice.selectors;
  await start('DW', 'PROGRAMS.DW.PARTY');
  await vi.waitFor(() => expect(getPgLastCycleSentDW(state())).toMatchObject({ surveyStatus: 0 }));
  await start('WD', 'PROGRAMS.WM_WD.IOT_WASH_PERFECT_WHITE');
  await vi.waitFor(() => expect(getPgLastCycleSentWMWD(state())).toMatchObject({ surveyStatus: 0 }));
  // The laundry survey is sent together with the one for dishes, which must therefore still be
  // there with its own program.
  expect(getPgLastCycleSentDW(state())?.programName).toBe('PROGRAMS.DW.PARTY');
});

// The dryer's status is set to one program while another is started, so the two can be told apart.
test('a program that starts is the one that was sent, while the dryer still reports the one before', async () => {
  const macAddress = open('TD');
  const programs = await vi.waitUntil(() => appliancesSlice.selectors.getCommandsOf(state(), macAddress)?.startProgram);
  // The first program is the one that the dryer reports, and the second is the one that is sent.
  const [[, before], [programName]] = Object.entries(programs) as [[string, CommandDefinition], [string]];
  const codes = ['prCode', 'prPosition'].map((name) => [name, before.parameters?.[name]?.fixedValue]);
  await world.control(`appliances/${macAddress}/status`, Object.fromEntries(codes));
  // Begins to watch before the start is dispatched, so that the status can't pass unseen.
  const isStarting = onceIn(
    world.store,
    (latest) => appliancesSlice.selectors.getStatusOf(latest, macAddress) === 'STARTING_PROGRAM',
  );
  world.store.dispatch(sendLaundryCommand('startProgram', { command: { programName } }));
  await isStarting;
  expect(getRunningCycle(state(), macAddress)?.programName).toBe(programName);
});

test('a dishwasher’s program that is opened shows the energy class that the cloud has for it', async () => {
  const macAddress = open('DW');
  const programs = await vi.waitUntil(() => appliancesSlice.selectors.getCommandsOf(state(), macAddress)?.startProgram);
  const command = { programName: 'PROGRAMS.DW.ECO' };
  // Opening the program is enough to ask for the classes: the programOpened epic takes the
  // functionalId from the program's definition.
  world.store.dispatch(selectedCommandSlice.actions.openProgram({ selectedCommandValues: { command } }));
  const table = await vi.waitUntil(() => appliancesSlice.selectors.getEnergyEfficiencyDW(state())?.programs);
  // Without its ancillary parameters, the program can't supply the energy figure from them. The
  // same program gives 0 without the table and 5 with it.
  const eco = { ...programs[command.programName], ancillaryParameters: {} };
  expect([undefined, table].map((classes) => cycleFigures('DW', eco, {}, classes).energy)).toEqual([0, 5]);

  // Another appliance has none of it.
  open('WD');
  expect(appliancesSlice.selectors.getEnergyEfficiencyDW(state())).toBeUndefined();
});

// Follows the reminder and the parameters of the last start through start, pause, resume and stop.
test('a wash that is to rest at night still does after a pause in the evening', async () => {
  const macAddress = open('WD');
  // Reports a command as accepted without sending it. The appliance's status therefore doesn't
  // follow, and the test sets it through world.control.
  const accept = (commandName: CommandName, parameters = {}) => {
    const command = mapSendCommandPayload(macAddress, commandName, {}, {}, parameters, 'WD');
    world.store.dispatch(appliancesSlice.actions.commandAccepted({ macAddress, command }));
  };
  const isReminderSet = () => configSlice.selectors.getGoodnightOption(state())?.[macAddress]?.backgroundAlertReminder;
  const lastStart = () => programsSlice.selectors.getLastCommandsSent(state())[macAddress]?.parameters;

  // By the program's own option: without an answer to the first offer of the general one.
  const remind = vi.spyOn(DeviceSensorServiceModule.prototype, 'initialize');
  accept('startProgram', { goodNight: '1' });
  await vi.waitFor(() => expect(remind).toHaveBeenCalledWith(macAddress, '07:00', expect.any(String), 0));
  // The reminder that comes from the program's option mustn't count as an answer to the general
  // offer.
  expect(configSlice.selectors.getGoodnightOption(state())?.[macAddress]?.isIgnoredByUser).toBeUndefined();

  world.store.dispatch(configSlice.actions.storeGoodnightOptions({ macAddress, data: { enabled: true } }));
  accept('startProgram', { goodNight: '1' });
  await vi.waitFor(() => expect([isReminderSet(), lastStart()]).toEqual([true, { goodNight: '1' }]));
  accept('pauseProgram');
  // Some series report the option from the start.
  await world.control(`appliances/${macAddress}/status`, { machMode: '3', prPhase: '2', nightWashStatus: '1' });
  // The resume has to meet the reported status, so the test waits until the facts have it.
  await vi.waitFor(() => expect(getDashboardFacts(state(), macAddress).machMode).toBe('3'));
  accept('resumeProgram');
  // The resume carries no goodNight of its own. The parameters of the start must survive it, and
  // so must the reminder, until the stop ends both the program and the reminder.
  expect([isReminderSet(), lastStart()]).toEqual([true, { goodNight: '1' }]);
  accept('stopProgram');
  expect(isReminderSet()).toBe(false);
});

// Covers a start that the cloud takes but the appliance doesn't answer, and one that the cloud
// refuses.
test('a laundry centre’s start that is unanswered is still in sight after a look at the other unit', async () => {
  const macAddress = open('LC');
  const { dispatch } = world.store;
  const { commandAnswered, sendApplianceCommand } = appliancesSlice.actions;
  // Turns to a unit, or to none when it is called without one, and reads the status that is then
  // shown.
  const seenOn = (unit?: 'WM' | 'TD') => {
    dispatch(showUnit(macAddress, unit));
    return appliancesSlice.selectors.getStatusOf(state(), macAddress);
  };
  const startWasher = () => {
    const details = { definition: { parameters: {} }, unit: 'WM', choices: { prCode: 3 } } as const;
    dispatch(sendApplianceCommand(commandRequest(state(), macAddress, 'startProgram', details)!));
  };
  const seen = () => [seenOn('TD'), seenOn('WM'), seenOn()];
  // This ends with the cloud's answer to the request, whatever the appliance does.
  const hasAnswered = () =>
    vi.waitFor(() => expect(appliancesSlice.selectors.isCommandBeingSent(state(), macAddress)).toBe(false));
  // In the order of seen: dryer, washer, no unit. The start is the washer's, so the dryer stays
  // READY.
  const starting = ['READY', 'STARTING_PROGRAM', 'STARTING_PROGRAM'];
  expect(seenOn('WM')).toBe('READY');

  // By the appliance, once the cloud has taken it. It mustn't begin: the next test needs the washer at rest.
  await world.control(`appliances/${macAddress}/answers`, { answers: 'silent' });
  startWasher();
  await hasAnswered();
  expect(seen()).toEqual(starting);
  // Stands in for the answer that the silent appliance doesn't give. The washer leaves
  // STARTING_PROGRAM only now, not when the cloud answered.
  dispatch(commandAnswered(macAddress));
  expect(seenOn('WM')).toBe('READY');

  await world.control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  await world.control('faults', { path: 'commands/send', status: 500 });
  startWasher();
  // Read before the cloud has answered: the washer counts as starting while the request is on its
  // way, and the refusal then takes it back to READY.
  expect(seen()).toEqual(starting);
  await hasAnswered();
  expect(seenOn('WM')).toBe('READY');
});

test('a laundry centre’s energy plan is shown on the page of its own unit, which opens first, and at home', async () => {
  const macAddress = open('LC');
  const { dispatch } = world.store;
  // Also returns the unit that the facts are about, which without an argument tells the unit that
  // opens first.
  const seenOn = (unit?: 'WM' | 'TD') => {
    dispatch(showUnit(macAddress, unit));
    const { phase, smartGridActivated, unit: opened } = getDashboardFacts(state(), macAddress);
    return [opened, phase, smartGridActivated];
  };
  const { storeLinkedEnergyProvider, sendSmartGridOptions } = configSlice.actions;
  dispatch(storeLinkedEnergyProvider({ providerName: 'Edison' }));
  await vi.waitFor(() => expect(configSlice.selectors.getSmartSolar(state())?.count).toBe(1));

  // Somebody has turned to the washer before the answer comes.
  expect(seenOn('WM')).toEqual(['WM', 'READY', false]);
  const form = { programName: 'PROGRAMS.TD.COTTON' };
  // The appliance is given as LC, so the unit has to follow from the dryer program in the form.
  const plan = smartGridOptionsOf({ macAddress, applianceTypeName: 'LC' }, undefined, form, 'Edison', true);
  expect(await dispatch(sendChange(sendSmartGridOptions(plan)))).toBe(true);
  // The washer is still in view here, and the dryer's plan mustn't change its status.
  expect(appliancesSlice.selectors.getStatusOf(state(), macAddress)).toBe('READY');
  // The plan shows for the dryer alone, and without a chosen unit the dryer comes first.
  expect([seenOn('WM'), seenOn('TD'), seenOn()]).toEqual([
    ['WM', 'READY', false],
    ['TD', 'SCHEDULED', true],
    ['TD', 'SCHEDULED', true],
  ]);

  // Only its command tells what it starts.
  dispatch(configSlice.actions.storeSmartGridOptions({ ...plan, programName: undefined }));
  // Even without a program's name, the plan has to stay with the dryer.
  expect(seenOn()).toEqual(['TD', 'SCHEDULED', true]);
  // The washer’s own delayed start is what its card at home counts down.
  await world.control(`appliances/${macAddress}/status`, { WMmachMode: '5', WMdelayTime: '90' });
  await vi.waitFor(() => expect(getDashboardFacts(state(), macAddress).machMode).toBe('5'));
  // Both units are scheduled now, and the washer takes the first place from the dryer.
  expect(seenOn()).toEqual(['WM', 'SCHEDULED', true]);
});
