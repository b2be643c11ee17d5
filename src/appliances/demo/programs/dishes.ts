/*
 * Lists the dishwasher's programs and the options that go with them. A row names its options by
 * group, joined with a plus: `load+dry` stands for half load, tabs, extra dry and open door. Care
 * and checkup have a table of their own, without options, and `commandTables` merges the two.
 */
import type { ProgramTable } from './programTable';

/**
 * The groups in `dishes` use these same words, so a renamed option has to change in both places.
 * The order counts too, because the values are joined into one attribute in `commandTables`.
 */
export const dishOptions = {
  opt1: 'halfLoad',
  opt2: 'extraDry',
  opt3: 'express',
  opt4: 'openDoor',
  opt5: 'hygiene',
  opt6: 'powerWash',
  opt7: 'tabs',
} as const;

/** For 14 place settings. `functionalId` is the number by which guided washing and scans find a program. */
export const dishes: ProgramTable = {
  prefix: 'PROGRAMS.DW.',
  timedBy: 'duration',
  common: {
    delayTime: '0..1440/30=0',
    '+programType': 'W',
    '+programFamily': 'standard*',
    '+remoteVisible': '1',
  },
  options: {
    tabs: 'tabs',
    load: 'halfLoad tabs',
    dry: 'extraDry openDoor',
    quick: 'express',
    strong: 'hygiene powerWash',
  },
  rows: `
    program       id duration temp loadCapacity energy water cluster  options
    ECO           1  215      50   14           5*     5     eco      load+dry
    AUTO_CARE     2  135      60   14           4*     4     ai       load+dry+quick
    UNIVERSAL     3  125      60   14           3*     3     daily    load+dry+quick
    INTENSIVE     4  150      70   14           2*     2     strong   load+dry+strong
    DAILY_59      5  59       60   12           3*     4     quick    load+dry
    RAPID_29      6  29       50   8            4*     5     quick    tabs
    GLASS         7  85       45   10           4*     4     delicate load+dry
    NIGHT         8  240      50   14           4*     4     quiet    load+dry
    HYGIENE_75    9  160      75   14           2*     2     hygiene  load+dry
    POTS_AND_PANS 10 145      70   10           2*     2     strong   load+dry+strong
    PARTY         11 95       60   14           3*     3     daily    load+dry
    PREWASH       12 8        20   14           5*     5     daily    load
  `,
};

/**
 * Codes and ids are both written out, as 21 and 22, clear of the 1 to 12 above. The checkup has no
 * temperature.
 */
export const dishExtras: ProgramTable = {
  prefix: 'PROGRAMS.DW.',
  timedBy: 'duration',
  common: { prPosition: '20', '+programType': 'W', '+remoteVisible': '1' },
  rows: `
    program         prCode id duration temp +programFamily
    DISHWASHER_CARE 21     21 105      70   maintenance*
    CHECKUP         22     22 5        -    diagnostic*
  `,
};
