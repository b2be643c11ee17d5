import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { eachProgram, makePrograms, type ProgramTable } from '../programTable';
import { withCosts, withNotes, withTimes, type Costs } from './extend';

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

const costs: Costs = {
  halfLoad: { 1: -20 },
  express: { 1: -45 },
  extraDry: { 1: 18 },
  openDoor: { 1: 10 },
  hygiene: { 1: 20 },
  powerWash: { 1: 15 },
};

/** Made with a detergent maker, who asks afterwards how it went. */
const withPartner = (program: CommandDefinition) =>
  program.programName?.endsWith('.PARTY') ? withNotes(program, { '+partnerProgram': '1' }) : program;

/** By slot, what an option does to the eco index. */
const ecoSteps = { opt1: 0.5, opt2: -0.5, opt3: -0.5, opt5: -0.5, opt6: -0.5 };

/** The index of the energy label, and by slot that with one option. */
function withEcoIndex(program: CommandDefinition): CommandDefinition {
  const own = Number(mapCommandParameters(program.ancillaryParameters).energyLabel);
  const bySlot = Object.entries(ecoSteps).map(([slot, step]) => [slot, { default: Math.min(5, own + step) }]);
  const ecoIndex = { typology: 'fixed', fixedValue: String(own) } as const;
  const table = JSON.stringify(Object.fromEntries(bySlot));
  const ecoIndexOpts = { typology: 'enum', enumValues: [table], defaultValue: table } as const;
  return { ...program, ancillaryParameters: { ...program.ancillaryParameters, ecoIndex, ecoIndexOpts } };
}

const washes = () =>
  eachProgram(makePrograms(dishes), (program) => withCosts(withEcoIndex(withPartner(program)), costs));

export const dishPrograms = () => ({ ...washes(), ...makePrograms(dishExtras) });

/** By slot, the slots that it can be combined with. */
const partners = {
  opt1: { opt2: 1, opt3: 1, opt4: 1 },
  opt2: { opt1: 1, opt4: 1, opt5: 1, opt6: 1 },
  opt3: { opt1: 1 },
  opt4: { opt1: 1, opt2: 1, opt5: 1, opt6: 1 },
  opt5: { opt2: 1, opt4: 1, opt6: 1 },
  opt6: { opt2: 1, opt4: 1, opt5: 1 },
};

/** A plain dishwasher, which takes two options at most. */
export const programsInPairs = () => ({
  ...eachProgram(washes(), (program) =>
    withTimes(withNotes(program, { threeInOne: 'off' }, 'tabs'), { opts: partners }),
  ),
  ...makePrograms(dishExtras),
});

const quickOrDry = [
  ['halfLoad', 'tabs', 'express'],
  ['halfLoad', 'tabs', 'extraDry', 'openDoor'],
];
const strongOrHalf = [
  ['halfLoad', 'tabs', 'extraDry', 'openDoor', 'hygiene'],
  ['powerWash', 'tabs', 'extraDry', 'openDoor', 'hygiene'],
];

/** By a program's function, the largest sets of options that run together. */
export const optCompatibility = JSON.stringify({ 2: quickOrDry, 3: quickOrDry, 4: strongOrHalf, 10: strongOrHalf });

/** A dishwasher that can wash one basket alone. */
export const programsWithBaskets = () => ({
  ...eachProgram(washes(), (program) =>
    program.parameters?.halfLoad ? withNotes(program, { diverterLevel: '1|2|6*' }) : program,
  ),
  ...makePrograms(dishExtras),
});

/** A dishwasher whose half load is in the upper basket, in the lower one, or spread over both. */
export const programsWithHalfLoadPro = () => ({
  ...eachProgram(washes(), (program) =>
    program.parameters?.halfLoad ? withNotes(program, { halfLoadPro: '0*|1|2|6' }) : program,
  ),
  ...makePrograms(dishExtras),
});
