/*
 * Checks the rules behind the detail screens against appliances from the catalogue: which choices
 * a row offers, what a switch changes, which doses and figures are shown and where a delayed start
 * leads. The tests build a real machine and draft and send changes through changeDraft, so they
 * also cover how the rules and the engine fit together. Expected labels are in English, which is
 * why the language is set before the first test.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { dryers, garmentCabinets } from '@/appliances/catalogue/families/dryers';
import { washerDryers, washingMachines } from '@/appliances/catalogue/families/washers';
import type { Model } from '@/appliances/catalogue/Model';
import { canSwitchDryingOff, changeDraft } from '../../engine/model/draft/changeDraft';
import { openDraft } from '../../engine/model/draft/openDraft';
import type { ProgramDraft } from '../../engine/model/draft/ProgramDraft';
import { figuresOf, rowsOf } from '../../engine/model/draft/readDraft';
import { PAGE_CLUSTERS } from '../../engine/model/options/optionRows';
import { machineOf } from '../../engine/test/machineOf';
import { speakEnglish } from '../../engine/test/speakEnglish';
import { listedDoses, suggestedDoses } from './doses';
import { getBottomSheetData } from './getBottomSheetData';
import { getItemValue } from './itemLabels';
import { tankBadge } from './levelBadges';
import { isChangeable, optionChoices } from './optionChoices';
import { resultFigures } from './resultFigures';
import { scheduleRoute, type EnergyFacts } from './scheduleRoute';
import { changedOptions, extraOptions, isSwitchRow, switchPress } from './switchRows';

const COTTON = 'PROGRAMS.WM_WD.RESISTANT_COTTON';

beforeAll(speakEnglish);

/**
 * Opens a program as its page would and then applies the changes, so that the draft has been
 * through the engine's own rules. The program must exist on the model, as a missing draft isn't
 * caught here.
 */
function opened(model: Model, programName = COTTON, changes: Record<string, string> = {}) {
  const machine = machineOf(model);
  return { machine, draft: changeDraft(machine, openDraft(machine, { command: { programName } })!, changes) };
}
const rowOf = (draft: ProgramDraft, key: string) => draft.command.parametersUIScreen[key]!;

test.each([
  ['a washer-dryer', washerDryers.lindraPro, COTTON],
  ['a washer-dryer on VQP', washerDryers.plovendar, COTTON],
  ['refreshing', washerDryers.plovendar, 'PROGRAMS.WM_WD.VQP_E_STROVA'],
  ['four tanks', washingMachines.fourTanks, COTTON],
  ['dose levels', washingMachines.doseLevels, COTTON],
  ['a dryer', dryers.kw63, 'PROGRAMS.TD.COTTON'],
  ['numbered drying times', dryers.kormel, 'PROGRAMS.TD.COTTON'],
])('%s: whatever is offered can be read, and is the current choice once it is taken', (_, model, programName) => {
  const { machine, draft } = opened(model, programName);
  // Worked out once from the untouched draft and used again after each change, so a row is judged
  // by the same rule before and after.
  const canBeOff = canSwitchDryingOff(machine, draft);
  const rows = PAGE_CLUSTERS.flatMap((cluster) => rowsOf(draft, cluster)).filter(
    (row) => !isSwitchRow(row) && isChangeable(draft, row, canBeOff),
  );
  // Without this, a filter that let nothing through would make the loop below pass without
  // checking a row.
  expect(rows).not.toEqual([]);
  for (const row of rows) {
    const { lists, off, current } = optionChoices(draft, row, canBeOff);
    expect(current, row.key).toBeDefined();
    // The choice that switches a row off is kept apart from the lists, so it is added here to be
    // tried like the others.
    for (const { id, key, value, info, label } of [...lists.flatMap(({ choices }) => choices), ...(off ? [off] : [])]) {
      const after = changeDraft(machine, draft, { [key]: value }, info);
      // The row is looked up again in the changed draft, as the old one still holds the earlier
      // value.
      expect(optionChoices(after, rowOf(after, row.key), canBeOff).current?.id).toBe(id);
      // Rejects an empty label, a text key that was left untranslated, such as one containing
      // WM_WD, and a missing part that was printed as undefined.
      expect(label).not.toMatch(/^$|[A-Z]_|undefined/);
    }
  }
});

