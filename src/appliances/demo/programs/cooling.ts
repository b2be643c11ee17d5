/*
 * Describes the demo's refrigerator, freezer and wine cellar, each by its programs and by what can
 * be set without one. A program either switches a mode or sets a temperature, and the settings
 * name the same parameters. `commandTables` pairs the two, so a temperature that is added to a
 * program may need a place in the settings as well.
 */
import type { Notes, ProgramTable } from './programTable';

/** The modes of a refrigerator with a convertible drawer. Each belongs to the zones that it names. */
export const refrigerator: ProgramTable = {
  prefix: 'PROGRAMS.REF.',
  common: { '+remoteVisible': '1' },
  rows: `
    program       +zone           quickModeZ1 quickModeZ2 intelligenceMode holidayMode tempSelZ3
    QUICK_COOL    fridge*         1           -           -                -           -
    SUPER_FREEZE  freezer*        -           1           -                -           -
    AUTO_SET      fridge*|freezer -           -           1                -           -
    HOLIDAY       fridge*         -           -           -                1           -
    ZERO_FRESH    vtRoom1*        -           -           -                -           0
    CHEESE        vtRoom1*        -           -           -                -           3
    FRUIT_AND_VEG vtRoom1*        -           -           -                -           5
  `,
};

/**
 * The drawer's three choices are the temperatures of ZERO_FRESH, CHEESE and FRUIT_AND_VEG.
 */
export const refrigeratorSettings: Notes = {
  tempSelZ1: '2..8/1=4',
  tempSelZ2: '-24..-16/1=-18',
  tempSelZ3: '0|3|5*',
  quickModeZ1: 'off',
  quickModeZ2: 'off',
  intelligenceMode: 'off',
  holidayMode: 'off',
};

/**
 * SUPER_FREEZE turns the quick mode on and names no temperature; the others name one and set the
 * quick mode to 0.
 */
export const freezer: ProgramTable = {
  prefix: 'PROGRAMS.FRE.',
  common: { '+remoteVisible': '1', '+zone': 'freezer*' },
  rows: `
    program      quickModeZ2 tempSelZ2
    SUPER_FREEZE 1           -
    DEEP_FREEZE  0           -24
    SOFT_FREEZE  0           -16
    ECO_MODE     0           -18
  `,
};

/**
 * The range takes in the temperatures of the programs and starts at -18, as ECO_MODE does.
 */
export const freezerSettings: Notes = { tempSelZ2: '-24..-14/1=-18', quickModeZ2: 'off' };

/** What each kind of wine likes. The first three codes are those that the cellar reports for its own programs. */
export const wineCellar: ProgramTable = {
  prefix: 'PROGRAMS.WC.',
  common: { onOffStatus: '1', '+programType': 'WC', '+remoteVisible': '1' },
  rows: `
    program       tempSel
    RED           13..20/1=16
    WHITE         9..12/1=10
    SPARKLING     5..8/1=7
    IOT_WHISKY    17
    IOT_FORTIFIED 15
    IOT_DESSERT   8
    IOT_CHAMPAGNE 6
    IOT_ROSE      6
  `,
};

/**
 * From 5 to 20 degrees covers each wine above: SPARKLING begins at 5, RED ends at 20.
 */
export const wineCellarSettings: Notes = {
  onOffStatus: 'on',
  tempSel: '5..20/1=12',
  tempSelZ2: '5..20/1=18',
  lightStatus: 'off',
  tempUnit: '0*|1',
  fahrenheitDisplayStatus: 'off',
  sabbathStatus: 'off',
};
