/*
 * Builds the catalogue rows of refrigerators and freezers, each a display name with the settings,
 * programs and status that set it apart. `combi`, `withModes` and `upright` assemble a row from
 * cooling modes and temperature notes and pass it through `measuring`, which derives the measured
 * temperatures from the settings. `modelsOf` receives these rows together with the values that a
 * whole family shares. Rows without temperatures, such as `contentsOnly`, are written out directly
 * and skip the helpers.
 */
import { RefrigeratorSeriesVersion as version, REFSeries } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import {
  combiModes,
  freezerModes,
  modesOf,
  switchesIn,
  twoZoneFreezerModes,
  twoZoneRefrigeratorModes,
  uprightModes,
} from '../programs/coolingModes';
import { readParameter, type Notes } from '../programTable';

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

/**
 * Everything here is switched on, although the values differ: the first four say so with true, the
 * entries of `menuEntriesOff` with false. `plain` passes true to the same function to switch those
 * entries off.
 */
const sections = {
  ENERGY_AND_SUSTAINABILITY: true,
  ENERGY_AND_SUSTAINABILITY_DOOR_OPENINGS: true,
  ENERGY_AND_SUSTAINABILITY_TIPS_HINTS: true,
  INVENTORY_WINE_SCAN: true,
  ...menuEntriesOff(false),
};

const FRIDGE = '2..8/1=4';
/**
 * Reaches up to -14, whereas the freezer zone in `combi` stops at -16, so one note can't stand in
 * for the other.
 */
const FROST = '-24..-14/1=-18';

/** What each function of a variable room can be set to. */
const roomTemperatures = {
  tarNix: '0|2|3|5*',
  switchZone: '-18..5/1=2',
  moistZone: '3*|5',
  femBrel: '0*|2',
  grevoli: '2|3*|5',
  freshArea: '0|3*',
};
/**
 * The position decides the names: the first room becomes `vtRoom1` with `tempSelZ3`, the second
 * `vtRoom2` with `tempSelZ4`. An undefined first room keeps the second in its place, as
 * `brik83Kivra1` needs.
 */
type Rooms = readonly [first?: keyof typeof roomTemperatures, second?: keyof typeof roomTemperatures];

/** Each set temperature has a measured one, which begins where it should be. */
function measuring(row: ModelRow): ModelRow {
  // A `tempSel` note needs a default here, because a fixed value such as `4` would yield the text
  // `undefined`. `tempSelZ2` with `-24..-16/1=-18` gives `tempZ2=-18`, and `tempSelLZ` with
  // `-5..5/1=2` gives `tempLZ=2`.
  const measured = Object.entries(row.settings ?? {})
    .filter(([name]) => name.startsWith('tempSel'))
    .map(([name, note]) => `${name.replace('Sel', '')}=${readParameter(note).defaultValue}`);
  // The row's own status goes last. `brik83Kivra7` thus gets `tempZ1=4 tempZ2=-18 tempZ3=5
  // tempZ1=5 tempZ2=-16`, its own readings after the derived ones.
  return { ...row, status: [...measured, row.status ?? ''].join(' ') };
}

/** A fridge above a freezer, with up to two variable rooms between them. */
function combi(seriesVersion: string | undefined, [first, second]: Rooms = [], more: ModelRow = {}) {
  // `more` may replace the programs outright, but its attributes and settings are merged after the
  // spread, so that they add to those of the rooms or override single ones. `sd60` changes only
  // `tempSelZ2` to `-2..3/1=1`, and because `measuring` runs last, its reading becomes `tempZ2=1`.
  return measuring({
    seriesVersion,
    programs: modesOf('REF', combiModes),
    ...more,
    attributes: { ...(first && { vtRoom1: first }), ...(second && { vtRoom2: second }), ...more.attributes },
    settings: {
      tempSelZ1: FRIDGE,
      tempSelZ2: '-24..-16/1=-18',
      ...(first && { tempSelZ3: roomTemperatures[first] }),
      ...(second && { tempSelZ4: roomTemperatures[second] }),
      ...switchesIn(combiModes),
      ...more.settings,
    },
  });
}

/**
 * The switches of the modes come after the settings and win on a shared name, the reverse of
 * `combi`, where `more.settings` has the last word.
 */
const withModes = (type: 'REF' | 'FRE', modes: string, seriesVersion: string, settings: Notes) =>
  measuring({ seriesVersion, programs: modesOf(type, modes), settings: { ...settings, ...switchesIn(modes) } });

/**
 * Agrees with the default of -18 in `upright`: the cabinet starts out freezing, even where it is
 * listed as a refrigerator.
 */
const cabinetSettings = { operationModeRefrigerating: 'off', operationModeFreezing: 'on' };

/** A cabinet that is a refrigerator or a freezer, as its owner likes. */
const upright = (type: 'REF' | 'FRE', seriesVersion: string, settings?: Notes): ModelRow => ({
  ...withModes(type, type === 'REF' ? uprightModes : freezerModes, seriesVersion, {
    tempSelZ3: '-24..8/1=-18',
    ...settings,
  }),
  series: REFSeries.TIRROVANE,
  sections: { ASSISTED_RECIPES: true, ADVANCED_DRINK_ASSISTANT: true },
});

const iceMaker = { iceMakerCubes: 'on', iceMakerCrushed: 'off', iceMakerSize: '1|2*|3', quickIceMode: 'off' };
/**
 * Replaces the choice `0|2|3|5*` of a `tarNix` room by a range, so the measured `tempZ3` starts at
 * 2 instead of 5. A row that adds settings of its own must spread these again, as `camera` does,
 * or it would lose them.
 */
