/*
 * Checks the rules of the program list against appliances of the catalogue. Most tests take the
 * same path as the page: a model becomes sources, `buildProgramList` turns them into entries, and
 * `passing` leaves those that the filters let through. The later tests cover counting of filters,
 * sorting and the small helpers on their own. Expected figures such as loads and durations come
 * from the catalogue's models, so a change there can break a test here.
 */
import { describe, expect, test } from 'vitest';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { laundryCentres } from '@/appliances/catalogue/families/laundryCentres';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import type { Model } from '@/appliances/catalogue/Model';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { getEfficiencyLabel } from '../../model/getEfficiencyLabel';
import { paramsChanged } from '../../model/paramsChanged';
import type { ProgramFilters } from '../../model/ProgramFilters';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { buildProgramList, filterProgramsByUnit, type ListSources } from './buildProgramList';
import { featuredPrograms } from './featuredPrograms';
import { getFilteredProgramsList, getFilters, getFiltersCount, passing, withChipAsKind } from './filterRules';
import { programsPage } from './programsPage';
import { getSortingList, sorted, sortValueNameList } from './sortRules';

const COTTON = 'PROGRAMS.WM_WD.RESISTANT_COTTON';
const WOOL = 'PROGRAMS.WM_WD.WOOL_HAND_WASH';

/**
 * By default there are no favourites and no rules; `more` is spread last, so a test can replace
 * any source, the commands included.
 */
const sourcesOf = (model: Model, more: Partial<ListSources> = {}): ListSources => ({
  appliance: model.record,
  commands: commandsOf(model),
  favorites: [],
  rules: [],
  ...more,
});
const washerDryer = (more?: Partial<ListSources>) => sourcesOf(washerDryers.kormelPro, more);
/**
 * The id doubles as the favourite's name, so `keys` can tell favourites from programs by a
 * readable word.
 */
const favourite = (id: string, programName: string, parameters = {}): FavoriteCommand => ({
  id,
  favouriteName: id,
  command: { commandName: 'startProgram', programName, parameters },
});
/**
 * A favourite shares its key with its program, so its own id takes precedence here.
 */
const keys = (list: readonly ProgramListEntry[]) => list.map(({ favoriteId, key }) => favoriteId ?? key);
/**
 * The whole range starts at 0; `from` and `to` are the chosen ends. An end equal to the whole
 * range's end counts as not moved.
 */
const range = (maxValue: number, from: number, to: number) => ({
  defaultValues: { minValue: 0, maxValue },
  selectedValues: { minValue: from, maxValue: to },
});

