import { modelsOf } from '../Model';
import { makePrograms, type ProgramTable } from '../programTable';
import { READY_FOR_PROGRAM } from '../restingStatuses';

const dishOptions = {
  opt1: 'halfLoad',
  opt2: 'extraDry',
  opt3: 'express',
  opt4: 'openDoor',
  opt5: 'hygiene',
  opt6: 'powerWash',
  opt7: 'tabs',
} as const;

/** For 14 place settings. `functionalId` is the number by which guided washing and scans find a program. */
const dishes: ProgramTable = {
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

const dishExtras: ProgramTable = {
  prefix: 'PROGRAMS.DW.',
  timedBy: 'duration',
  common: { prPosition: '20', '+programType': 'W', '+remoteVisible': '1' },
  rows: `
    program         prCode id duration temp +programFamily
    DISHWASHER_CARE 21     21 105      70   maintenance*
    CHECKUP         22     22 5        -    diagnostic*
  `,
};

const option = Object.values(dishOptions).join('|');

export const dishwashers = modelsOf(
  'DW',
  {
    brand: 'mordan',
    programs: () => makePrograms(dishes, dishExtras),
    options: dishOptions,
    attributes: { option, endOfCycleLock: '0' },
    settings: { silentMode: 'off', touchToneStatus: 'on', lang: '?1', waterHard: '1|2|3*|4|5' },
    status: `${READY_FOR_PROGRAM} saltStatus=0 rinseAidStatus=0`,
    sections: { ENABLE_NEW_PROGRAM_DETAIL: true, DW_STATISTICS_PROGRAMS_COUNTER: true },
  },
  {
    q36: ['MDW 14 S', { series: 'q36' }],
    q31: ['PDW 13', { brand: 'pelva', series: 'q31' }],
    q42: ['TDW 16', { brand: 'tresk', series: 'q42', attributes: { option: `${option}|diverter`, baskets: '3' } }],
    endOfCycleLock: ['MDW 14 L', { series: 'q36', attributes: { endOfCycleLock: '1' } }],
    keepFresh: ['MDW 15 F', { series: 'q36', status: 'machMode=10' }],
  },
);