test('drying that a program doesn’t propose is added at the level that it allows', () => {
  // A copy, because the catalogue is shared with the other tests and the default is overwritten
  // next.
  const programs = structuredClone(washerDryers.plovendar.programs(washerDryers.plovendar.attributes));
  programs[COTTON]!.parameters!.dryLevel!.defaultValue = '0';
  const { machine, draft } = opened({ ...washerDryers.plovendar, programs: () => programs });
  // The default of 0 means no drying, so the proposal has to come from the levels that the program
  // allows, here 3. Switching drying on must then set that same level.
  expect(optionChoices(draft, rowOf(draft, 'drying'), true).proposed).toMatchObject({ key: 'dryLevel', value: '3' });
  expect(changeDraft(machine, draft, { drying: '1' }).command.parameters.dryLevel).toBe('3');
});

test('a fixed dryness and a single temperature leave nothing to choose', () => {
  const wool = opened(dryers.kw5, 'PROGRAMS.TD.WOOL').draft;
  const eco = opened(washingMachines.kw5, 'PROGRAMS.WM_WD.ECO_40_60_NEW_ENERGY_LABEL').draft;
  expect([isChangeable(wool, rowOf(wool, 'drying'), false), isChangeable(eco, rowOf(eco, 'temp'), false)]).toEqual([
    false,
    false,
  ]);
});

// The columns are the options already on, the one pressed, the values to send and whether to
// explain. Pressing speedUpStatus while fastMode is on sends both, fastMode as 0, and is explained
// because another option goes off. Prewash gets along with fastMode, so only its own value is
// sent.
test.each([
  [{}, 'fastMode', { fastMode: '1' }, false],
  [{ fastMode: '1' }, 'fastMode', { fastMode: '0' }, false],
  [{ fastMode: '1' }, 'speedUpStatus', { fastMode: '0', speedUpStatus: '1' }, true],
  [{ speedUpStatus: '1' }, 'intensiveMode', { speedUpStatus: '0', intensiveMode: '1' }, true],
  [{ fastMode: '1' }, 'prewash', { prewash: '1' }, false],
])('with %o a press on %s', (before, key, values, isExplained) => {
  const { draft } = opened(washingMachines.kw63, COTTON, before);
  expect(switchPress(draft, rowOf(draft, key))).toEqual({ values, isExplained });
});

test('what was added has a chip, which takes it back', () => {
  const { machine, draft } = opened(washerDryers.plovendar, COTTON, {
    tresk_SoakPrewashSelection: '2',
    extraRinse2: '1',
  });
  // The screen rows that already have their own place would go in the empty list, so here no
  // option is left out.
  const chipsOf = (shown: ProgramDraft) => changedOptions(extraOptions(shown, []));
  expect(chipsOf(draft).map(({ title }) => title)).toEqual(['Soak', '2 extra rinses']);
  // Each reset is applied to the result of the one before. The end has to equal the program as it
  // was opened, which shows that a chip leaves no side effects behind.
  const reset = chipsOf(draft).reduce((before, chip) => changeDraft(machine, before, chip.reset), draft);
  expect(reset.command.parameters).toEqual(opened(washerDryers.plovendar).draft.command.parameters);
});

// False means that a detergent is listed but doesn't suit, and a missing key that it isn't listed
// at all. At 20 degrees powder is listed as unsuitable, at 90 liquid is gone, and the last model
// lists none.
test.each([
  ['20', washingMachines.kw5, { LIQUID: true, POWDER: false }],
  ['40', washingMachines.kw5, { LIQUID: true, POWDER: true }],
  ['60', washingMachines.kw5, { LIQUID: true, POWDER: true }],
  ['90', washingMachines.kw5, { POWDER: true }],
  ['40', washingMachines.vokra529, {}],
])('the detergents that are listed at %s degrees, and whether they suit', (temp, model, kinds) => {
  const listed = listedDoses(suggestedDoses(opened(model, COTTON, { temp }).draft.command));
  expect(Object.fromEntries(listed.map(({ kind, suitsTemperature }) => [kind, suitsTemperature]))).toEqual(kinds);
});