describe('the list', () => {
  test('a program that can dry stands in two lists, with the figures and values of each', () => {
    // The washing type is passed twice: first to give the entries their values with or without
    // drying, then to select the list they stand in.
    const cotton = (washingType: 'W' | 'W+D') =>
      passing(buildProgramList(washerDryer(), washingType), { washingType }).find(({ key }) => key === COTTON)!;
    expect(cotton('W').command.parameters.dryLevel).toBe('0');
    expect(cotton('W+D').command.parameters.dryLevel).not.toBe('0');
    expect(cotton('W+D').duration).toBeGreaterThan(cotton('W').duration!);
    // The load is text in an entry, hence the conversion before comparing.
    expect(Number(cotton('W+D').loadCapacity)).toBeLessThan(Number(cotton('W').loadCapacity));
  });

  test('where a program proposes no drying, it is listed with that which can be added to it', () => {
    // The default is changed on a clone, so the change can't reach the object that `commandsOf`
    // returned.
    const commands = structuredClone(commandsOf(washerDryers.plovendar));
    commands.startProgram![COTTON]!.parameters!.dryLevel!.defaultValue = '0';
    const list = buildProgramList(sourcesOf(washerDryers.plovendar, { commands }), 'W+D');
    const dried = passing(list, { washingType: 'W+D' }).find(({ key }) => key === COTTON);
    // The default level is "0" and the allowed one "3", so the allowed level is put into both
    // parameters.
    expect(dried?.command.parameters).toMatchObject({ dryLevel: '3', dryLevelAllowed: '3' });
  });

  test('a dishwasher’s programs are for a full load, but for the one that cleans it', () => {
    const list = buildProgramList(sourcesOf(dishwashers.q36));
    const loads = Object.fromEntries(list.map(({ key, loadCapacity }) => [key, loadCapacity]));
    expect(loads).toMatchObject({ 'PROGRAMS.DW.ECO': 'FULL', 'PROGRAMS.DW.DISHWASHER_CARE': undefined });
  });

  test('a favourite stands where its own values put it, and one of an unknown program nowhere', () => {
    // The first favourite dries by its own value. The second names no drying level, so it must not
    // take over the drying that the program proposes. The third has no program in the dictionary.
    const favorites = [
      favourite('dries', COTTON, { dryLevel: '2' }),
      favourite('washes', COTTON, { temp: '60' }),
      favourite('lost', 'GONE'),
    ];
    const listed = (washingType: 'W' | 'W+D') =>
      passing(buildProgramList(washerDryer({ favorites }), washingType), { washingType, quickFilter: 'favorite' });
    // "washes" is found under W alone, even though the list is built anew for each washing type.
    expect(listed('W')).toMatchObject([{ favoriteId: 'washes', temperature: 60 }]);
    expect(keys(listed('W+D'))).toEqual(['dries']);
  });

  test('rules hide programs or move them to the top; invalid rules are ignored', () => {
    // Two valid rules stand among a null, a string and a rule without programs, which must neither
    // throw nor have an effect.
    const rules = [
      null,
      'x',
      { rule: 'HIDE', programs: [COTTON] },
      { rule: 'ORDER', programs: [WOOL] },
      { rule: 'ORDER' },
    ];
    const shown = keys(passing(buildProgramList(washerDryer({ rules })), {}));
    expect(shown[0]).toBe(WOOL);
    expect(shown).not.toContain(COTTON);
    // No rule above names the check-up, so its absence has to come from the entry itself.
    expect(shown).not.toContain('PROGRAMS.WM_WD.CHECKUP');
  });

  test('the dryer of a laundry centre has its own programs, whatever was listed for the washer', () => {
    // The filters still ask for W, but a dryer's programs are only in the list for drying, so the
    // page has to fall back to the type that the unit offers.
    const { rawPrograms, filters } = programsPage(sourcesOf(laundryCentres.lc), {
      filters: { washingType: 'W' },
      unitName: 'TD',
    });
    const shown = filterProgramsByUnit(passing(rawPrograms, filters), 'TD');
    expect(shown.length).toBeGreaterThan(3);
    // Collects the offenders and expects none, so a failure prints the entries that have a wrong
    // prefix or no duration.
    expect(shown.filter(({ key, duration }) => !key.startsWith('PROGRAMS.TD.') || !duration)).toEqual([]);
  });

  test('an end of a range that was not moved follows the list, and a moved one stays within it', () => {
    const { duration, loadCapacity } = programsPage(washerDryer(), {
      filters: { washingType: 'W+D', duration: range(218, 60, 218), loadCapacity: range(9, 7, 9) },
    }).filters;
    // The upper end, 218 of 218, wasn't moved and takes the new maximum; the lower one was moved
    // to 60 and stays.
    expect(duration?.selectedValues).toEqual({ minValue: 60, maxValue: duration?.defaultValues.maxValue });
    // The new list ends at 6 kg: the chosen 7 is limited to 6, and the unmoved 9 follows the new
    // maximum, also 6.
    expect(loadCapacity?.selectedValues).toEqual({ minValue: 6, maxValue: 6 });
  });

  test('a search finds a favourite by its own name, and nothing that is hidden', () => {
    const list = buildProgramList(washerDryer({ favorites: [favourite('Checked shirts', COTTON)] }));
    // The search ignores case and matches inside a word.
    expect(keys(getFilteredProgramsList(list, 'HECK'))).toEqual(['Checked shirts']);
    // `toBe` asks for the very same array, not for an equal copy.
    expect(getFilteredProgramsList(list, '')).toBe(list);
  });

  test('featured programs are those of the page that the appliance has', () => {
    const list = buildProgramList(washerDryer({ favorites: [favourite('mine', WOOL)] }));
    // The unknown program and the null step are left out. The wool program is in the list twice,
    // and the entry taken must be the program, not the favourite with the same key.
    const featured = featuredPrograms(
      { steps: [{ programName: 'GONE' }, null, { programName: WOOL, imagePath: 'a' }] },
      list,
    );
    expect(featured).toMatchObject({
      isActive: false,
      programs: [{ program: { key: WOOL, isFavorite: false }, imagePath: 'a' }],
    });
    expect(featuredPrograms(undefined, list)).toBeUndefined();
  });
});

