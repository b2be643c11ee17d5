import { RefrigeratorSeriesVersion as version, REFSeries } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

/** The modes of a refrigerator with a convertible drawer. Each belongs to the zones that it names. */
const refrigerator: ProgramTable = {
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

const refrigeratorSettings: Notes = {
  tempSelZ1: '2..8/1=4',
  tempSelZ2: '-24..-16/1=-18',
  tempSelZ3: '0|3|5*',
  quickModeZ1: 'off',
  quickModeZ2: 'off',
  intelligenceMode: 'off',
  holidayMode: 'off',
  touchToneStatus: 'on',
  tempUnit: '0*|1',
};

const freezer: ProgramTable = {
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

/** For these sections true means switched off. */
const menuEntriesOff = (isOff: boolean) => ({
  ADVANCED_DRINK_ASSISTANT: isOff,
  ASSISTED_RECIPES: isOff,
  DOOR_OPENING_STATISTICS: isOff,
  FOOD_LOCATOR: isOff,
  HINTS: isOff,
  INSIDE_VIEW: isOff,
  INSPIRE_ME: isOff,
  MY_INVENTORY: isOff,
  MY_PROFILE_TEMPERATURE: isOff,
  PROACTIVE_TEMPERATURE: isOff,
  SHOPPING_LIST: isOff,
  SMART_CHECK_UP: isOff,
  SMART_DRINK_ASSISTANT: isOff,
});

const sections = {
  ENERGY_AND_SUSTAINABILITY: true,
  ENERGY_AND_SUSTAINABILITY_DOOR_OPENINGS: true,
  ENERGY_AND_SUSTAINABILITY_TIPS_HINTS: true,
  INVENTORY_WINE_SCAN: true,
  ...menuEntriesOff(false),
};

/** A cabinet that is a refrigerator or a freezer, as its owner likes. */
const upright = (seriesVersion: string): ModelRow => ({
  series: REFSeries.TIRROVANE,
  seriesVersion,
  settings: { operationModeRefrigerating: 'off', operationModeFreezing: 'on', tempSelZ3: '-24..8/1=-18' },
  status: 'tempZ3=-18',
  sections: { ASSISTED_RECIPES: true, ADVANCED_DRINK_ASSISTANT: true },
});

export const refrigerators = modelsOf(
  'REF',
  {
    brand: 'tresk',
    programs: () => makePrograms(refrigerator),
    settings: refrigeratorSettings,
    status: 'doorStatusZ1=0 door2StatusZ1=0 tempZ1=5 tempZ2=-16 tempZ3=5 humidityEnv=70 tempEnv=23',
    sections: { quickPair_enabled: false, ...sections },
  },
  {
    brik83Kivra7: ['TRF 83', { seriesVersion: version.multidoorBrik83Kivra7 }],
    brik83Kivra5: ['TRF 835', { seriesVersion: version.multidoorBrik83Kivra5 }],
    brik83Kivra1: ['TRF 831', { seriesVersion: version.multidoorBrik83Kivra1 }],
    camera: [
      'TRF 909 View',
      { seriesVersion: version.multidoorBrik90kivra9, settings: { tempSelZ4: '-18..5/1=2' }, status: 'tempZ4=2' },
    ],
    brik90Kivra7Iw: ['TRF 907 Ice', { seriesVersion: version.multidoorBrik90kivra7Iw }],
    brik90Kivra10Iw: ['TRF 910 Ice', { seriesVersion: version.brik90Kivra10Iw }],
    fd: ['TRF 70 FD', { seriesVersion: version.multidoorfd }],
    fd83: ['TRF 83 FD', { seriesVersion: version.multidoorfd83 }],
    threeDoors: ['TRF 703', { seriesVersion: version.multidoor3d, settings: { zeroDegreeMode: 'off' } }],
    qv90: ['TRF 90 Q', { seriesVersion: version.multidoorqv90 }],
    qv90b: ['TRF 90 QB', { seriesVersion: version.multidoorqv90b }],
    sd60: ['TRF 601', { seriesVersion: version.sd60Kivra1 }],
    monodoor: ['TRF 60 Solo', { seriesVersion: version.monodoorRefrigeratorPremium }],
    upright: ['TRF 60 Switch', upright(version.tirrovaneUpright)],
    upright306: ['TRF 306 Switch', upright(version.upright306Kivra1)],
    velmora: ['PRF 60', { brand: 'pelva', series: REFSeries.VELMORA, seriesVersion: version.velmora2dPelva }],
    mordan: ['MRF 62', { brand: 'mordan', series: 'kestova2d' }],
    plain: ['SRF 55', { brand: 'soltra', sections: menuEntriesOff(true) }],
    contentsOnly: ['PRF 55', { brand: 'pelva', series: REFSeries.VELMORA, connectivity: 'none' }],
    unconnected: ['MRF 54', { brand: 'mordan', connectivity: false }],
  },
);

const FROST = '-24..-14/1=-18';

export const freezers = modelsOf(
  'FRE',
  {
    brand: 'tresk',
    programs: () => makePrograms(freezer),
    settings: { tempSelZ2: FROST, quickModeZ2: 'off', holidayMode: 'off', intelligenceMode: 'off' },
    status: 'doorStatusZ2=0 tempZ2=-18 tempEnv=21',
    sections,
  },
  {
    monodoor: ['TFR 60', { seriesVersion: version.monodoorFreezer }],
    twoZones: [
      'TFR 70 Duo',
      {
        seriesVersion: version.monodoorFreezerPremium,
        settings: { tempSelUZ: FROST, tempSelLZ: '-24..-14/1=-20' },
        status: 'tempUZ=-18 tempLZ=-20',
      },
    ],
    upright: ['TFR 60 Switch', upright(version.tirrovaneUpright)],
    contentsOnly: ['PFR 200', { brand: 'pelva', connectivity: 'none' }],
  },
);
