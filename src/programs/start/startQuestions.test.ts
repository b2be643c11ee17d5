/*
 * Runs the start questions against a simulated cloud and the real store, and checks which popups
 * are asked, in which order, and what start comes out. Each test sets the hour, adds an appliance
 * with open and calls the returned start with a host, a program, parameters and answers. A fake
 * popup presses the buttons that the answers name, so the questions' own handlers run. Results
 * from the cloud arrive asynchronously, which is why the tests wait for the store before they go
 * on.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import { addTexts } from '@/app/core/translate';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { MachineMode } from '@/appliances/model/machineModes';
import { askInTurn, CANCEL, type Asking, type StartQuestion } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import { openDraft } from '@/programs/engine/model/draft/openDraft';
import detailTexts from '@/programs/detail/texts/en.json';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { presetOf } from '@/scheduling/delayed-start/model/presetOf';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { ProgramStart } from './model/ProgramStart';
import { despiteOthers } from './questions/despitePlan';
import { startQuestions, type StartHost } from './startQuestions';

const world = withCloud();
const { actions, selectors } = appliancesSlice;
const getState = () => world.store.getState();

const { control } = world;

/**
 * Fakes Date alone and lets it run on from the given local hour. Timers stay real, because waiting
 * for the cloud and the pauses within questions depend on them.
 */
function setHour(hour: number) {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date().setHours(hour, 0), shouldAdvanceTime: true });
}
// Takes back the faked hour and the marks of hidden popups. The door test, for example, ticks the
// reminder away, while the tests after it expect it to be asked.
afterEach(() => {
  vi.useRealTimers();
  world.store.dispatch(popupsSlice.actions.setPopups({}));
});

/**
 * Adds an appliance and makes it active. The returned function requests a start and answers its questions by the names
 * of the popups' buttons.
 */
async function open(model: string, status: Values = {}) {
  const { macAddress } = await control('appliances', { email: world.cloud.email, model, status });
  world.store.dispatch(actions.retrieveAppliances());
  // The order matters: the appliance must have arrived with its shadow before it is made active,
  // and its commands must be there before machine is put together.
  await vi.waitFor(() => expect(selectors.getAppliance(getState(), macAddress)?.lastShadow).toBeDefined());
  world.store.dispatch(actions.setActiveApplianceId(macAddress));
  await vi.waitFor(() => expect(selectors.getCommandsOf(getState(), macAddress)).toBeDefined());
  // This is a snapshot. Drafts are built from it, while the questions read the store through
  // getState and so see a status reported later.
  const machine = {
    appliance: selectors.getAppliance(getState(), macAddress)!,
    commands: selectors.getCommandsOf(getState(), macAddress)!,
  };

  async function start(
    host: StartHost | StartQuestion<ProgramStart>,
    program: string,
    parameters: Values,
    answers: Record<string, string> = {},
  ) {
    // Both lists grow in the order of asking: asked takes the short names of the popups, shown
    // their props as text.
    const asked: string[] = [];
    const shown: string[] = [];
    const popup: Asking['popup'] = async <Answer>(build: Parameters<typeof popup<Answer>>[0]) => {
      // Collects what the popup's handlers say. The first answer wins, and none at all becomes
      // 'closed' further down.
      const given: Answer[] = [];
      const request = build((answer) => void given.push(answer));
      const name = request.id.replace('WASH_ID.', '');
      // An answer is a wish, optionally followed by a word that ticks the checkbox, as in 'open
      // tick'. A popup without an entry is answered with goOn.
      const [wish = 'goOn', tick] = answers[name]?.split(' ') ?? [];
      asked.push(name);
      shown.push(JSON.stringify(request.props));
      if (request.notificationTypes === 'immersivePopupV2') {
        const { primaryButton, secondaryButton, ghostButton, contents } = request.props;
        // Buttons are recognised by their testID: 'answer-open' fits the wish 'open', and
        // 'answer-start' is translated to 'goOn'. A wish that fits no button presses nothing.
        const isWished = (id = '') => id.replace('answer-', '').replace(/^start$/, 'goOn') === wish;
        // The checkbox is set before the button is pressed, so that a handler that looks at the
        // tick finds it.
        contents[0]?.checkbox?.onPress(!!tick);
        [primaryButton, secondaryButton, ghostButton].find((button) => isWished(button?.testID))?.onPress();
      } else if (request.notificationTypes === 'immersivePopup') {
        // These popups have fixed roles: 'wait' is the primary button, 'goOn' the secondary one
        // and 'closed' the backdrop. Any other wish, such as 'refill', presses nothing and ends as
        // 'closed'.
        if (wish === 'wait') request.props.onPressPrimaryButton?.(!!tick);
        if (wish === 'goOn') request.props.onPressSecondaryButton?.(false);
        if (wish === 'closed') {
          // The backdrop handler gets no tick as an argument, so the checkbox's own action has to
          // report it first.
          request.props.checkboxButtonAction?.(!!tick);
          request.props.onBackdropPress?.();
        }
      }
      return given[0] ?? 'closed';
    };
    const draft = openDraft(machine, { command: { programName: `PROGRAMS.${program}`, parameters } })!;
    const postpone = vi.fn<NonNullable<ProgramStart['postpone']>>();
    const asking = { macAddress, getState, dispatch: world.store.dispatch, popup, tellReason: vi.fn<() => void>() };
    const wanted = { selected: commandToSend(machine, draft), postpone };
    // A host's name stands for its whole list of questions; a single question can be passed to be
    // tried alone.
    const questions = typeof host === 'string' ? startQuestions[host] : [host];
    // Nothing aborts this signal, so a start that doesn't come about was cancelled by the asking
    // itself.
    const agreed = await askInTurn(questions, wanted, asking, new AbortController().signal);
    // Each answer leads on to the start, so none may sound as if it only closed a message.
    expect(shown.join()).not.toContain('Got it');
    // The command is spread over the start, so that a test can match programName and parameters
    // beside fields such as badWeather. A cancelled start is undefined.
    const started = agreed === CANCEL ? undefined : { ...agreed, ...agreed.selected.command };
    return { asked, shown, started, postpone };
  }
  return { macAddress, start };
}

