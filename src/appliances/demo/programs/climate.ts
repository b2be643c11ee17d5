/*
 * Describes the demo's air conditioner, purifier, scanner and heat pump as tables of programs and
 * notes of single settings. A program table gives what its programs share in `common` and what
 * tells them apart in `rows`, where a cell belongs to the heading in the same position.
 * `commandTables` joins these constants by type of appliance and turns the program tables into
 * commands.
 */
import type { Notes, ProgramTable } from './programTable';

/** Where the eco mode of a cooling or heating unit holds: its temperature, its air flow and the speeds it allows. */
const ecoRules = JSON.stringify({
  tempSel: { ecoMode: { 1: { machMode: { 1: { fixedValue: '26' }, 4: { fixedValue: '20' } } } } },
  windDirectionHorizontal: { ecoMode: { 1: { machMode: { '1|4': { fixedValue: '0' } } } } },
  windDirectionVertical: { ecoMode: { 1: { machMode: { '1|4': { fixedValue: '6' } } } } },
  windSpeed: { ecoMode: { 1: { machMode: { '1|4': { enumValues: ['3', '5'] } } } } },
});

/**
 * Shared by the programs and the settings of the air conditioner, so both offer the same speeds
 * and directions.
 */
const airFlow: Notes = {
  windSpeed: '1|2|3|5*',
  windDirectionVertical: '0|1|2|3|4|5|6*|7|8',
  windDirectionHorizontal: '0*|1|2|3|4|5|6|7',
};

/**
 * `machMode` ties a program to the eco rules: they name 1 and 4, which are IOT_COOL with 26
 * degrees and IOT_HEAT with 20. They are keyed on `ecoMode` 1, while the programs carry 0.
 */
export const airConditioner: ProgramTable = {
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

/**
 * Each program has a status of its own, and the dash marks the one that belongs to the other. The
 * codes are written out here, unlike in the table above.
 */
export const airConditionerCare: ProgramTable = {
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

export const airConditionerSettings: Notes = {
  onOffStatus: 'on',
  tempSel: '16..30/1=24',
  ...airFlow,
  silentSleepStatus: 'off',
  muteStatus: 'off',
  rapidMode: 'off',
  healthMode: 'off',
  humanSensingStatus: '0*|1|2',
  lightStatus: 'on',
  '10degreeHeatingStatus': 'off',
};

/**
 * The modes skip 3, and the purifier's settings offer the same 1, 2 and 4.
 */
export const airPurifier: ProgramTable = {
  prefix: 'PROGRAMS.AP.',
  common: { onOffStatus: '1', '+remoteVisible': '1' },
  rows: `
    program machMode
    SLEEP   1
    AUTO    2
    MAX     4
  `,
};

/**
 * The three humidity ranges don't overlap: low ends at 45, medium runs from 50 to 60, high starts
 * at 65.
 */
export const airPurifierSettings: Notes = {
  onOffStatus: 'on',
  machMode: '1|2*|4',
  humidificationStatus: 'off',
  humiditySelLow: '30..45/5=40',
  humiditySelMed: '50..60/5=55',
  humiditySelHigh: '65..80/5=70',
  lightStatus: 'on',
};

export const airScannerSettings: Notes = { dustLevelTotalReset: 'off' };

/** An air-to-water heat pump with one heating zone and a hot-water tank. */
export const heatPump: ProgramTable = {
  prefix: 'PROGRAMS.AW.',
  common: { onOffStatus: '1', '+remoteVisible': '1' },
  rows: `
    program  machMode
    AUTO     0
    COOL     1
    HEAT     2
    DHW      3
    AUTO_DHW 6
    COOL_DHW 7
    HEAT_DHW 8
  `,
};

/**
 * Both zone temperatures have the same range and half-degree steps, so a change to one range
 * usually concerns the other. The tank has its own, from 35 to 60.
 */
export const heatPumpSettings: Notes = {
  onOffStatus: 'on',
  tempSelZ1: '16..30/0.5=21',
  tempSelTempCon1: '16..30/0.5=21',
  tempSelDhw: '35..60/1=48',
  dhwPriorityStatus: 'off',
  fastDhw: 'off',
  ecoMode: 'off',
  holidayMode: 'off',
  turboMode: 'off',
  quietMode1: 'off',
  quietMode2: 'off',
  sterilizationMode: 'off',
};
