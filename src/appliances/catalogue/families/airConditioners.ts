/*
 * Builds the air conditioner models from a few nested makers. Each unit has an outlet, the notes
 * on how it directs its air, which serves twice: as the unit's settings and as part of its program
 * tables. The makers room and commercial decide which tables a unit offers, and the rows at the
 * end copy their results and change the series, brand or version. Rules are turned into JSON text
 * once, as the module loads, while tables that depend on an outlet are put together only when
 * programs is called.
 */
import { ACSeries } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

/**
 * Nests a rule so that it holds only while ecoMode is 1 and the mode matches: { 1: { fixedValue:
 * '26' } } becomes { ecoMode: { 1: { machMode: { 1: { fixedValue: '26' } } } } }.
 */
const inEcoMode = (byMode: object) => ({ ecoMode: { 1: { machMode: byMode } } });

/** Where the eco mode of a cooling or heating unit holds, and the fan speeds that rapid and silent mode impose. */
const climateRules = JSON.stringify({
  tempSel: inEcoMode({ 1: { fixedValue: '26' }, 4: { fixedValue: '20' } }),
  windDirectionHorizontal: inEcoMode({ '1|4': { fixedValue: '0' } }),
  windDirectionVertical: inEcoMode({ '1|4': { fixedValue: '6' } }),
  windSpeed: {
    ...inEcoMode({ '1|4': { enumValues: ['3', '5'] } }),
    rapidMode: { 1: { fixedValue: '1' } },
    muteStatus: { 1: { fixedValue: '3' } },
  },
});

/** The hot cleaning needs the outdoor unit for itself. */
const hotCleaningRules = JSON.stringify({
  remoteActionable: { $installationType: { '1_TO_2': { fixedValue: '0' }, '1_TO_N': { fixedValue: '0' } } },
});

const verticalFlap: Notes = { windDirectionVertical: '1|2|3|4|5*|6|7|8' };
const flaps: Notes = { ...verticalFlap, windDirectionHorizontal: '0*|1|2|3|4|5|6|7' };
const sensor: Notes = { humanSensingStatus: '0*|1|2' };
/**
 * Gives the four sides the same positions, under the keys 4SidesWindDirection1 to
 * 4SidesWindDirection4. None of the keys is windDirectionHorizontal, which is why room leaves eco
 * mode out for a unit with blades.
 */
const blades = (positions: string): Notes => ({
  ...Object.fromEntries([1, 2, 3, 4].map((side) => [`4SidesWindDirection${side}`, positions])),
  all4SidesWindDirection: '0..8/1=6',
});

/** Each program ends what another has switched on. */
const ofEveryProgram: Notes = {
  onOffStatus: '1',
  selfCleaningStatus: '0',
  selfCleaning56Status: '0',
  '10degreeHeatingStatus': '0',
  healthMode: '0',
  '+programFamily': 'standard*',
  '+remoteVisible': '1',
  '+remoteActionable': '1',
};

/**
 * A table's own notes are spread last, so they replace those of every program: ultraviolet turns
 * healthMode from 0 to 1 this way.
 */
const table = (common: Notes, rows: string): ProgramTable => ({
  prefix: 'PROGRAMS.AC.',
  common: { ...ofEveryProgram, ...common },
  rows,
});

/**
 * The rules come after the outlet, so an outlet can replace windSpeed but not the rules.
 */
const blowing = (outlet: Notes): Notes => ({ windSpeed: '1|2|3|5*', ...outlet, '+programRules': climateRules });

/**
 * The ecoMode argument is pasted as a cell into the cooling and heating rows only, the two modes
 * that climateRules names for eco mode.
 */
const everyday = (outlet: Notes, ecoMode: string) =>
  table(
    blowing(outlet),
    `
    program  machMode tempSel     humiditySel silentSleepStatus muteStatus rapidMode preventHeatstrokeStatus mouldProofStatus manualDefrostingStatus +ecoMode
    IOT_COOL 1        16..30/1=24 -           off               off        off       off                     off              -                      ${ecoMode}
    IOT_HEAT 4        16..30/1=21 -           off               off        off       -                       -                off                    ${ecoMode}
    IOT_AUTO 0        16..30/1=23 -           off               off        0         off                     -                -                      -
    IOT_DRY  2        16..30/1=24 30..80/5=50 off               0          0         -                       off              -                      -
    IOT_FAN  6        24          -           0                 off        0         -                       -                -                      -
    `,
  );