/**
 * Changes the detergent status in the cloud and returns once the store shows it. The live
 * connection has to stand first, or the change could be missed; without the second wait the next
 * start could still read the old level.
 */
async function reportDetergent(macAddress: string, detWarn: string) {
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(getState())).toBe(true));
  await control(`appliances/${macAddress}/status`, { detWarn });
  const reported = () => selectors.getAppliance(getState(), macAddress)?.lastShadow?.parameters?.detWarn?.parNewVal;
  await vi.waitFor(() => expect(reported()).toBe(detWarn));
}

const [SALT, DOOR, REMINDER] = [
  'PROGRAM_CYCLE_DETAIL_IMMERSIVE_MISSING_SALT',
  'DW_ACTIVATE_OPEN_DOOR',
  'PROGRAM_CYCLE_DETAIL_IMMERSIVE_START',
] as const;
const [WEATHER, TANKS] = ['BAD_WEATHER_MODAL', 'START_AUTODOSE_EXHAUSTED'] as const;
const EMPTY = 'MAINTENANCE_EMPTY_BASKET';

/**
 * Builds four entries three hours apart that differ in time and cloud cover alone. With hours = 3
 * just the entry for now is overcast, since 3 < 3 fails; with 12 all four are. The times are in
 * seconds.
 */
function rainsFor(macAddress: string, hours: number) {
  const list = [0, 3, 6, 9].map((hour) => ({
    dt: Math.floor(Date.now() / 1000) + hour * 3600,
    main: { temp: 290 },
    weather: [],
    clouds: { all: hour < hours ? 100 : 0 },
  }));
  const response = { list, city: { name: 'Milan', sunrise: 0, sunset: 0 } };
  world.store.dispatch(utilsSlice.actions.setWeatherForecast({ macAddress, response }));
}

