/*
 * Turns a person's answers into a suggested program, using only the arguments and the tables here.
 * `adviseProgram` chooses between dishes, drying and washing. Both laundry paths first reduce the
 * chosen fabrics to one row through `fabricOf`, and that row's limits then cap heat and dryness.
 * `adviseSnapAndDry` adds a duration to the drying advice, and `adviseStarCycle` feeds categories
 * to the washing advice.
 */
import type { ProgramAdvice } from '@/services/model/records/programAdvice';

/**
 * Levels are digits in text. What a person left unanswered gets its default in the function that
 * uses it.
 */
interface Answers {
  selectedChoices?: readonly string[];
  dirtyLevel?: string;
  clothColor?: string;
  dryLevel?: string;
  load?: string;
}

/** From the most delicate to the sturdiest: a load is treated as its most delicate part. */
const fabrics = [
  { name: 'WOOL', wash: 'WOOL_HAND_WASH', warmest: 30, spin: 800, dry: 'WOOL', driest: 2, driesInWasher: false },
  { name: 'DELICATE', wash: 'DELICATES', warmest: 30, spin: 600, dry: 'DELICATES', driest: 3, driesInWasher: false },
  {
    name: 'SPORT',
    wash: 'IOT_WASH_GYM_FIT',
    warmest: 30,
    spin: 800,
    dry: 'SPORTSWEAR',
    driest: 3,
    driesInWasher: false,
  },
  { name: 'SHIRTS', wash: 'IOT_WASH_SHIRTS', warmest: 40, spin: 800, dry: 'SHIRTS', driest: 3, driesInWasher: true },
  { name: 'SYNTHETIC', wash: 'SYNTHETICS', warmest: 40, spin: 1000, dry: 'SYNTHETICS', driest: 4, driesInWasher: true },
  { name: 'MIXED', wash: 'MIXED', warmest: 40, spin: 1000, dry: 'MIXED', driest: 4, driesInWasher: true },
  { name: 'COTTON', wash: 'RESISTANT_COTTON', warmest: 60, spin: 1400, dry: 'COTTON', driest: 4, driesInWasher: true },
] as const;

/** As they are offered. */
export const fabricNames = ['COTTON', 'MIXED', 'SYNTHETIC', 'SHIRTS', 'SPORT', 'DELICATE', 'WOOL'];

/**
 * The filter walks `fabrics`, not the choice, so the first hit is the most delicate in whatever
 * order they were chosen: COTTON and WOOL give WOOL, with a tip.
 */
function fabricOf(chosen: readonly string[] = []) {
  const among = fabrics.filter(({ name }) => chosen.includes(name));
  // Synthetics with sturdier fabrics count as a blend: SYNTHETIC and COTTON give the MIXED row and
  // no tip.
  const isBlend = among.length > 1 && among[0]?.name === 'SYNTHETIC';
  // Index 5 is MIXED, which also serves when no known fabric was chosen. It has to follow that row
  // if `fabrics` is reordered.
  const fabric = (!isBlend && among[0]) || fabrics[5];
  return { ...fabric, tip: among.length > 1 && !isBlend ? 'GENTLEST_DECIDES' : undefined };
}

/** Degrees by colour, for a little, a normal amount and a lot of dirt. */
const degrees: Record<string, readonly number[] | undefined> = {
  WHITE: [40, 60, 60],
  LIGHT: [30, 40, 40],
  DARK: [30, 30, 40],
};

/**
 * White shirts at dirt level 2 look up 60 degrees, but shirts allow 40, so 40 is advised. An
 * unknown colour or level starts from 30.
 */
export function adviseWashing({ selectedChoices, clothColor = 'LIGHT', ...levels }: Answers): ProgramAdvice {
  const { name, wash, warmest, spin, driest, driesInWasher, tip } = fabricOf(selectedChoices);
  const dirtyLevel = Number(levels.dirtyLevel ?? 2);
  // Kept apart from the level that is returned: a fabric that can't dry in the washer gets 0
  // there, while this value still brings up the tip to dry in the air.
  const dryLevel = Math.min(Number(levels.dryLevel ?? 0), driest);
  const fades = clothColor === 'DARK' && (name === 'COTTON' || name === 'MIXED');
  return {
    prName: `PROGRAMS.WM_WD.${fades ? 'DARK_COLOURS' : wash}`,
    temp: Math.min(degrees[clothColor]?.[dirtyLevel - 1] ?? 30, warmest),
    spinSpeed: fades ? 1000 : spin,
    dirtyLevel,
    dryLevel: driesInWasher ? dryLevel : 0,
    tip: dryLevel > 0 && !driesInWasher ? 'DRY_IN_THE_AIR' : tip,
  };
}

