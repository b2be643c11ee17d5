import { ACSeries } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

/** Where the eco mode of a cooling or heating unit holds: its temperature, its air flow and the speeds it allows. */
const ecoRules = JSON.stringify({
  tempSel: { ecoMode: { 1: { machMode: { 1: { fixedValue: '26' }, 4: { fixedValue: '20' } } } } },
  windDirectionHorizontal: { ecoMode: { 1: { machMode: { '1|4': { fixedValue: '0' } } } } },
  windDirectionVertical: { ecoMode: { 1: { machMode: { '1|4': { fixedValue: '6' } } } } },
  windSpeed: { ecoMode: { 1: { machMode: { '1|4': { enumValues: ['3', '5'] } } } } },
});

const airFlow: Notes = {
  windSpeed: '1|2|3|5*',
  windDirectionVertical: '0|1|2|3|4|5|6*|7|8',
  windDirectionHorizontal: '0*|1|2|3|4|5|6|7',
};

const airConditioner: ProgramTable = {
  prefix: 'PROGRAMS.AC.',
  common: {
    onOffStatus: '1',
    ...airFlow,
    humanSensingStatus: '0*|1|2',
    humiditySel: '30..80/5=50',
    mouldProofStatus: 'off',
    '+ecoMode': '0',
    '+programRules': ecoRules,
    '+programFamily': 'standard*',
    '+remoteVisible': '1',
    '+remoteActionable': '1',
  },
  rows: `
    program  machMode tempSel     silentSleepStatus muteStatus rapidMode preventHeatstrokeStatus
    IOT_COOL 1        16..30/1=24 off               off        off       off
    IOT_HEAT 4        16..30/1=21 off               off        off       0
    IOT_AUTO 0        16..30/1=23 off               off        0         off
    IOT_DRY  2        16..30/1=24 off               0          0         0
    IOT_FAN  6        24          0                 off        0         0
  `,
};

const airConditionerCare: ProgramTable = {
  prefix: 'PROGRAMS.AC.',
  common: {
    prPosition: '20',
    onOffStatus: '1',
    '+programFamily': 'maintenance*',
    '+remoteVisible': '1',
    '+remoteActionable': '1',
  },
  rows: `
    program           prCode machMode selfCleaningStatus selfCleaning56Status
    IOT_SELF_CLEAN    21     6        1                  -
    IOT_SELF_CLEAN_56 22     4        -                  1
  `,
};

const airConditionerSettings: Notes = {
  onOffStatus: 'on',
  tempSel: '16..30/1=24',
  ...airFlow,
  silentSleepStatus: 'off',
  muteStatus: 'off',
  rapidMode: 'off',
  machMode: '0|1*|2|3|4|5|6',
  ch2oCleaningStatus: 'off',
  pm2p5CleaningStatus: 'off',
  selfCleaningStatus: 'off',
  selfCleaning56Status: 'off',
  touchToneStatus: 'on',
  healthMode: 'off',
  humanSensingStatus: '0*|1|2',
  lightStatus: 'on',
  '10degreeHeatingStatus': 'off',
};

const airPurifier: ProgramTable = {
  prefix: 'PROGRAMS.AP.',
  common: { onOffStatus: '1', '+remoteVisible': '1' },
  rows: `
    program machMode
    SLEEP   1
    AUTO    2
    MAX     4
  `,
};

const airPurifierSettings: Notes = {
  onOffStatus: 'on',
  machMode: '1|2*|4',
  humidificationStatus: 'off',
  humiditySelLow: '30..45/5=40',
  humiditySelMed: '50..60/5=55',
  humiditySelHigh: '65..80/5=70',
  pollenLevel: 'off',
  touchToneStatus: 'on',
  lightStatus: 'on',
};

const airScannerSettings: Notes = { dustLevelTotalReset: 'off' };

const commercial: ModelRow = { applianceInstallationType: 'CAC', attributes: { type: 'cac' } };
const fourBlades: Notes = Object.fromEntries([1, 2, 3, 4].map((side) => [`4SidesWindDirection${side}`, '0..8/1=0']));

export const airConditioners = modelsOf(
  'AC',
  {
    brand: 'tresk',
    applianceInstallationType: 'RAC',
    programs: () => makePrograms(airConditioner, airConditionerCare),
    attributes: { type: 'rac' },
    settings: airConditionerSettings,
    status: 'tempIndoor=25 tempOutdoor=31',
  },
  {
    room: ['TAC 35'],
    smallRoom: ['TAC 25', { seriesVersion: 's' }],
    kMatt: ['TAC 50 K', { seriesVersion: 'k' }],
    tessik: ['TAC 42', { series: ACSeries.tessik }],
    cabinet: ['TAC 71 Tower', { series: ACSeries.cabinet }],
    compactCassette: ['TAC 35 C', { series: ACSeries.cassette, seriesVersion: 'compactCassette' }],
    cassette: ['TAC 105 C', { ...commercial, series: ACSeries.cassette, settings: fourBlades }],
    duct: ['TAC 125 D', { ...commercial, series: ACSeries.duct }],
    console: ['TAC 50 F', { ...commercial, series: ACSeries.console }],
    vux: ['VAC 26', { brand: 'vux' }],
    untyped: ['PAC 20', { brand: 'pelva', applianceInstallationType: undefined, attributes: { type: '' } }],
  },
);

const ROOM_AIR = 'airQuality=1 pm2p5=12 pm10=18 voc=1 tempIndoor=22 humidityIndoor=48';

export const airPurifiers = modelsOf(
  'AP',
  { brand: 'pelva', programs: () => makePrograms(airPurifier), settings: airPurifierSettings, status: ROOM_AIR },
  { purifier: ['PAP 500'] },
);

export const airScanners = modelsOf(
  'AS',
  { brand: 'tresk', settings: airScannerSettings, status: `${ROOM_AIR} dustLevelTotal=35` },
  { scanner: ['TAS 1'] },
);

export const ventilators = modelsOf(
  'VE',
  { brand: 'tresk', settings: { onOffStatus: 'on' } },
  { ventilator: ['TVE 350'] },
);
