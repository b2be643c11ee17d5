/*
 * Describes the programs and settings of small appliances as text tables, in which a header names
 * the parameters and each row gives a program's values in that order. All three program tables
 * take in `common`; the settings stand apart as plain notes.
 */
import type { Notes, ProgramTable } from './programTable';

/**
 * A change here reaches every program of the kettle, the blender and the robot.
 */
const common = { onOffStatus: '1', '+remoteVisible': '1', '+programFamily': 'standard*' };

export const kettle: ProgramTable = {
  prefix: 'PROGRAMS.KT.',
  describedBy: '_DESC',
  common,
  rows: `
    program     tempSel       keepWarmTime
    MANUAL      40..100/5=100 0..60/5=0
    BLACK_TEA   95            0..60/5=0
    GREEN_TEA   80            0..60/5=0
    WHITE_TEA   75            0..60/5=0
    HERBAL_TEA  100           0..60/5=0
    COFFEE      92            0..60/5=0
    BABY_BOTTLE 45            0..60/5=0
  `,
};

/** Each program belongs to a jug: 1 personal, 2 chopper, 3 multiserve. */
export const blender: ProgramTable = {
  prefix: 'PROGRAMS.BL.',
  describedBy: '_DESC',
  common,
  rows: `
    program      +jugType speedLevel texture prTime
    MANUAL       1|2|3*   1..9/1=5   0       5..180/5=60
    SMOOTHIE     3        8          1*|2|3  60
    SOUP         3        7          1*|2|3  180
    MILKSHAKE    3        5          1*|2|3  40
    CRUSHED_ICE  3        9          1*|2|3  30
    SPORT_DRINK  1        8          1*|2|3  45
    BABY_FOOD    1        6          1*|2|3  50
    ONIONS_HERBS 2        4          1*|2|3  15
    NUTS         2        6          1*|2|3  20
    PESTO        2        7          1*|2|3  35
  `,
};

/**
 * AUTO and EDGES share machMode 1 and differ only in edgeStatus.
 */
export const robot: ProgramTable = {
  prefix: 'PROGRAMS.RVC.',
  common: { ...common, powerMode: '1|2*|3' },
  rows: `
    program machMode edgeStatus fullAndGo
    AUTO    1        off        off
    SPOT    2        0          0
    EDGES   1        1          off
    FULL_GO 3        off        1
  `,
};

/**
 * Of these, returnToBase is the one that the robot's simulation reacts to: 1 replaces the running
 * one with the way back, 0 just reports the values.
 */
export const robotSettings: Notes = {
  returnToBase: 'off',
  powerMode: '1|2*|3',
  edgeStatus: 'off',
  fullAndGo: 'off',
  soundLevel: '0..10/1=5',
};

/** The keys of the remote control go another way; these are what the television reports and takes besides. */
export const televisionSettings: Notes = { onOffStatus: 'on', volume: '0..100/1=27', muteStatus: 'off' };