test('a dishwasher asks what applies in the order of its host, and a cancel ends the asking', async () => {
  setHour(23);
  const { macAddress, start } = await open('DW', { saltStatus: '1', machMode: '10' });
  world.store.dispatch(washingSlice.actions.storeEcoDelayStart({ macAddress, configuration: { isActive: true } }));
  // It is overcast throughout, yet the list below has no weather question: a dishwasher isn't
  // asked about it.
  rainsFor(macAddress, 12);

  const all = await start('newDetail', 'DW.ECO', {}, { START_SILENT_CYCLE: 'silent', [DOOR]: 'open' });
  expect(all.asked).toEqual([
    'START_ECO_DELAY',
    'START_SILENT_CYCLE',
    DOOR,
    SALT,
    'DW_OVERWRITE_PROGRAM_MODAL',
    REMINDER,
  ]);
  // The answer 'silent' has replaced DW.ECO by the night program, and the door option was added to
  // that new selection, so changes pass from one question to the next.
  expect(all.started).toMatchObject({ programName: 'PROGRAMS.DW.NIGHT', parameters: { openDoor: '1' } });

  // Closes one question per run and lets the others go on. The runs can overlap because each has
  // its own popup and its own lists.
  const closing = all.asked.map((question) => start('newDetail', 'DW.ECO', {}, { [question]: 'closed' }));
  const closed = await Promise.all(closing);
  // The salt is only a reminder.
  expect(all.asked.filter((_, index) => closed[index]?.started)).toEqual([SALT]);

  const later = await start('newDetail', 'DW.ECO', {}, { START_ECO_DELAY: 'postpone' });
  expect(later).toMatchObject({ asked: ['START_ECO_DELAY'], started: undefined });
  expect(later.postpone).toHaveBeenCalledOnce();

  const isSaltWanted = () => notificationsSlice.selectors.getSettingsOf(getState(), macAddress)?.missingSalt;
  // Covers both ways out of the reminder, the button and the backdrop. The setting is switched on
  // again each round, since the round before has switched it off. Closing the door question is
  // what cancels the start here, and it shows that this host asks about salt first.
  for (const answer of ['wait tick', 'closed tick']) {
    world.store.dispatch(setNotificationSetting({ data: { missingSalt: true }, applianceId: macAddress }));
    await vi.waitFor(() => expect(isSaltWanted()).toBe(true));
    expect(await start('cycleDetail', 'DW.ECO', {}, { [SALT]: answer, [DOOR]: 'closed' })).toMatchObject({
      asked: [SALT, DOOR],
      started: undefined,
    });
    await vi.waitFor(() => expect(isSaltWanted()).toBe(false));
  }
});

test('whoever starts a washer that waits for the sun learns that it will start again, also if no page has read it', async () => {
  setHour(12);
  const { macAddress, start } = await open('WM');
  const { upsertInverterAppliancePresets, storeInverterPresets, readingFailed } = energySlice.actions;
  const { getInverterPresets } = energySlice.selectors;
  const { macAddress: inverterMacAddress } = world.applianceOf('IN');
  // A date this far ahead keeps the slot from having passed when the tests run.
  const timeSlot = { date: '2999-01-01', start: '10:00', end: '12:00' };
  const body = { command: { macAddress }, timeSlot, isActive: true };
  world.store.dispatch(upsertInverterAppliancePresets({ inverterMacAddress, applianceMacAddress: macAddress, body }));
  await vi.waitFor(() => expect(presetOf(getInverterPresets(getState()), macAddress)).toBeDefined());
  // The preset is now known to the cloud but gone from the store, and its reading is marked as
  // failed, so the question can't rely on what a page has loaded.
  world.store.dispatch(storeInverterPresets([]));
  world.store.dispatch(readingFailed('presets'));
  for (const parameters of [{}, { delayTime: '90' }])
    expect(await start('dashboard', 'WM_WD.MIXED', parameters)).toMatchObject({
      asked: ['SMART_GRID_ACTIVE_WASHING'],
      started: undefined,
    });
  // The argument names the kind that is being saved, and that kind isn't asked about: the preset
  // for the sun is reported beside a plan, but not beside another scenario.
  expect((await start(despiteOthers('plan'), 'WM_WD.MIXED', {})).asked).toHaveLength(1);
  expect((await start(despiteOthers('scenario'), 'WM_WD.MIXED', {})).asked).toEqual([]);
});