/** Wool and sportswear are never left damp enough to iron. */
const dampest: Record<string, number | undefined> = { WOOL: 2, SPORT: 2 };

export function adviseDrying({ selectedChoices, dryLevel = '3' }: Answers): ProgramAdvice {
  const { name, dry, driest, tip } = fabricOf(selectedChoices);
  // First the cap, then the floor: WOOL at 4 comes down to 2, SPORT at 1 goes up to 2. Either
  // change replaces the fabric's tip.
  const level = Math.max(dampest[name] ?? 1, Math.min(Number(dryLevel), driest));
  return { prName: `PROGRAMS.TD.${dry}`, dryLevel: level, tip: level === Number(dryLevel) ? tip : 'OTHER_DRYNESS' };
}

/** By the first word of the drying service's own texts. */
const dryLevels: Record<string, string | undefined> = { Iron: '1', Hang: '2', Store: '3', Bone: '4' };

interface DryingLoad {
  fabric?: string;
  dryingLevel?: string;
  nominalLoad?: string | number;
  spinSpeed?: string | number;
}

/** With the minutes that this load should take. */
export function adviseSnapAndDry({ fabric = '', dryingLevel = '', nominalLoad = 4, spinSpeed = 1200 }: DryingLoad) {
  // Only the first word counts. An unknown or empty text gives undefined, which makes
  // `adviseDrying` use its default of 3.
  const dryLevel = dryLevels[dryingLevel.split(' ')[0] ?? ''];
  const advice = adviseDrying({ selectedChoices: [fabric.toUpperCase()], dryLevel });
  const minutesPerKg = (fabric === 'cotton' ? 10 : 6) + 2 * (advice.dryLevel ?? 3);
  // Cotton at level 3 takes 10 + 2 * 3 = 16 minutes a kilo, so 4 kilos spun at 1200 need 15 + 64 =
  // 79, rounded to 80. Spun at 800, the same load gets 95.
  const minutes = 15 + Number(nominalLoad) * minutesPerKg * Math.sqrt(1200 / Number(spinSpeed));
  return { ...advice, duration: 5 * Math.round(minutes / 5) };
}

/**
 * The numbers must equal the `id` of the same program in the dish table.
 */
const dishProgram = (name: string, functionalId: number) => ({ prName: `PROGRAMS.DW.${name}`, functionalId });

/**
 * The order of the checks decides: glass wins over pots, and plastic keeps pots out of the hot pan
 * program, so both at level 3 give UNIVERSAL.
 */
export function adviseDishes({ selectedChoices = [], dirtyLevel = '2', load }: Answers): ProgramAdvice {
  const has = (kind: string) => selectedChoices.includes(kind);
  const options = { halfLoad: Number(load === 'HALF'), extraDry: Number(has('PLASTIC')) };
  if (has('GLASS')) return { ...dishProgram('GLASS', 7), ...options, tip: has('POTS') ? 'POTS_APART' : undefined };
  if (has('POTS') && dirtyLevel !== '1' && !has('PLASTIC')) return { ...dishProgram('POTS_AND_PANS', 10), ...options };
  if (dirtyLevel === '1') return { ...dishProgram('DAILY_59', 5), ...options };
  if (dirtyLevel === '2') return { ...dishProgram('ECO', 1), ...options };
  return { ...(has('PLASTIC') ? dishProgram('UNIVERSAL', 3) : dishProgram('INTENSIVE', 4)), ...options };
}

/** `kind` is "washing" or "drying". */
export function adviseProgram({ applianceType, ...answers }: Answers & { applianceType?: unknown }, kind?: string) {
  // A DW gets dish advice whatever `kind` says, and a TD gets drying advice even for "washing".
  if (applianceType === 'DW') return adviseDishes(answers);
  return kind === 'drying' || applianceType === 'TD' ? adviseDrying(answers) : adviseWashing(answers);
}

/**
 * Categories that are no fabric name are passed over; with none left the advice is MIXED at 40
 * degrees.
 */
export const adviseStarCycle = (categories: readonly unknown[] = []) =>
  adviseWashing({ selectedChoices: categories.map(String) });
