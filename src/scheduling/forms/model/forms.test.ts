/*
 * Checks the rules behind the schedule forms without rendering anything: which programs and steps
 * are offered, what a selection changes, and what is stored or sent in the end. The central case
 * takes an air conditioner's form through storing, reopening and editing, and expects the same
 * schedule back. The clock is passed in wherever a result depends on it, so the outcomes don't
 * change with the day of the run.
 */
import { expect, test } from 'vitest';
import { readParameter } from '@/appliances/catalogue/programTable';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { getGroupProgramCommand } from '../../acCommands';
import { acScheduleOfForm, getAcInitialPayload, getAcPayloadOnEdit } from '../../model/acPayloads';
import { editedParts } from '../../model/editedParts';
import { getIsItemDisabled, scheduleAC } from '../../model/formSteps';
import { AcFrequency, WhFrequency } from '../../model/frequency';
import { filterProgramsList } from '../../model/programLists';
import { awaitsOutdoorUnit, isRemoteVisible } from '../../model/programRules';
import { isSmartTariffSchedule } from '../../model/scheduleRows';
import { acFormProblem, isCleaning } from './acForm';
import { confirmScheduleDrawer } from './confirmScheduleDrawer';
import { delayedCommand, delayUntil, shownDuration } from './delayedCooking';
import { formOfAcSchedule, formOfItem, freshForm } from './loadForm';

/**
 * Takes `unknown` because program rules are tested as an object, as text and as undefined,
 * although the type asks for a string.
 */
const fixed = (fixedValue: unknown) => ({ typology: 'fixed', fixedValue: fixedValue as string });
/**
 * The unit's reported state. Its values differ from what the program sets or has as default, so
 * the expected command shows where a value came from.
 */
const shadow = Object.fromEntries(
  Object.entries({ onOffStatus: '0', tempSel: '28', windSpeed: '1', machMode: '4' }).map(([name, parNewVal]) => [
    name,
    { parNewVal, lastUpdate: '' },
  ]),
);
const cool = (programRules?: unknown): CommandDefinition => ({
  parameters: {
    onOffStatus: { typology: 'enum', enumValues: ['0', '1'], defaultValue: '0' },
    machMode: fixed('1'),
    tempSel: { typology: 'range', minimumValue: 16, maximumValue: 30, defaultValue: '24' },
    windSpeed: { typology: 'enum', enumValues: ['1', '5'], defaultValue: '5' },
  },
  ancillaryParameters: { remoteVisible: fixed('1'), programRules: fixed(programRules) },
});
/**
 * The two rules work on different things: 'multi' replaces the temperature's default of 24 with
 * 26, while 'shared' hides the program.
 */
const rules = {
  tempSel: { $installationType: { multi: { fixedValue: '26' } } },
  remoteVisible: { $installationType: { shared: { fixedValue: '0' } } },
};

// The columns are the rules, the unit's configuration, whether the program is visible, and the
// temperature to send. Rules that can't be parsed count as no rules.
test.each([
  ['no rules', undefined, undefined, true, '24'],
  ['rules that can’t be read', '{oops', undefined, true, '24'],
  ['an unknown installation', rules, undefined, false, '24'],
  ['an installation that hides it', rules, 'shared', false, '24'],
  ['an installation without an entry', rules, 'single', true, '24'],
  ['an installation that fixes the temperature', rules, 'multi', true, '26'],
  ['the same as text', JSON.stringify(rules), 'multi', true, '26'],
])('a program of an air conditioner with %s', (_, programRules, unitConfiguration, isVisible, tempSel) => {
  const unit: Appliance = {
    macAddress: 'm',
    applianceTypeName: 'AC',
    unitConfiguration,
    lastShadow: { parameters: shadow },
  };
  const program = cool(programRules);
  expect(isRemoteVisible(program, unitConfiguration)).toBe(isVisible);
  // Rules that depend on the installation can't be decided while the configuration is unknown,
  // which is different from being hidden by it.
  expect(awaitsOutdoorUnit(program, unitConfiguration)).toBe(!isVisible && !unitConfiguration);
  const scheduled = filterProgramsList({ startProgram: { COOL: program } }, false, unit, true);
  // An undecided program stays in the list for scheduling; with 'shared' it's dropped.
  expect(scheduled).toHaveLength(isVisible || !unitConfiguration ? 1 : 0);
  const start = getGroupProgramCommand('COOL', unit, { startProgram: { COOL: program } });
  // The mode is the program's '1' and not the reported '4'. The wind speed keeps the reported '1'
  // instead of the default '5', but the temperature is 24 or 26 and not the reported 28.
  expect(start?.command.parameters).toEqual({ onOffStatus: '1', machMode: '1', windSpeed: '1', tempSel });
});