test('a laundry centre’s energy plan is asked about before a start of the same unit', async () => {
  setHour(12);
  const { macAddress, start } = await open('LC');
  const plan = { macAddress, toggleFeature: ToggleFeature.ENABLE, programName: 'PROGRAMS.WM_WD.MIXED' };
  world.store.dispatch(configSlice.actions.storeSmartGridOptions(plan));
  expect((await start('dashboard', 'TD.COTTON', {})).asked).toEqual([REMINDER]);
  expect((await start('dashboard', 'WM_WD.MIXED', {})).asked).toEqual(['SMART_GRID_ACTIVE_WASHING']);

  // Counts the questions for a washing and a drying program, in this order, when a plan or a
  // scenario is about to be saved.
  const beside = async (saved: 'plan' | 'scenario') => {
    const starts = ['WM_WD.MIXED', 'TD.COTTON'].map((program) => start(despiteOthers(saved), program, {}));
    return (await Promise.all(starts)).map(({ asked }) => asked.length);
  };
  // The plan belongs to the washing unit, so it is reported there beside a scenario. Beside a plan
  // it isn't, and the drying unit has nothing to report.
  expect([await beside('scenario'), await beside('plan')]).toEqual([
    [1, 0],
    [0, 0],
  ]);
  await control(`appliances/${macAddress}/status`, {
    TDmachMode: MachineMode.DELAY_START_EXECUTION_MODE,
    TDdelayTime: '60',
  });
  // Retried until the delayed start of the drying unit has reached the store. From then on that
  // unit has one question in both cases.
  await vi.waitFor(async () => expect(await beside('plan')).toEqual([0, 1]));
  expect(await beside('scenario')).toEqual([1, 1]);

  // It counts down without a connection, too.
  await control(`appliances/${macAddress}/disconnect`, {});
  const connection = () => selectors.getAppliance(getState(), macAddress)?.connectionStatus?.category;
  await vi.waitFor(() => expect(connection()).toBe('DISCONNECTED'));
  expect(await beside('plan')).toEqual([0, 1]);
  // The delay of 60 minutes was reported at about 12, so by 14 it has run out and no longer
  // counts, although the disconnected appliance can't report that.
  setHour(14);
  expect(await beside('plan')).toEqual([0, 0]);
});

test('the door is not offered beside an option that rules it out, nor after a tick, which opens it no more', async () => {
  setHour(12);
  const { start } = await open('DW-q42');
  // The option express blocks the door, so the draft check drops the question and the reminder
  // alone is left.
  expect((await start('dashboard', 'DW.UNIVERSAL', { express: '1' })).asked).toEqual([REMINDER]);

  await start('dashboard', 'DW.ECO', {}, { [DOOR]: 'open tick', [REMINDER]: 'goOn tick' });
  await vi.waitFor(() => expect(popupsSlice.selectors.getPopup(getState(), `WASH_ID.${REMINDER}`)).toBe(true));
  // Hiding the question doesn't store its answer: the door was opened last time, but now the start
  // goes on with openDoor at '0'.
  expect(await start('dashboard', 'DW.ECO', {})).toMatchObject({
    asked: [],
    started: { parameters: { openDoor: '0' } },
  });
});

// Each row has an option that is already on in the selection, and its explanation is expected
// ahead of the usual reminder.
test.each([
  ['WM-kw63', 'WM_WD.MIXED', 'freshAirStatus', 'START_TAMBLO_VIRE'],
  ['TD-plomb4k1', 'TD.COTTON', 'ironRemindStatus', 'START_SMART_AI'],
])('%s, %s: %s is explained before the start', async (model, program, option, note) => {
  setHour(12);
  const { start } = await open(model);
  expect((await start('dashboard', program, { [option]: '1' })).asked).toEqual([note, REMINDER]);
});

test('a program that runs empty asks whether the appliance is, even if the usual reminder is hidden', async () => {
  setHour(12);
  const { start } = await open('WD-wash4k7');
  // Hides the usual reminder beforehand. The ordinary program then starts without a question,
  // which shows that the one about the empty appliance is separate from it.
  world.store.dispatch(popupsSlice.actions.setPopups({ [`WASH_ID.${REMINDER}`]: true }));
  expect(await start('dashboard', 'WM_WD.MIXED', {})).toMatchObject({ asked: [], started: {} });
  for (const host of ['dashboard', 'treskDetail'] as const) {
    const care = await start(host, 'WM_WD.AUTOCLEAN', {}, { [EMPTY]: 'cancel' });
    expect(care).toMatchObject({ asked: [EMPTY], started: undefined });
  }

  // At night a dishwasher doesn't offer to wash silently instead.
  setHour(23);
  const dishwasher = await open('DW');
  expect((await dishwasher.start('dashboard', 'DW.DISHWASHER_CARE', {})).asked).toEqual([EMPTY]);
});