describe('filters and order', () => {
  // Built once and shared by the tests below, so none of them may sort or change it in place.
  const list = passing(buildProgramList(washerDryer(), 'W'), { washingType: 'W' });

  // Each row has the filters, the number shown as active, and a condition that picks the same
  // entries independently. A range chosen in full counts as no filter, and so does 60 to 90 for
  // temperature, where only the upper end matters. Energy level 2 means the two best levels, 4 and
  // 5. Each selected cluster counts, and an entry needs just one of them.
  test.each<[ProgramFilters, count: number, (entry: ProgramListEntry) => unknown]>([
    [getFilters('W', 1, 9, 240, 90), 0, () => true],
    [{ duration: range(240, 0, 240) }, 0, () => true],
    [{ temperature: range(90, 60, 90) }, 0, () => true],
    [{ duration: range(240, 30, 60) }, 1, ({ duration = 0 }) => duration >= 30 && duration <= 60],
    [{ washingType: 'W', temperature: range(90, 0, 30) }, 1, ({ temperature = 0 }) => temperature <= 30],
    [{ energyEfficiency: 2 }, 1, ({ energyEfficiency = 0 }) => energyEfficiency >= 4],
    [{ clusters: { selectedClusters: ['eco', 'sport'] } }, 2, ({ cluster }) => /eco|sport/.test(cluster.join())],
  ])('%j count %i', (filters, count, passes) => {
    expect(getFiltersCount(filters)).toBe(count);
    // Comparing the keys in sequence also proves that filtering keeps the order.
    expect(keys(passing(list, filters))).toEqual(keys(list.filter(passes)));
  });

  // In the first two rows the names would decide otherwise than the numbers: 30 - 45 is negative,
  // so -1 ascending and 1 descending. Equal numbers fall back to the names, which stay A to Z even
  // when descending; "x" isn't a number and falls back too.
  test.each([
    ['30', 45, 'B', 'A', 'ASCENDING', -1],
    ['30', 45, 'B', 'A', 'DESCENDING', 1],
    [10, 10, 'A', 'B', 'DESCENDING', -1],
    ['x', 10, 'B', 'A', 'ASCENDING', 1],
  ] as const)('%s and %s named %s and %s, %s', (a, b, nameA, nameB, order, expected) => {
    expect(sortValueNameList(a, b, nameA, nameB, order)).toBe(expected);
  });

  test('programs without the figure stand behind the others', () => {
    // A missing temperature becomes -1, below the real ones, so a correct order is simply a
    // descending one.
    const temperatures = sorted(list, { id: 'TEMPERATURE', order: 'DESCENDING' }).map(
      ({ temperature = -1 }) => temperature,
    );
    expect(temperatures).toEqual([...temperatures].sort((a, b) => b - a));
    // Makes sure that the list has a program without a temperature; otherwise the check above
    // would prove little.
    expect(temperatures.at(-1)).toBe(-1);
  });

  test('filters for water and temperature are only offered where they apply', () => {
    const offers = [
      getSortingList('D', false),
      getSortingList('', false),
      getSortingList('W', false),
      getSortingList('D', true),
    ];
    // Seven rows are offered in any case. Washing adds the two for temperature, and a figure for
    // water adds its own row as well as those two, which makes ten.
    expect(offers.map(({ length }) => length)).toEqual([7, 7, 9, 10]);
  });
});

test('efficiency in words', () => {
  // Only the last part of the translation key is compared. "0" and "abc" give no label at all,
  // whereas 5.5 and -1, outside the scale, give the word for an undefined level.
  const words = ['0', 'abc', undefined, '', 5.5, -1, 1, 2.3, 4.01].map((value) =>
    getEfficiencyLabel(value)?.split('.').at(-1),
  );
  expect(words).toEqual([
    undefined,
    undefined,
    undefined,
    'NOT_DEFINED',
    'NOT_DEFINED',
    'NOT_DEFINED',
    'MIN',
    'MID',
    'MAX',
  ]);
});

test('a value has changed only where the first has it, and an empty one is "0"', () => {
  // The spin speed is only in the second set, so it isn't compared.
  expect(paramsChanged({ temp: '' }, { spinSpeed: '800' })).toBe(false);
  expect(paramsChanged({ temp: '30' }, undefined)).toBe(true);
});

test('the page of filters shows the chosen chip as a kind of program, and lifts "Favourites"', () => {
  // `toEqual` ignores properties that are undefined, so the chip may be removed or just unset.
  expect(withChipAsKind({ quickFilter: 'eco' })).toEqual({ clusters: { selectedClusters: ['eco'] } });
  expect(withChipAsKind({ quickFilter: 'favorite' })).toEqual({});
});
