/*
 * Checks the way of a star cycle to the appliance and back, and how its entry is found in a
 * program list. The first test converts a command to slots, renames them for sending, feeds them
 * back as reported parameters and reads them again. The others build a real list from a catalogue
 * appliance, so that favourites and the plain program compete for the same star cycle.
 */
import { expect, test } from 'vitest';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { buildProgramList } from '../../../list/model/buildProgramList';
import { getStarCycle } from './getStarCycle';
import { starEntryOf, starParameters, starSettings, toStarCycle } from './starSlots';

const COTTON = 'PROGRAMS.WM_WD.RESISTANT_COTTON';
const options = { opt1: 'prewash', opt2: 'hygiene' };

/**
 * Mimics the part of an appliance that `getStarCycle` reads: each value sits in `parNewVal` under
 * its parameter's name.
 */
const reporting = (values: Record<string, string>) => ({
  lastShadow: {
    parameters: Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
    ),
  },
});

test('what is sent comes back as the same cycle, and clears the options of the former one', () => {
  const sent = starSettings(
    toStarCycle({ programName: COTTON, parameters: { WMtemp: '60', WMhygiene: '1' } }, options),
  );
  // The command has no `prewash`, so `toStarCycle` fills `opt1` with '0'; that zero is what clears
  // the former option.
  expect(sent).toMatchObject({ prStrFav: COTTON, tempFav: '60', opt1Fav: '0', opt2Fav: '1' });
  expect(starParameters(getStarCycle(reporting(sent)), options)).toMatchObject({
    temp: '60',
    prewash: '0',
    hygiene: '1',
  });
  // A bare program name gets the prefix, so that it can equal the `key` of a list entry.
  expect(getStarCycle(reporting({ prStrFav: 'MIXED' }))).toEqual({ prStr: 'PROGRAMS.WM_WD.MIXED' });
  expect(getStarCycle(undefined)).toEqual({});
});

/** The list of a washer-dryer with these favourites of one program. */
function listWith(favourites: Record<string, Record<string, string>>) {
  const model = washerDryers.kormelPro;
  const favorites = Object.entries(favourites).map(([id, parameters]) => ({
    id,
    command: { commandName: 'startProgram' as const, programName: COTTON, parameters },
  }));
  return buildProgramList({ appliance: model.record, commands: commandsOf(model), favorites, rules: [] });
}

test('of favourites of one program, the star cycle is the one with its values, or the one that was chosen', () => {
  const list = listWith({ cool: { temp: '30' }, hot: { temp: '60' }, twin: { temp: '60' } });
  const star = toStarCycle(list[1]!.command, options);
  // `hot` and `twin` both hold '60'. Without a choice the first match in the list wins.
  expect(starEntryOf(list, star, options)?.favoriteId).toBe('hot');
  expect(starEntryOf(list, star, options, { programName: COTTON, id: 'twin' })?.favoriteId).toBe('twin');
  // No favourite has '90', so the search falls back to the entry that isn't a favourite.
  expect(starEntryOf(list, { ...star, temp: '90' }, options)).toMatchObject({ key: COTTON, isFavorite: false });
});

test('a favourite that dries by minutes is not the star cycle, as the appliance can’t store them', () => {
  const list = listWith({ minutes: { dryTimeMM: '60' }, level: { dryLevel: '3', dryTimeMM: '140' } });
  const [minutes, level] = list.map(({ command }) => toStarCycle(command, options));
  // `dryTimeMM` fills no slot, so the favourite would equal its own star cycle by values. It's
  // refused even though it was chosen.
  expect(starEntryOf(list, minutes!, options, { programName: COTTON, id: 'minutes' })).toMatchObject({
    isFavorite: false,
    command: { parameters: { dryTimeMM: '0' } },
  });
  // With `dryLevel` '3' the drying isn't by minutes alone, so the 140 minutes don't exclude it.
  expect(starEntryOf(list, level!, options)?.favoriteId).toBe('level');
});
