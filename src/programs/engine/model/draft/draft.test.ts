/*
 * Follows drafts from opening to payload on models of the catalogue, some of them adapted to a
 * case. Most tests go through prepare, which opens a program, applies changes in turn and returns
 * the shown texts, the records, the figures and the payload of a start. The tables pair a chain of
 * changes with what should be shown or sent after it. They mostly match partially, so a value that
 * a case doesn't name isn't checked.
 */
import { beforeAll, expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import type { Model } from '@/appliances/catalogue/Model';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { dryers, garmentCabinets } from '@/appliances/catalogue/families/dryers';
import { laundryCentres } from '@/appliances/catalogue/families/laundryCentres';
import { washerDryers, washingMachines } from '@/appliances/catalogue/families/washers';
import { withNotes } from '@/appliances/catalogue/programs/extend';
import { eachProgram, type Notes } from '@/appliances/catalogue/programTable';
import { namedForUnit, withoutUnit } from '@/appliances/model/laundryUnits';
import { payloadOfStart } from '../../payloadOfStart';
import { machineOf } from '../../test/machineOf';
import { COMMAND_PROGRAMS_MAP } from '../options/commandProgramsMap';
import type { CommandSource, Values } from '../ProgramCommand';
import type { Changes } from '../rules/UpdateCommandParametersManager';
import { defeatsHygiene, givingUpHygiene, keepingHygiene } from '../tresk/hygienicOption';
import { blockedOptions, blockerOf, changeDraft } from './changeDraft';
import { commandToSend, unopenedToSend } from './commandToSend';
import { openDraft, type Opening } from './openDraft';
import { commandOf, cycleOf } from './ProgramDraft';
import { figuresOf, isChanged, rowsOf, rowText } from './readDraft';
import { speakEnglish } from '../../test/speakEnglish';

// Rows are compared as English texts, so the texts must be loaded before the first draft is read.
beforeAll(() => {
  speakEnglish();
  // As the maker's file has it.
  addTexts({ 'AUTODOSE.SETTING.TITLE_ECO': 'Eco ({{value}}%)' });
});

type Running = Pick<CommandSource, 'currentRunCommand'>;

/**
 * Opens a program and applies each entry of changes by its own call, so a later entry sees the
 * consequences of the earlier ones. The name goes without its PROGRAMS prefix and must be one that
 * the model has, as openDraft returns undefined for others.
 */
function prepare(
  model: Model,
  name: string,
  changes: Changes[] = [],
  parameters = {},
  opening: Opening & Running = {},
) {
  const machine = machineOf(model);
  // The opening is passed twice because it carries two things: currentRunCommand belongs to the
  // source, while options such as isOnlyWashing are read from the last argument.
  const opened = openDraft(machine, { ...opening, command: { programName: `PROGRAMS.${name}`, parameters } }, opening)!;
  const draft = changes.reduce((before, change) => changeDraft(machine, before, change), opened);
  const records = draft.command.parametersUIScreen;
  // A hidden row is left out rather than shown as empty, so a test can check with toEqual or
  // not.toHaveProperty that a parameter isn't shown.
  const reads = Object.fromEntries(
    Object.entries(records).flatMap(([key, row]) => (row?.isVisible ? [[key, rowText(row)]] : [])),
  );
  // The minutes for the payload come from the draft's own figures, so what is sent agrees with the
  // duration that the person sees.
  return {
    machine,
    draft,
    records,
    reads,
    payload: payloadOfStart(machine, commandToSend(machine, draft), figuresOf(machine, draft).minutes),
    ...figuresOf(machine, draft),
  };
}

const COTTON = 'WM_WD.RESISTANT_COTTON';
const { kormelPro: washerDryer, plovendar } = washerDryers;
const { vokra317: washer, kw63, fourTanks } = washingMachines;
const { best: dryer, plomb4k1: treskDryer } = dryers;
/** The model with these parameters in all of its programs. */
const having = (notes: Notes, model: Model): Model => ({
  ...model,
  // Wraps the function instead of its result, so the notes apply whatever attributes the programs
  // are asked for with.
  programs: (attributes) => eachProgram(model.programs(attributes), (program) => withNotes(program, notes)),
});
/**
 * Adds steam that is off at first, for cases where steam and dryness replace each other.
 */
const steamDryer = having({ steamLevel: 'off' }, dryers.kw63);
/**
 * A laundry centre with the attributes of a washer that has both dosing switches. It lets a test
 * compare the centre's washing unit with a washer on its own.
 */
const centre = { ...laundryCentres.lc, attributes: washingMachines.wash4k7.attributes };

// Each case names a model, a program, the changes in order and the rows expected afterwards. Some
// cases expect no effect: drying '0' on a dryer is refused because the program must dry, so the
// row still reads 'Cupboard dry', and temp '50' is passed over because the program doesn't offer
// it, which leaves 40.
test.each<[string, Model, string, Changes[], object]>([
  ['steam ends the drying', washerDryer, COTTON, [{ steamLevel: '1' }], { drying: 'Off', steamLevel: 'On' }],
  [
    'drying comes back at its own level',
    washerDryer,
    COTTON,
    [{ steamLevel: '1' }, { drying: '1' }],
    { drying: 'Cupboard dry', steamLevel: 'Off' },
  ],
  [
    'a time takes the place of the level',
    washerDryer,
    COTTON,
    [{ dryTimeMM: '60' }],
    { drying: '60\u00A0min', dryLevel: 'No drying' },
  ],
  ['a dryer goes on drying', dryer, 'TD.COTTON', [{ drying: '0' }], { drying: 'Cupboard dry' }],
  ['a dryer can steam instead', steamDryer, 'TD.COTTON', [{ steamLevel: '1' }], { drying: 'Off', steamLevel: 'On' }],
  [
    'a dryer opens with the steam that its program proposes',
    having({ steamLevel: 'on', dryLevel: '0*|1|2|3' }, dryers.kw63),
    'TD.COTTON',
    [],
    { drying: 'Off', steamLevel: 'On' },
  ],
  ['a fixed dryness stays', dryer, 'TD.WOOL', [{ dryLevel: '4' }], { drying: 'Hanger dry' }],
  [
    'one extra rinse at a time',
    washer,
    COTTON,
    [{ extraRinse1: '1' }, { extraRinse3: '1' }],
    { extraRinse: '3 extra rinses', extraRinse1: 'Off' },
  ],
  [
    'extra rinses go off together',
    washer,
    COTTON,
    [{ extraRinse2: '1' }, { extraRinse: '0' }],
    { extraRinse: 'Off', extraRinse2: 'Off' },
  ],
  ['a stain sets the temperature', washer, COTTON, [{ stainType: '1' }], { stainType: 'Blood', temp: '20\u00A0°C' }],
  [
    'a temperature clears the stain',
    washer,
    COTTON,
    [{ stainType: '1' }, { temp: '40' }],
    { stainType: 'Not selected' },
  ],
  ['a value that the program lacks is passed over', washer, COTTON, [{ temp: '50' }], { temp: '40\u00A0°C' }],
  [
    'one time option at a time',
    kw63,
    COTTON,
    [{ speedUpStatus: '1' }, { fastMode: '1' }, { strongStatus: '1' }],
    { fastMode: 'Off', strongStatus: 'On', speedUpStatus: 'On' },
  ],
  [
    'easy iron dries for the iron',
    dryer,
    'TD.COTTON',
    [{ anticrease: '1' }, { bestIroning: '1' }],
    { drying: 'Iron dry', anticrease: 'Off' },
  ],
  [
    'and gives the level back',
    dryer,
    'TD.COTTON',
    [{ bestIroning: '1' }, { bestIroning: '0' }],
    { drying: 'Cupboard dry' },
  ],
  [
    'another level ends easy iron',
    dryer,
    'TD.COTTON',
    [{ bestIroning: '1' }, { dryLevel: '4' }],
    { bestIroning: 'Off' },
  ],
  [
    'easy iron stays on where no level is for the iron',
    dryers.highLevels,
    'TD.COTTON',
    [{ dryLevel: '15' }, { bestIroning: '1' }],
    { drying: 'Extra dry', bestIroning: 'On' },
  ],
  [
    'hygiene takes the highest',
    treskDryer,
    'TD.COTTON',
    [{ dryTimeMM: '30' }, { sterilizationStatus: '1' }],
    { drying: 'Extra dry', tempLevel: 'High' },
  ],
  [
    'all-in-one tablets end the rest',
    dishwashers.q31,
    'DW.ECO',
    [{ halfLoad: '1' }, { threeInOne: '1' }],
    { halfLoad: 'Off', threeInOne: 'On' },
  ],
  [
    'a full cabinet has no short time',
    garmentCabinets.cabinet,
    'NC.SUITS',
    [{ timeLevelSet: '1' }, { clothesNumSet: '5' }],
    { timeLevelSet: '50m', prCode: 'Refresh' },
  ],
  [
    'two detergents never dose together',
    fourTanks,
    COTTON,
    [{ autodosePercentBox3: '70' }],
    { autodosePercentBox1: 'Off', autodosePercentBox2: 'Standard', autodosePercentBox3: 'Eco (70%)' },
  ],
  [
    'a dose is told',
    washingMachines.doseLevels,
    COTTON,
    [{ detergentPercent: '70' }],
    { detergentPercent: 'Eco (70%)' },
  ],
  [
    'a series has its own words for a level',
    dryers.highLevels,
    'TD.COTTON',
    [{ dryLevel: '13' }],
    { drying: 'Ready to wear' },
  ],
  ['the fabric is asked for', dryers.kw63, 'TD.REFRESH', [{ texture: '4' }], { texture: 'Wool' }],
])('%s', (_, model, name, changes, expected) => {
  expect(prepare(model, name, changes).reads).toMatchObject(expected);
});

/**
 * Values as a run with hygienic drying leaves them. Opened from these, a draft holds the result of
 * that choice but not what was set before it.
 */
const hygienic = { dryLevel: '3', tempLevel: '4', sterilizationStatus: '1' };
const DELICATES = 'TD.DELICATES';

// Each case makes a choice, takes it back and checks what would be sent. A choice made in the
// draft gives back the values from before it: temp 30 returns after two stains. One that came with
// the last run has no earlier values to return to, so stored stain 10 at 60 ends at 40, the
// temperature that the program opens with. Applying keepingHygiene twice checks that the second
// time doesn't overwrite the remembered values.
test.each<[string, Model, string, Values, Changes[], Values]>([
  [
    'stains',
    washer,
    COTTON,
    {},
    [{ temp: '30' }, { stainType: '1' }, { stainType: '10' }, { stainType: '0' }],
    { temp: '30' },
  ],
  [
    'the stain of its last run',
    washer,
    COTTON,
    { stainType: '10', temp: '60' },
    [{ stainType: '1' }, { stainType: '0' }],
    { temp: '40' },
  ],
  [
    'the detergent for delicates',
    fourTanks,
    COTTON,
    {},
    [{ autodosePercentBox1: '120' }, { autodosePercentBox3: '70' }, { autodosePercentBox3: '0' }],
    { autodosePercentBox1: '120', autodosePercentBox2: '100' },
  ],
  [
    'that detergent where a tank can only be off',
    having({ autodosePercentBox1: '0|100*' }, fourTanks),
    COTTON,
    {},
    [{ autodosePercentBox3: '70' }, { autodosePercentBox3: '0' }],
    { autodosePercentBox1: '100' },
  ],
  [
    'hygienic drying',
    dryers.kw63,
    DELICATES,
    {},
    [{ tempLevel: '1' }, { dryTimeMM: '30' }, keepingHygiene, keepingHygiene, { sterilizationStatus: '0' }],
    { tempLevel: '1', dryTimeMM: '30', dryLevel: '0' },
  ],
  [
    'hygienic drying, with another time chosen meanwhile in a program without levels,',
    having({ dryLevel: '0*|11', dryTimeMM: '30|60|90*' }, treskDryer),
    DELICATES,
    {},
    [keepingHygiene, { dryTimeMM: '30' }, { sterilizationStatus: '0' }],
    { dryTimeMM: '30' },
  ],
  [
    'the hygienic drying of its last run',
    dryers.kw63,
    DELICATES,
    hygienic,
    [{ sterilizationStatus: '0' }],
    { tempLevel: '3', dryLevel: '2' },
  ],
  [
    'hygienic drying after easy iron',
    dryers.kw63,
    DELICATES,
    {},
    [{ bestIroning: '1' }, keepingHygiene, { sterilizationStatus: '0' }],
    { bestIroning: '1', dryLevel: '1' },
  ],
  [
    'hygienic drying after steam',
    steamDryer,
    DELICATES,
    {},
    [{ steamLevel: '1' }, keepingHygiene, { sterilizationStatus: '0' }],
    { steamLevel: '1', dryLevel: '0' },
  ],
  [
    'the easy iron of its last run',
    dryers.kw63,
    DELICATES,
    { dryLevel: '1', bestIroning: '1' },
    [{ bestIroning: '0' }],
    { dryLevel: '2' },
  ],
  [
    'both',
    dryers.kw63,
    DELICATES,
    hygienic,
    [{ sterilizationStatus: '0' }, { bestIroning: '1' }, { bestIroning: '0' }],
    { dryLevel: '2' },
  ],
  [
    'easy iron where it sets no level',
    dryers.highLevels,
    'TD.COTTON',
    {},
    [{ dryLevel: '15' }, { bestIroning: '1' }, { bestIroning: '0' }],
    { dryLevel: '15' },
  ],
  [
    'one basket alone',
    dishwashers.q42,
    'DW.INTENSIVE',
    {},
    [{ diverterLevel: '1' }, { diverterLevel: '6' }, { powerWash: '1' }],
    { halfLoad: '0', powerWash: '1' },
  ],
])('taking back %s ends as before it', (_, model, name, opened, changes, expected) => {
  // The parameters that the program is opened with stand before the changes in the table but after
  // them in the call.
  expect(prepare(model, name, changes, opened).payload.parameters).toMatchObject(expected);
});

test('a row calls a dose by its short name, where its level has one', () => {
  const row = prepare(washingMachines.doseLevels, COTTON, [{ detergentPercent: '70' }]).records.detergentPercent!;
  // The short label is put on each option by hand. Without it the same row reads 'Eco (70%)', as
  // the table of rows expects, so this shows that the external label takes precedence.
  const options = row.options.map((option) => ({ ...option, additionalInfo: { externalLabel: 'Eco' } }));
  expect(rowText({ ...row, options })).toBe('Eco');
});

// Checks the parameters that this platform needs beyond the person's choice. By level, the
// program's duration goes along as the time: level 1 is sent with 125 in both time fields. By time
// it is the reverse: 60 minutes are sent with level 11, which the person never chose.
test.each<[string, Model, string, Changes[], object]>([
  [
    'a dryer by level',
    treskDryer,
    'TD.COTTON',
    [{ dryLevel: '1' }],
    { dryLevel: '1', dryTimeMM: '125', remainingTimeMM: '125', dryProgFlag: '1' },
  ],
  [
    'a dryer by time',
    treskDryer,
    'TD.COTTON',
    [{ dryTimeMM: '60' }],
    { dryLevel: '11', dryTimeMM: '60', remainingTimeMM: '60' },
  ],
  [
    'the time that a program proposes',
    having({ dryLevel: '1|2|3|4|11*', dryTimeMM: '0|30|60*' }, treskDryer),
    'TD.COTTON',
    [],
    { dryLevel: '11', dryTimeMM: '60' },
  ],
  [
    'the steam that a program proposes',
    having({ dryLevel: '1|2|3|4|11*', steamLevel: 'on' }, treskDryer),
    'TD.COTTON',
    [],
    { dryLevel: '11', dryTimeMM: '0', steamLevel: '1' },
  ],
  ['no drying', plovendar, COTTON, [{ drying: '0' }], { dryLevel: '0', dryLevelAllowed: '0', dryProgFlag: '0' }],
  ['tumbling', plovendar, COTTON, [{ permanentPressStatus: '1' }], { antiCreaseTime: '360' }],
  ['the heat that its rules give to wool', plovendar, 'WM_WD.VQP_E_STROVA', [{ eStrova: 'H4' }], { tempLevel: '1' }],
  ['the same on every series', washerDryers.wash4k1, 'WM_WD.VQP_E_STROVA', [{ eStrova: 'H4' }], { tempLevel: '1' }],
])('the platform VQP is told %s', (_, model, name, changes, expected) => {
  expect(prepare(model, name, changes).payload.parameters).toMatchObject(expected);
});

// The last two columns are the detergent switch as sent for cotton and for the cleaning program.
// Where a washer has switches, the cleaning program must send '0' instead of leaving the switch
// out, or the washer would keep its last setting. Washers without switches must get undefined in
// both, since an "off" could end their dosing.
test.each<[string, Model, unknown, unknown]>([
  ['two switches', washingMachines.wash4k7, '1', '0'],
  ['two switches in a laundry centre', centre, '1', '0'],
  ['levels', washingMachines.doseLevels, undefined, undefined],
  ['four tanks', fourTanks, undefined, undefined],
])('a washer that doses by %s is told of its switches in every program, and of no others', (_, model, ...told) => {
  const names = [COTTON, 'WM_WD.AUTOCLEAN'];
  // The centre's parameters carry a unit prefix. Taking it off lets one expectation serve both
  // kinds of appliance.
  const sent = names.map((name) => withoutUnit(prepare(model, name).payload.parameters));
  expect(sent.map(({ autoDetergentStatus }) => autoDetergentStatus)).toEqual(told);
});

/** The model with a dictionary that lacks this member everywhere. */
function lacking(member: 'incrementValue' | 'defaultValue', model: Model): Model {
  // A replacer that returns undefined makes JSON.stringify omit the member, at whatever depth it
  // is.
  const text = JSON.stringify(model.programs(model.attributes), (key, value: unknown) =>
    key === member ? undefined : value,
  );
  // Parsing on each call gives each caller its own copy. The attributes of the call are ignored,
  // as the text was made with those of the model.
  return { ...model, programs: () => JSON.parse(text) as ReturnType<Model['programs']> };
}

// Without an increment, generateRange works out its own step, and the spin speed must still be
// among the values. For a span of 1400, say, 1400 / 20 is 70, which is rounded up to a step of
// 100. Without defaults, an option must still be there to switch on.
test.each<[string, Model, string, Changes[], Values]>([
  [
    'steps',
    lacking('incrementValue', washer),
    COTTON,
    [{ prewash: '1' }],
    { prewash: 'On', spinSpeed: '1400\u00A0rpm' },
  ],
  ['defaults', lacking('defaultValue', dishwashers.q42), 'DW.UNIVERSAL', [{ extraDry: '1' }], { extraDry: 'On' }],
])('where the dictionary lacks %s, a choice is shown and sent all the same', (_, model, name, changes, shown) => {
  const { payload, reads } = prepare(model, name, changes);
  expect(reads).toMatchObject(shown);
  // The single change of each case doubles as the expected payload, so a case with more changes
  // would have only its first one checked here.
  expect(payload.parameters).toMatchObject(changes[0]!);
});

test('duration, load and badge follow the options', () => {
  expect(prepare(washerDryer, COTTON)).toMatchObject({ minutes: 295, loadCapacity: '6' });
  // Without drying the drum may hold more, so the load goes up from 6 to 9 while the time falls,
  // although the prewash adds to it.
  const cold = prepare(washerDryer, COTTON, [{ drying: '0' }, { temp: '20' }, { prewash: '1' }]);
  expect(cold).toMatchObject({ minutes: 161, loadCapacity: '9', records: { temp: { badge: [{ type: 'ECO' }] } } });
  // Choosing a stain also moves the temperature. Once the person sets 30 the row must have no
  // badge, so badges have to be worked out again after each change.
  expect(prepare(washerDryer, COTTON, [{ stainType: '1' }, { temp: '30' }]).records.temp?.badge).toEqual([]);
});

test('an old start is reopened without its delay and without what the program no longer takes', () => {
  // Three kinds of stored value meet here. Temperature 50 isn't offered and gives way to 40, the
  // number 800 is kept but becomes a text, and the delay is sent as '0' because a start is
  // immediate. The stored start names no dryness, so it counts as a wash alone, whereas without
  // stored parameters this program opens with drying.
  const { payload, draft } = prepare(washerDryer, COTTON, [], { temp: '50', spinSpeed: 800, delayTime: '300' });
  expect(payload.parameters).toMatchObject({ temp: '40', spinSpeed: '800', delayTime: '0', dryLevel: '0' });
  // Replacing outdated values while opening doesn't count as a change by the person.
  expect(isChanged(draft)).toBe(false);
  expect(isChanged(prepare(washer, COTTON, [{ temp: '60' }]).draft)).toBe(true);
  // Going to 60 and back to 40 leaves the draft unchanged, so isChanged has to compare values and
  // not note that something was touched.
  expect(isChanged(prepare(washer, COTTON, [{ temp: '60' }, { temp: '40' }]).draft)).toBe(false);
});

test('opened for washing only, a program that can dry does not; one that only dries does', () => {
  const only = { isOnlyWashing: true };
  // The same option has two outcomes: cotton can do without its drying, but a program that only
  // dries would have nothing left to do.
  expect(prepare(washerDryer, COTTON, [], {}, only).reads.drying).toBe('Off');
  expect(prepare(washerDryer, 'WM_WD.DRY_COTTON', [], {}, only).reads.drying).toBe('Cupboard dry');
});

test('a running cycle shows what it carries, and the stain that was chosen on the machine', () => {
  const currentRunCommand = { parameters: { temp: '60', stainType: '10' }, attributes: { channel: 'appliance' } };
  const { reads, records } = prepare(washer, COTTON, [], {}, { currentRunCommand });
  // An exact match, as a running cycle must show no rows for parameters that it doesn't carry.
  expect(reads).toEqual({ temp: '60\u00A0°C', stainType: 'Wine' });
  // Only the stain in use remains as an option, because there is nothing to choose during a run.
  expect(records.stainType?.options).toMatchObject([{ isSelected: true, additionalInfo: { temp: 60, time: 14 } }]);
  // Stain '0' is a value that the cycle carries, so its row stays and reads 'Not selected' instead
  // of vanishing.
  const unstained = { ...currentRunCommand, parameters: { stainType: '0' } };
  expect(prepare(washer, COTTON, [], {}, { currentRunCommand: unstained }).reads.stainType).toBe('Not selected');
});

test.each<[Changes, string]>([
  [{ dryTimeMM: '60' }, '60\u00A0min'],
  [{ dryLevel: '4' }, 'Extra dry'],
])('a dryer that was started with %j shows the same drying and figures while it runs', (change, drying) => {
  // The payload of a start is fed back as the running command. A start by level also carries a
  // time, so the reader must not take that time for the person's choice; a start by time must come
  // back as a time.
  const { payload: currentRunCommand, minutes, energy } = prepare(treskDryer, 'TD.COTTON', [change]);
  const running = prepare(treskDryer, 'TD.COTTON', [], {}, { currentRunCommand });
  expect(running).toMatchObject({ reads: { drying }, minutes, energy });
});

const fabricDryer = dryers.kw63.programs(dryers.kw63.attributes);
/**
 * A centre whose dictionary has a single program, borrowed from a dryer. Its parameters are
 * renamed with the dryer unit's prefix, so the case fails if the prefix isn't removed on the way
 * in or put back on the way out.
 */
const fabricCentre: Model = {
  ...laundryCentres.lc,
  programs: () => ({
    'PROGRAMS.TD.REFRESH': {
      ...fabricDryer['PROGRAMS.TD.REFRESH'],
      parameters: namedForUnit('TD', fabricDryer['PROGRAMS.TD.REFRESH']!.parameters!),
    },
  }),
};

test.each<[string, Model, string, Changes, Values]>([
  ['a fabric', dryers.kw63, 'TD.REFRESH', { texture: '4' }, { texture: 'Wool' }],
  ["a fabric in a laundry centre's dryer", fabricCentre, 'TD.REFRESH', { texture: '4' }, { texture: 'Wool' }],
  ['a tank that is off', fourTanks, COTTON, { autodosePercentBox1: '0' }, { autodosePercentBox1: 'Off' }],
  ["a series' own dryness", dryers.highLevels, 'TD.COTTON', { dryLevel: '13' }, { drying: 'Ready to wear' }],
])('%s is shown while it runs, and kept for the next start', (_, model, name, change, shown) => {
  const { payload, machine } = prepare(model, name, [change]);
  const running = prepare(model, name, [], {}, { currentRunCommand: payload });
  expect(running.reads).toMatchObject(shown);
  // commandOf drops the records and the running mark, so this opens an ordinary draft from what
  // the cycle showed. A value that was only displayed but not kept in the command would be lost
  // here.
  const next = commandToSend(machine, openDraft(machine, commandOf(running.draft))!);
  expect(next.command.parameters).toMatchObject(change);
});

// Tea and coffee both have stain value 3 and temperature 40, so the parameters alone can't tell
// them apart. The label is passed as info with the change and must outlast saving, although
// commandOf removes the records in which it is shown.
test('stains that share a value are told apart by their label, also when a favourite is opened again', () => {
  const { machine, draft } = prepare(washer, COTTON);
  const label = 'STAIN_TYPE_LIST.STAINS.TEA';
  const forTea = changeDraft(machine, draft, { stainType: '3' }, { temp: 40, label });
  // The same checks run on the draft as changed and on one opened again from its saved form.
  for (const { command } of [forTea, openDraft(machine, commandOf(forTea))!]) {
    const { options, optionLabelSelected } = command.parametersUIScreen.stainType!;
    expect(options.filter(({ isSelected }) => isSelected)).toMatchObject([{ label }]);
    expect(optionLabelSelected).toBe(label);
  }
  // Another temperature clears the stain, and the key that names it has to go as well, or a later
  // opening could bring the label back.
  expect(changeDraft(machine, forTea, { temp: '30' }).command.ancillaryParameters.stainTypeKey).toBe('NONE');

  const saved = openDraft(machine, commandOf(forTea))!;
  const choose = (before: typeof saved, stain: string) =>
    changeDraft(machine, before, { stainType: '3' }, { temp: 40, label: `STAIN_TYPE_LIST.STAINS.${stain}` });
  const forCoffee = choose(saved, 'COFFEE');
  // Switching from tea to coffee leaves the same stain value and temperature, yet it must count as
  // a change. Choosing tea again restores the saved state, so the last result is false.
  expect([saved, forCoffee, choose(forCoffee, 'TEA')].map(isChanged)).toEqual([false, true, false]);
});

// A start from a card skips the detail page, but unopenedToSend opens a draft behind the scenes,
// so the stored values pass through the same rules. Stored values may contradict each other: level
// 3 with dryProgFlag '0' is sent with '1', as the flag has to follow the level.
test.each<[string, Model, string, Values, object]>([
  ['a time', treskDryer, 'TD.COTTON', { dryLevel: '0', dryTimeMM: '60' }, { dryLevel: '11', dryTimeMM: '60' }],
  [
    'a time, where there is no dryness to choose',
    having({ dryLevel: '11*', dryTimeMM: '30|60*' }, treskDryer),
    'TD.COTTON',
    { dryLevel: '11', dryTimeMM: '30' },
    { dryLevel: '11', dryTimeMM: '30' },
  ],
  ['a level', treskDryer, 'TD.COTTON', { dryLevel: '1' }, { dryLevel: '1', dryTimeMM: '125' }],
  ['drying', plovendar, COTTON, { temp: '60', dryLevel: '3', dryProgFlag: '0' }, { temp: '60', dryProgFlag: '1' }],
  ['no drying', plovendar, COTTON, { temp: '60' }, { dryLevel: '0', dryProgFlag: '0' }],
])(
  'started from a card with %s, the platform VQP is told as much as from a detail',
  (_, model, name, parameters, sent) => {
    const source = { command: { programName: `PROGRAMS.${name}`, parameters } };
    expect(unopenedToSend(machineOf(model), source).command?.parameters).toMatchObject(sent);
  },
);

// The blocked options and their blockers are matched by position. With halfLoad and extraDry both
// on, switching extraDry off is enough to free express, and switching halfLoad off is enough to
// free openDoor. The last model blocks nothing, so its lists are empty.
test.each<[Model, Changes[], string[], string[]]>([
  [dishwashers.q42, [{ express: '1' }], ['extraDry', 'openDoor'], ['express', 'express']],
  [dishwashers.q31, [{ express: '1' }], ['extraDry', 'openDoor'], ['express', 'express']],
  [dishwashers.q31, [{ halfLoad: '1' }, { extraDry: '1' }], ['express', 'openDoor'], ['extraDry', 'halfLoad']],
  [dishwashers.q36, [{ express: '1' }], [], []],
])('dishwasher options that do not combine (%#)', (model, changes, expected, blockers) => {
  const { machine, draft } = prepare(model, 'DW.UNIVERSAL', changes);
  expect(blockedOptions(machine, draft)).toEqual(expected);
  expect(expected.map((key) => blockerOf(machine, draft, key))).toEqual(blockers);
  // toBe compares identity: a refused change must hand back the very same draft, not an equal
  // copy.
  for (const key of expected) expect(changeDraft(machine, draft, { [key]: '1' })).toBe(draft);
});

test('a choice that defeats hygienic drying is either taken back or outlives it', () => {
  // Level 2 is chosen after hygienic drying and defeats it. From this one draft the test takes
  // both ways out: keeping hygiene, or giving it up for the new level.
  const { machine, draft } = prepare(treskDryer, 'TD.COTTON', [keepingHygiene, { dryLevel: '2' }]);
  const { program } = cycleOf(machine, draft.command.programName);
  const after = (changes: Changes) => changeDraft(machine, draft, changes).command.parameters;
  expect(defeatsHygiene(program, draft.command.parameters)).toBe(true);
  expect(defeatsHygiene(program, after(keepingHygiene))).toBe(false);
  // Giving hygiene up keeps the level just chosen, and the heat stays at 4. Merely switching
  // sterilizationStatus off would instead bring back what was set before it.
  expect(after(givingUpHygiene(draft.command.parameters))).toMatchObject({
    sterilizationStatus: '0',
    dryLevel: '2',
    tempLevel: '4',
  });
});

/**
 * A cabinet that steams by default and also offers levels, heat and hygiene. The table below needs
 * it for a case in which steam and a dryness are on together.
 */
const steamsAndDries = having(
  { steamLevel: 'on', dryLevel: '1|2*|3', tempLevel: '1|2*|3', sterilizationStatus: 'off' },
  garmentCabinets.cabinet,
);

// The last two columns are the choice made after hygienic drying and the values that must
// accompany it once hygiene is given up. Easy ironing brings level 1 and steam brings level 0, so
// restoring the earlier dryness would break either.
test.each<[string, Model, string, Changes, Values]>([
  ['easy ironing', steamDryer, 'TD.COTTON', { bestIroning: '1' }, { dryLevel: '1' }],
  ['steam', steamDryer, 'TD.COTTON', { steamLevel: '1' }, { dryLevel: '0' }],
  ['drying after steam', steamsAndDries, 'NC.SHIRTS', { dryLevel: '1' }, { steamLevel: '1' }],
])('%s outlives the hygienic drying that was given up for it', (_, model, name, choice, drying) => {
  const { machine, draft } = prepare(model, name, [keepingHygiene, choice]);
  const { parameters } = changeDraft(machine, draft, givingUpHygiene(draft.command.parameters)).command;
  expect(parameters).toMatchObject({ sterilizationStatus: '0', ...choice, ...drying });
});

test('what a model or brand lacks has no row', () => {
  expect(rowsOf(prepare(washer, COTTON).draft, 'autodose')).toEqual([]);
  expect(prepare(dryers.kw5, 'TD.COTTON').reads).not.toHaveProperty('bestIroning');
  expect(prepare(kw63, COTTON).reads).not.toHaveProperty('permanentPressStatus');
  expect(prepare(garmentCabinets.cabinet, 'NC.SHIRTS').draft).toSatisfy(
    (draft) => rowsOf(draft, 'main')[0]?.key === 'clothesNumSet',
  );
  // A dryer's program isn't in a washer's dictionary, so no draft is opened. unopenedToSend relies
  // on this result to pass the source on as it came.
  expect(openDraft(machineOf(washer), { command: { programName: 'PROGRAMS.TD.COTTON' } })).toBeUndefined();
});

test('only a wash is said to rest at night', () => {
  // The centre is asked about both of its units. It must give a text for a wash and none for a
  // dryer program, so the unit that runs the program decides and not the type of the appliance.
  const aboutNight = (model: Model, name: string) => prepare(model, name).records.goodNight?.description;
  expect([washer, centre].map((model) => aboutNight(model, COTTON))).not.toContain('');
  expect([dryer, centre].map((model) => aboutNight(model, 'TD.COTTON'))).toEqual(['', '']);
});

test('the catalogue of options is the same after any draft', () => {
  // The map is shared by the drafts, so a rule that wrote into it would alter programs opened
  // later. The copy has to be deep: a second reference would change along with the map and still
  // compare as equal.
  const before = structuredClone(COMMAND_PROGRAMS_MAP);
  prepare(plovendar, COTTON, [{ temp: '20' }, { stainType: '2' }, { dryLevel: '1' }, { extraRinse1: '1' }]);
  expect(COMMAND_PROGRAMS_MAP).toEqual(before);
});

// The half load can be told by several parameters, and these must agree in the payload whichever
// of them was changed. On the q42, diverter 1 alone gives halfLoad '1', and going back to a full
// load returns the diverter to 6. With power wash on, the same diverter choice must have no
// effect.
test.each<[string, Model, Changes[], Values, Values]>([
  ['a basket is a half load', dishwashers.halfLoadPro, [{ halfLoadPro: '2' }], {}, { halfLoad: '1', halfLoadPro: '2' }],
  ['no basket is none', dishwashers.halfLoadPro, [{ halfLoadPro: '2' }, { halfLoadPro: '0' }], {}, { halfLoad: '0' }],
  ['a suggested one is in both', dishwashers.halfLoadPro, [], { halfLoad: '1' }, { halfLoad: '1', halfLoadPro: '6' }],
  ['the diverter halves the load', dishwashers.q42, [{ diverterLevel: '1' }], {}, { halfLoad: '1' }],
  ['a full load needs both', dishwashers.q42, [{ diverterLevel: '1' }, { halfLoad: '0' }], {}, { diverterLevel: '6' }],
  [
    'power wash rules one basket out',
    dishwashers.q42,
    [{ powerWash: '1' }, { diverterLevel: '1' }],
    {},
    { halfLoad: '0', diverterLevel: '6' },
  ],
])('half load: %s', (_, model, changes, parameters, sent) => {
  expect(prepare(model, 'DW.INTENSIVE', changes, parameters).payload.parameters).toMatchObject(sent);
});

test('a running cycle can’t be changed, and doesn’t affect the saved program', () => {
  const { draft } = prepare(
    washer,
    COTTON,
    [{ temp: '30' }],
    {},
    { currentRunCommand: { parameters: { temp: '60' } } },
  );
  // The change to 30 is refused because the draft is running, so the temperature of the cycle
  // stands.
  expect(draft.command.parameters.temp).toBe('60');
  // The fields that serve only the UI, such as draftFor and isRunning, must not get into a
  // favourite.
  expect(Object.keys(commandOf(draft))).toEqual(['command']);
});
