/*
 * Drives an Upkeep directly through finished programs and elapsed days, and reads the outcome from
 * the returned lists of names and from answer().
 */
import { expect, test } from 'vitest';
import { Upkeep } from './Upkeep';

test('a wash counts once and uses one tab; a cleaning program only resets its own counter', () => {
  const upkeep = new Upkeep('DW');
  upkeep.tabs = 1;
  // One short of the dishwasher's 30, so the first ECO wash reaches the total and reports it. The
  // second goes from 30 to 31 and crosses nothing.
  upkeep.set('filterCleaning', 29);
  expect(upkeep.countProgram('PROGRAMS.DW.ECO')).toEqual(['filterCleaning']);
  expect(upkeep.countProgram('PROGRAMS.DW.ECO')).toEqual([]);
  upkeep.countProgram('PROGRAMS.DW.DISHWASHER_CARE');
  expect(upkeep.answer()).toMatchObject({
    tabs: 0,
    filterCleaning: { count: 31, remaining: 0 },
    limestoneCleaning: { count: 0 },
  });
});

test('each unit of a laundry centre counts its own programs', () => {
  const upkeep = new Upkeep('LC');
  upkeep.countProgram('PROGRAMS.TD.COTTON');
  expect(upkeep.answer()).toMatchObject({ lintFilter: { count: 1 }, drumCleaning: { count: 0 } });
  expect(upkeep.answer('TD')).not.toHaveProperty('drumCleaning');
});

test('days run a counter out once, and leave those of programs alone', () => {
  const [hood, washer] = [new Upkeep('HO'), new Upkeep('WM')];
  // The three days bring it to 29, 30 and 31, and just the step to 30 reports.
  hood.set('filterCleaning', 28);
  expect([hood.countDay(), hood.countDay(), hood.countDay()]).toEqual([[], ['filterCleaning'], []]);
  washer.countDay();
  expect(washer.answer()).toMatchObject({ filterCleaning: { count: 0 } });
});
