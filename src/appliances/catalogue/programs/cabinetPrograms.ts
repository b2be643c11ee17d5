import { eachProgram, makePrograms, readRows, type ProgramTable } from '../programTable';
import { timesOf, withNotes } from './extend';

/** A garment cabinet: care for what hangs in it. Programs that share a position are functions for one kind of garment. */
const garmentCare: ProgramTable = {
  prefix: 'PROGRAMS.NC.',
  common: {
    delayTime: '0..1440/30=0',
    clothesNumSet: '1|2|3*|4|5',
    '+programFamily': 'standard*',
    '+remoteVisible': '1',
  },
  rows: `
    program       prPosition prCode minutes timeLevelSet tempLevel cluster
    DAILY_REFRESH 1          1      25      1|2*|3       2         quick
    SUITS         2          41     40      1|2*|3       2         delicate
    WOOL_CASHMERE 3          41     35      1|2*|3       1         delicate
    SHIRTS        4          4      30      1|2*|3       2         cotton
    OUTDOOR       5          5      55      1|2*|3       3         sport
    SANITISE      6          6      90      9            4         hygiene
    GENTLE_DRY    7          7      75      1|2*|3       2         home
    BABY_CARE     8          8      60      1|2*|3       3         hygiene
    SUITS_STEAM   2          42     50      1|2*|3       3         delicate
    SUITS_DRY     2          43     70      1|2*|3       2         delicate
    WOOL_DRY      3          43     95      1|2*|3       1         delicate
  `,
};

/** By garments and time level, the minutes beside those of the table. A full cabinet has no short time. */
const beside = {
  1: { 1: -20, 2: -10 },
  2: { 1: -15, 2: -5, 3: 10 },
  3: { 1: -10, 2: 0, 3: 15 },
  4: { 1: -5, 2: 5, 3: 20 },
  5: { 2: 10, 3: 25 },
};

const mapValues = <From, To>(table: Readonly<Record<string, From>>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(table).map(([name, value]) => [name, change(value)]));

/** The minutes of each program by garments and time level, as the model tells them. */
export const careTimes = Object.fromEntries(
  readRows(garmentCare.rows).map(({ prPosition, prCode, minutes, timeLevelSet }) => [
    `${prPosition}-${prCode}`,
    mapValues<Record<string, number>, object>(beside, (levels) =>
      timeLevelSet === '9' ? { 9: Number(minutes) } : mapValues(levels, (more) => Number(minutes) + more),
    ),
  ]),
);

export const cabinetPrograms = () =>
  eachProgram(makePrograms(garmentCare), (program) =>
    withNotes(program, { cycleTime: `5..180/5=${timesOf(program).remainingTime?.fixedValue}` }),
  );