test('a step is open once what it depends on has been chosen', () => {
  expect(scheduleAC(true, true).map(({ id }) => id)).toEqual(['PROGRAM', 'SET_UV_TYPE', 'OPTIONS', 'TIME']);
  const uv = { programName: 'PROGRAMS.AC.IOT_UV' };
  // The options of this UV program stay closed until its type is chosen.
  expect([uv, { ...uv, programUVType: 'x' }].map((form) => getIsItemDisabled('OPTIONS', form))).toEqual([true, false]);
  // From a detail screen, `formOfItem` derives the type from the program's name. That works for
  // the combined program, so its options are open at once; plain UV still needs a choice.
  const fromDetail = ['IOT_UV', 'IOT_UV_AND_COOL'].map((name) => formOfItem({ programName: `PROGRAMS.AC.${name}` }));
  expect(fromDetail.map((form) => getIsItemDisabled('OPTIONS', form))).toEqual([true, false]);
  const max = { programName: 'PROGRAMS.WH.MAX' };
  // For the same program, the series decides whether the temperature can be set.
  expect(['ub3', 'ub5'].map((series) => getIsItemDisabled('TEMPERATURE', max, series))).toEqual([true, false]);
});

test('presets set the days, and other frequencies ask for them', () => {
  const confirm = (frequency: string) => confirmScheduleDrawer({ body: 'FREQUENCY', frequency });
  expect(confirm(WhFrequency.WEEKEND)).toEqual({ changes: { frequency: WhFrequency.WEEKEND, days: [5, 6] } });
  expect(confirm(WhFrequency.CUSTOM_WEEK)).toEqual({ changes: { frequency: WhFrequency.CUSTOM_WEEK }, next: 'DAYS' });
  // Stored days are text and become numbers in their stored order; the sorting happens when the
  // days drawer is confirmed.
  expect(formOfItem({ hours: 7, minutes: 5, days: ['4', '0'] })).toMatchObject({ startTime: '07:05', days: [4, 0] });
});

test('an air conditioner’s schedule comes back from its form as it was', () => {
  // A Monday evening. The chosen 20 March is a Friday, hence day 4 below.
  const now = new Date('2026-03-02T18:00');
  const form = {
    ...freshForm(),
    programName: 'PROGRAMS.AC.IOT_UV',
    programUVType: 'PROGRAMS.AC.IOT_UV_AND_COOL',
    aCOptions: { tempSel: '22' },
    frequency: AcFrequency.ONCE,
    date: '2026-03-20',
    time: { startTime: '07:30', endTime: '' },
  };
  expect(acFormProblem(form, now)).toBeUndefined();
  // On the same day, 07:30 has already passed at 18:00, so a one-time schedule is refused.
  expect(acFormProblem({ ...form, date: '2026-03-02' }, now)).toBe('SCHEDULES.IN_THE_PAST');

  const completed = getAcInitialPayload(form, {}, true);
  const stored = { ...acScheduleOfForm(completed, now), id: 'a', isActive: false };
  // The chosen UV type is stored as the program, and the empty end time becomes null.
  expect(stored).toMatchObject({ scheduledProgram: form.programUVType, days: [4], end: null });
  // The service sends this to the unit, which may be off.
  expect(stored.setupStart).toMatchObject({
    parameters: { tempSel: '22', onOffStatus: '1' },
    attributes: { channel: 'mobileApp', origin: 'standardProgram' },
  });
  expect(isSmartTariffSchedule(stored.setupStart)).toBe(true);
  // Reopening and saving without a change has to give an equal schedule, or an untouched edit
  // would count as one.
  const reopened = getAcInitialPayload(formOfAcSchedule(stored), {}, true);
  expect(acScheduleOfForm(getAcPayloadOnEdit(reopened, stored, now), now)).toEqual(stored);
  // The same has to hold while the appliance's commands are missing.
  const withoutPrograms = getAcInitialPayload(formOfAcSchedule(stored), undefined);
  expect(acScheduleOfForm(getAcPayloadOnEdit(withoutPrograms, stored, now), now)).toEqual(stored);
  const storedAs = [{ maintenance: true }, { maintenance: false }, undefined];
  // Without programs, the stored flag decides; a new schedule has none and counts as not cleaning.
  expect(storedAs.map((known) => isCleaning(form, undefined, known))).toEqual([true, false, false]);
});