const ultraviolet = (outlet: Notes) =>
  table(
    { ...blowing(outlet), healthMode: '1', prPosition: '10' },
    `
    program         prCode machMode tempSel
    IOT_UV          11     6        24
    IOT_UV_AND_COOL 12     1        16..30/1=24
    IOT_UV_AND_HEAT 13     4        16..30/1=21
    `,
  );

/**
 * Without rules the spread adds nothing, so the key +programRules is absent rather than undefined.
 */
const frostProtection = (rules?: string) =>
  table(
    { prPosition: '15', ...(rules && { '+programRules': rules }) },
    `
    program        prCode machMode 10degreeHeatingStatus
    IOT_10_HEATING 15     4        1
    `,
  );

/** An outdoor unit for a whole building can't heat a single room. */
const ownUnitRules = JSON.stringify({ remoteVisible: { $installationType: { '1_TO_N': { fixedValue: '0' } } } });

/**
 * The rules fit into a single cell because JSON.stringify, called without an indent, puts no
 * spaces between its tokens. An indent, or a space in a value, would split the cell. The table
 * needs no outlet, so all rooms share this one.
 */
const care = table(
  { prPosition: '20', '+programFamily': 'maintenance*' },
  `
  program           prCode machMode selfCleaningStatus selfCleaning56Status +programRules
  IOT_SELF_CLEAN    21     6        1                  0                    -
  IOT_SELF_CLEAN_56 22     4        0                  1                    ${hotCleaningRules}
  `,
);

const settings: Notes = {
  onOffStatus: 'on',
  machMode: '0|1*|2|3|4|5|6',
  tempSel: '16..30/1=24',
  windSpeed: '1|2|3|5*',
  silentSleepStatus: 'off',
  muteStatus: 'off',
  rapidMode: 'off',
  ch2oCleaningStatus: 'off',
  pm2p5CleaningStatus: 'off',
  selfCleaningStatus: 'off',
  selfCleaning56Status: 'off',
  '10degreeHeatingStatus': 'off',
  healthMode: 'off',
  touchToneStatus: 'on',
  lightStatus: 'on',
};

/** Eco mode asks for certain positions of both flaps, so only units that have them offer it. */
const room = (outlet: Notes): ModelRow => ({
  settings: outlet,
  // The programs keep the outlet that was passed to room. A row that copies the result and
  // replaces settings alone would still offer programs for the old outlet, so call room again for
  // a different one.
  programs: () =>
    makePrograms(
      everyday(outlet, outlet.windDirectionHorizontal ? 'off' : '-'),
      ultraviolet(outlet),
      frostProtection(),
      care,
    ),
});

const commercial = (series: string, outlet: Notes): ModelRow => ({
  applianceInstallationType: 'CAC',
  attributes: { type: 'cac' },
  series,
  settings: outlet,
  // Eco mode is left out even for the duct unit, which has both flaps, and there are no
  // ultraviolet or cleaning programs.
  programs: () => makePrograms(everyday(outlet, '-'), frostProtection(ownUnitRules)),
});

const onWall = room({ ...flaps, ...sensor });
/**
 * The series stand after the spread because room names none. The row for the other brand copies
 * this one, so a change here reaches both.
 */
const inCeiling: ModelRow = {
  ...room(blades('0|1|2|3|4|5|6*|7|8')),
  series: ACSeries.cassette,
  seriesVersion: 'compactCassette',
};

export const airConditioners = modelsOf(
  'AC',
  {
    brand: 'tresk',
    applianceInstallationType: 'RAC',
    attributes: { type: 'rac' },
    settings,
    status: 'tempIndoor=25 tempOutdoor=31 humidityIndoor=58',
  },
  {
    room: ['TAC 35', onWall],
    smallRoom: ['TAC 25', { ...onWall, seriesVersion: 's' }],
    kMatt: ['TAC 50 K', { ...onWall, seriesVersion: 'k' }],
    tessik: ['TAC 42', { ...onWall, series: ACSeries.tessik }],
    cabinet: ['TAC 71 Tower', { ...onWall, series: ACSeries.cabinet }],
    compactCassette: ['TAC 35 C', inCeiling],
    cassette: ['TAC 105 C', commercial(ACSeries.cassette, blades('1|2|3|4|5|6*'))],
    duct: ['TAC 125 D', commercial(ACSeries.duct, { ...flaps, ...sensor })],
    console: ['TAC 50 F', commercial(ACSeries.console, verticalFlap)],
    vux: ['VAC 26', { ...room(flaps), brand: 'vux' }],
    untyped: ['PAC 20', { ...onWall, brand: 'pelva', applianceInstallationType: undefined, attributes: { type: '' } }],
    vuxCassette: ['VAC 35 C', { ...inCeiling, brand: 'vux' }],
  },
);