describe('the figures', () => {
  // The keys are compared as a list, so their order counts as well as which figures appear.
  test.each([
    [washingMachines.kw5, COTTON, { steamLevel: '1' }, [1, 2, 3, 4, 5, 6]],
    [washingMachines.kw5, 'PROGRAMS.WM_WD.PETS', {}, [1, 2, 3, 4, 5, 7]],
    [washingMachines.kw5, 'PROGRAMS.WM_WD.AUTOCLEAN', {}, [2, 3, 4]],
    [washerDryers.lindraPro, 'PROGRAMS.WM_WD.DRY_COTTON', {}, [1, 2, 4]],
    [dryers.kw5, 'PROGRAMS.TD.CHECKUP', {}, [2]],
    [dishwashers.q36, 'PROGRAMS.DW.DISHWASHER_CARE', {}, [2, 3]],
    [garmentCabinets.cabinet, 'PROGRAMS.NC.SUITS', {}, [2]],
  ])('are those that the program has: %#', (model, programName, changes, keys) => {
    const { machine, draft } = opened(model, programName, changes);
    const result = {
      type: machine.appliance.applianceTypeName,
      command: draft.command,
      figures: figuresOf(machine, draft),
    };
    expect(resultFigures(result).map(({ key }) => key)).toEqual(keys);
  });

  test('of the sheet leave out what is not known', () => {
    // Energy and water of 0 count as unknown and are left out, while 65 minutes become 1h 05m.
    // Whitespace is evened out because the texts may contain non-breaking spaces, which would fail
    // the comparison.
    const items = getBottomSheetData({ loadCapacity: '2.5', energy: 0, water: 0, minutes: 65 });
    expect(items.map(({ id, value }) => `${id} ${value}`.replaceAll(/\s/g, ' '))).toEqual(['1 2.5 kg', '4 1h 05m']);
  });
});

test('each tank tells its level, and an unknown basket setting its number', () => {
  const { appliance } = machineOf(washingMachines.fourTanks);
  const levels = [1, 3, 4].map((tank) => tankBadge(appliance, `autodosePercentBox${tank}`)?.variant);
  expect(levels).toEqual(['enabled', 'error', 'disabled']);
  // The settings 0 and 1 have names, but 3 has none and is shown as it is instead of as an empty
  // text.
  expect(['0', '1', '3'].map((value) => getItemValue('', 'diverterLevel', value))).toEqual([
    'Off',
    'Upper basket',
    '3',
  ]);
});

const ecoStartDelayAppliances = { firstConfiguration: true };
const smartSolar = { count: 1, providers: [] };

// Each row overrides the plain facts below. An empty ecoStartDelayAppliances counts as none, and
// an inactive ecoDelayConfig outweighs an entry. Demo mode alone leads to ProgramSchedule, but
// with smartSolar to StandardSmartPrograms, and for type NC smartSolar changes nothing.
test.each<[Partial<EnergyFacts>, string]>([
  [{ ecoStartDelayAppliances: {} }, 'NewScheduleProgram'],
  [{ ecoStartDelayAppliances }, 'ProgramSchedule'],
  [{ ecoStartDelayAppliances, ecoDelayConfig: { isActive: false } }, 'NewScheduleProgram'],
  [{ isDemoMode: true }, 'ProgramSchedule'],
  [{ isDemoMode: true, smartSolar }, 'StandardSmartPrograms'],
  [{ isEnrolled: true, ecoStartDelayAppliances }, 'StandardSmartPrograms'],
  [{ smartSolar, type: 'NC' }, 'NewScheduleProgram'],
])('with %o a start is put off on %s', (facts, route) => {
  expect(scheduleRoute({ type: 'DW', isDemoMode: false, isEnrolled: false, ...facts })).toBe(route);
});