test('rain at the end is told and can be waited out, unless something dries the laundry or eco delay start has the say', async () => {
  setHour(12);
  const { macAddress, start } = await open('WD-wash4k7');
  rainsFor(macAddress, 3);
  expect((await start('cycleDetail', 'WM_WD.MIXED', { dryLevel: '0' })).asked).toEqual([REMINDER]);
  // The list stored here holds this appliance alone. The same start was asked nothing but the
  // reminder before, and carries badWeather afterwards.
  world.store.dispatch(actions.storeAppliances([selectors.getAppliance(getState(), macAddress)!]));
  expect((await start('cycleDetail', 'WM_WD.MIXED', { dryLevel: '0' })).started?.badWeather).toBe(true);
  expect((await start('cycleDetail', 'WM_WD.ECO_40_60_NEW_ENERGY_LABEL', { dryLevel: '0' })).asked).toEqual([REMINDER]);
  expect((await start('cycleDetail', 'WM_WD.MIXED', { dryLevel: '1' })).asked).toEqual([REMINDER]);
  expect((await start('dashboard', 'WM_WD.CHECKUP', {})).asked).toEqual([EMPTY]);

  const answer = (wish: string) => start('cycleDetail', 'WM_WD.MIXED', { dryLevel: '0' }, { [WEATHER]: wish });
  expect((await answer('closed')).started).toBeUndefined();
  // The button 'cancel' waits the rain out: this start ends, and postpone is called once with true
  // as its first argument, where the eco delay question passes false.
  const waited = await answer('cancel');
  expect(waited.started).toBeUndefined();
  expect(waited.postpone).toHaveBeenCalledExactlyOnceWith(true, expect.anything(), expect.any(Number));
  // With eco delay start active, the same answer no longer leads to a postponed start.
  world.store.dispatch(washingSlice.actions.storeEcoDelayStart({ macAddress, configuration: { isActive: true } }));
  expect((await answer('cancel')).postpone).not.toHaveBeenCalled();
});

test.each([
  ['WM-wash4k7', [REMINDER]],
  ['WM-vokra529', [REMINDER, TANKS]],
])('%s warns once of two low tanks, and afterwards asks %j', async (model, afterwards) => {
  setHour(12);
  const { macAddress, start } = await open(model, { detWarn: '1', softWarn: '1' });
  // Switches the dosing of both tanks on or off together, so that with both low the combined
  // warning applies.
  const dosed = (value: string) => ({ autoDetergentStatus: value, autoSoftenerStatus: value });
  const wash = (value: string, answer = 'goOn') =>
    start('cycleDetail', 'WM_WD.MIXED', dosed(value), { [TANKS]: answer });
  // Both tanks are low, but a program that doses from neither has nothing to warn of.
  expect((await wash('0')).asked).toEqual([REMINDER]);
  // Cancelling to refill leaves no mark, so the next wash is warned again. Going on there does
  // leave one on the model that warns once, and the third wash tells the two models apart.
  expect((await wash('1', 'refill')).started).toBeUndefined();
  expect(await wash('1')).toMatchObject({ asked: [REMINDER, TANKS], started: {} });
  expect((await wash('1')).asked).toEqual(afterwards);

  // The detergent is refilled, and runs low again.
  await reportDetergent(macAddress, '0');
  // The mark for both tanks fell with the refill. The softener alone is still low, and that is a
  // different warning, not yet acknowledged.
  expect((await wash('1')).asked).toEqual([REMINDER, TANKS]);
  await reportDetergent(macAddress, '1');
  // With both low again the combined warning returns, because its mark wasn't kept; the mark set
  // meanwhile for the softener doesn't cover it.
  expect((await wash('1')).asked).toEqual([REMINDER, TANKS]);
});

test('a washer with four tanks names those that it wants to dose from and cannot', async () => {
  // Without these texts the popup couldn't be checked for the sentences expected below.
  addTexts(detailTexts);
  setHour(12);
  const { start } = await open('WM-fourTanks', { statusBox1: '2' });
  const wash = (doses: Values) => start('cycleDetail', 'WM_WD.MIXED', doses);
  const empty = await wash({});
  expect(empty.asked).toEqual([REMINDER, TANKS]);
  // The quotation marks are part of the match, so the title must end after this one tank.
  expect(empty.shown.at(-1)).toContain('"Can’t dose: Detergent"');
  // The tank still can't dose, but a dose of '0' means that the program doesn't want it, so there
  // is nothing to ask.
  expect((await wash({ autodosePercentBox1: '0' })).asked).toEqual([REMINDER]);

  const notInstalled = await wash({ autodosePercentBox1: '0', autodosePercentBox4: '100' });
  expect(notInstalled.shown.at(-1)).toContain('"Can’t dose: Stain remover"');

  const both = await wash({ autodosePercentBox4: '100' });
  expect(both.shown.at(-1)).toContain('"Can’t dose: Detergent, Stain remover"');
  expect(both.shown.at(-1)).toContain('when a tank is empty');
});