const tarNixPro = { attributes: { tarNixPro: '1' }, settings: { tempSelZ3: '-3..5/1=2' } };
const velmora = { series: REFSeries.VELMORA };

/**
 * `fd83` and `qv90b` pass their own programs, made with the name of their second room, in place of
 * those that `combi` would choose.
 */
export const refrigerators = modelsOf(
  'REF',
  {
    brand: 'tresk',
    settings: { touchToneStatus: 'on', tempUnit: '0*|1' },
    status: 'doorStatusZ1=0 door2StatusZ1=0 doorStatusZ2=0 humidityEnv=70 tempEnv=23',
    sections: { quickPair_enabled: false, ...sections },
  },
  {
    brik83Kivra7: ['TRF 83', combi(version.multidoorBrik83Kivra7, ['tarNix'], { status: 'tempZ1=5 tempZ2=-16' })],
    brik83Kivra5: ['TRF 835', combi(version.multidoorBrik83Kivra5, ['tarNix', 'switchZone'])],
    brik83Kivra1: ['TRF 831', combi(version.multidoorBrik83Kivra1, [undefined, 'switchZone'])],
    camera: [
      'TRF 909 View',
      combi(version.multidoorBrik90kivra9, ['tarNix', 'switchZone'], {
        ...tarNixPro,
        settings: { ...tarNixPro.settings, modeZ4: '0..6/1=5' },
      }),
    ],
    brik90Kivra7Iw: [
      'TRF 907 Ice',
      combi(version.multidoorBrik90kivra7Iw, ['tarNix', 'moistZone'], { settings: iceMaker }),
    ],
    brik90Kivra10Iw: ['TRF 910 Ice', combi(version.brik90Kivra10Iw, ['femBrel', 'tarNix'], { settings: iceMaker })],
    fd: ['TRF 70 FD', combi(version.multidoorfd, ['tarNix', 'switchZone'], { attributes: { combinedRooms: '1' } })],
    fd83: [
      'TRF 83 FD',
      combi(version.multidoorfd83, [undefined, 'switchZone'], { programs: modesOf('REF', combiModes, 'switchZone') }),
    ],
    threeDoors: ['TRF 703', combi(version.multidoor3d, ['freshArea'])],
    qv90: [
      'TRF 90 Q',
      combi(version.multidoorqv90, ['tarNix', 'grevoli'], {
        attributes: { tarNixPro: '1', tarNixManualTemperature: '1' },
      }),
    ],
    qv90b: [
      'TRF 90 QB',
      combi(version.multidoorqv90b, ['tarNix', 'moistZone'], {
        attributes: { tarNixSpecial: '1' },
        programs: modesOf('REF', combiModes, 'moistZone'),
      }),
    ],
    malvio: ['TRF 100 B', combi(version.zizarezedud100)],
    sd60: [
      'TRF 601',
      combi(version.sd60Kivra1, [], { attributes: { zones: 'fridge|chiller' }, settings: { tempSelZ2: '-2..3/1=1' } }),
    ],
    monodoor: [
      'TRF 60 Solo',
      withModes('REF', twoZoneRefrigeratorModes, version.monodoorRefrigeratorPremium, {
        tempSelUZ: FRIDGE,
        tempSelLZ: '-5..5/1=2',
      }),
    ],
    upright: ['TRF 60 Switch', upright('REF', version.tirrovaneUpright, cabinetSettings)],
    upright306: ['TRF 306 Switch', upright('REF', version.upright306Kivra1)],
    upright595: ['TRF 595 Switch', upright('REF', version.up595Kivra1)],
    velmora: ['PRF 60', combi(version.velmora2dPelva, ['tarNix'], { ...velmora, brand: 'pelva' })],
    velmoraPro: ['TRF 620 Pro', combi(version.velmora2dTresk, ['tarNix'], { ...velmora, ...tarNixPro })],
    velmora3d: ['TRF 630', combi(version.velmora3d3, ['tarNix'], velmora)],
    telvoza: ['VRF 62', combi(version.telvoza2d, ['tarNix'], { brand: 'telvoza' })],
    mordan: ['MRF 62', combi(undefined, [], { brand: 'mordan', series: 'kestova2d' })],
    plain: ['SRF 55', combi(undefined, [], { brand: 'soltra', sections: menuEntriesOff(true) })],
    contentsOnly: ['PRF 55', { ...velmora, brand: 'pelva', connectivity: 'none' }],
    unconnected: ['MRF 54', { brand: 'mordan', connectivity: false }],
  },
);

/**
 * The starred -20 of `twoZones` makes its status begin with `tempUZ=-18 tempLZ=-20`. `upright`
 * shares its series version and cabinet settings with the refrigerator of that name and differs in
 * type and modes.
 */
export const freezers = modelsOf(
  'FRE',
  { brand: 'tresk', status: 'doorStatusZ2=0 tempEnv=21', sections },
  {
    monodoor: ['TFR 60', withModes('FRE', freezerModes, version.monodoorFreezer, { tempSelZ2: FROST })],
    ice: ['TFR 62 Ice', withModes('FRE', freezerModes, version.monodoorFreezer, { tempSelZ2: FROST, ...iceMaker })],
    twoZones: [
      'TFR 70 Duo',
      withModes('FRE', twoZoneFreezerModes, version.monodoorFreezerPremium, {
        tempSelUZ: FROST,
        tempSelLZ: '-24|-22|-20*|-18|-16',
      }),
    ],
    upright: ['TFR 60 Switch', upright('FRE', version.tirrovaneUpright, cabinetSettings)],
    contentsOnly: ['PFR 200', { brand: 'pelva', connectivity: 'none' }],
  },
);