const what = { programName: 'ECO', temperature: 50, options: { mode: '2', edge: '1', extra: '' } };

// Time and days form one group, and program, temperature and options another: changing the minutes
// sends the hours and days too. Empty members, such as `extra` and a null `end`, don't count as
// differences.
test.each([
  ['half of the time is changed', { minutes: 45 }, { hours: 7, minutes: 45, days: ['0'] }],
  ['the temperature is changed', { temperature: 60 }, { ...what, temperature: 60 }],
  ['it’s renamed', { name: 'Mornings' }, { name: 'Mornings' }],
  ['nothing is changed', {}, {}],
  ['its members come in another order, without the empty ones', { options: { edge: '1', mode: '2' }, end: null }, {}],
])('an edited schedule sends what belongs together, and never whether it’s on: %s', (_, changes, sent) => {
  const shown = { name: '', ...what, hours: 7, minutes: 30, days: ['0'], isActive: true };
  expect(editedParts({ ...shown, ...changes }, shown)).toEqual(sent);
});

test('a cooking program’s duration', () => {
  const timed = { remainingTimes: { remainingTime: fixed('40') }, ancillaryParameters: { programType: fixed('C') } };
  // Without a known program, the duration comes from `prTime` alone, and 90 means 1 minute for
  // 'MW' but 90 for 'OV'.
  expect(['MW', 'OV'].map((type) => shownDuration(type, undefined, { prTime: '90' }))).toEqual([1, 90]);
  // The program's own 40 minutes apply until `prTime` overrides them. A program type that isn't
  // fixed gives null.
  expect(shownDuration('OV', timed)).toBe(40);
  expect(shownDuration('OV', timed, { prTime: '160' })).toBe(160);
  expect(shownDuration('OV', { ...timed, ancillaryParameters: { programType: { typology: 'enum' } } })).toBeNull();
});

// From seven to 19:00 is 720 minutes. A maximum of exactly 720 still allows that, and 700 or 600
// gives 0. In the list that ends at 750, the delay becomes the offered 750.
test.each([
  ['0..1440/1=0', 720],
  ['0..720/1=0', 720],
  ['0..700/1=0', 0],
  ['0|360|600*', 0],
  ['0|360|750*', 750],
  ['0', 0],
])('a program with the delays %s, asked at seven to wait until the evening, waits %i minutes', (delays, minutes) => {
  const now = new Date(2026, 5, 10, 7).getTime();
  expect(delayUntil('19:00', 0, now, readParameter(delays))).toBe(minutes);
});

test('what a delayed start adds to a program and to recipes', () => {
  const values = { tempSel: 'auto', preheatStatus: '0', tempSelEmployedProbe1: '70' };
  const base = mapSendCommandPayload('m', 'startProgram', {}, {}, values, 'OV', true);
  const sent = (cooking: Parameters<typeof delayedCommand>[2]) => delayedCommand(base, 90, cooking, cool());
  // `disableProbe` has no effect here, because the probe's values are replaced just for recipes.
  expect(sent({ disableProbe: true })).toMatchObject({
    parameters: { ...values, delayTime: '90' },
    lastActivity: { activityStarted: '90' },
  });
  // 'auto' isn't a number, so the recipe takes the program's default of 24.
  expect(sent({ isRecipe: true, disableProbe: true }).parameters).toEqual({
    tempSel: '24',
    preheatStatus: '1',
    tempSelEmployedProbe1: '0',
    zoneEmployedProbe1: '0',
    recipeId: 'NULL',
    delayTime: '90',
  });
  // An own recipe keeps its values, even 'auto', and gets just the recipe id and the delay.
  expect(sent({ lastProgram: { command: { sendCommandPayload: base } } }).parameters).toEqual({
    ...values,
    recipeId: 'uCreate',
    delayTime: '90',
  });
});