test("last night's pause isn't repeated from a card by day, but one chosen on the program's page stays", async () => {
  setHour(12);
  const { start } = await open('WM-vokra529');
  const night = async (host: StartHost) =>
    (await start(host, 'WM_WD.MIXED', { goodNight: '1' })).started?.parameters.goodNight;
  // The same parameters give different results by host: the card resets goodNight by day, and the
  // program's page keeps it.
  expect([await night('dashboard'), await night('cycleDetail')]).toEqual(['0', '1']);
  const byDay = await start('newDetail', 'WM_WD.MIXED', { goodNight: '1' }, { START_NIGHT_DAY: 'runThrough' });
  expect(byDay.started?.parameters.goodNight).toBe('0');
});

// The rows differ in whether a good-night option has been stored for the appliance, and that
// decides which of the two questions is asked.
test.each([
  ['IS_FIRST_TIME', undefined],
  ['START', { enabled: true }],
])('closing the question about the night (%s) cancels the start', async (question, option) => {
  setHour(23);
  const { macAddress, start } = await open('WM-vokra529');
  if (option) world.store.dispatch(configSlice.actions.storeGoodnightOptions({ macAddress, data: option }));
  const name = `GOODNIGHT_OPTION_IMMERSIVE_${question}`;
  const answered = (answer: string) => start('cycleDetail', 'WM_WD.MIXED', { goodNight: '0' }, { [name]: answer });
  expect(await answered('closed')).toMatchObject({ asked: [name], started: undefined });
  // Going on and resting both start the program and differ in the goodNight they set; closing is
  // the one answer here that cancels.
  expect((await answered('goOn')).started?.parameters.goodNight).toBe('0');
  expect((await answered('rest')).started?.parameters.goodNight).toBe('1');
});

test('nothing starts on an appliance that somebody has started by hand while the questions were open', async () => {
  setHour(12);
  const { macAddress, start } = await open('WM-wash4k7');
  // An undisturbed start goes through first, so the cancelled one below can be put down to the
  // change of status.
  expect((await start('cycleDetail', 'WM_WD.MIXED', {})).started).toBeDefined();
  // Deliberately not awaited: the status changes while the questions are still open.
  const pressed = start('cycleDetail', 'WM_WD.MIXED', {});
  world.store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'WASHING' }));
  expect(await pressed).toMatchObject({ asked: [REMINDER], started: undefined });
});

test('cheap hours that have passed while they were suggested are suggested anew', async () => {
  const { macAddress, start } = await open('TD');
  const { storeEnergyTariff, storeSmartSolar } = configSlice.actions;
  world.store.dispatch(storeSmartSolar({ count: 1, providers: [{ name: 'A', category: 'SMARTTARIFF' }] }));
  const priceOf = (hour: number) => {
    // The hour from 3 is the single cheap one of the day, so a suggestion has just one time to aim
    // at.
    const price = hour === 3 ? 1 : 3;
    return { hour, PUN: String(price), cluster: price, color: '', colorLabel: '' };
  };
  world.store.dispatch(storeEnergyTariff(Array.from({ length: 24 }, (_, hour) => priceOf(hour))));
  setHour(1);
  const answers = {
    // A getter, because reading the answer moves the clock as if the popup had stood open. The
    // first reading jumps from 1 to 9, past the cheap hour at 3; the second goes from 9 to 10,
    // with the next cheap hour still ahead.
    get SMART_TARIFF_SUGGESTED_TIME() {
      setHour(new Date().getHours() === 1 ? 9 : 10);
      return 'wait';
    },
  };
  const { asked } = await start('dashboard', 'TD.COTTON', {}, answers);
  expect(asked).toEqual([REMINDER, 'SMART_TARIFF_SUGGESTED_TIME', 'SMART_TARIFF_SUGGESTED_TIME']);
  const sent = selectors.getLastRequestOf(getState(), macAddress)?.request.sendCommandPayload;
  // It may be the night in which an hour is skipped.
  expect(Number(sent?.parameters.delayTime)).toBeGreaterThan(14 * 60);
});
