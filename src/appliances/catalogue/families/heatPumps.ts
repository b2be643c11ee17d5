/*
 * Describes heat pumps and separate hot-water tanks, which share one set of tank settings and
 * readings. Heat pumps add programs to it, and their rows add heating zones and thermostats
 * through heating. A unit for hot water only has no zones and rests in mode 3. The status texts
 * are joined from name=value pairs as the module loads, so the constants have to stand in this
 * order.
 */
import { houseMeters } from '@/services/clients/usage/model/energyMeters';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

const common = { onOffStatus: '1', '+remoteVisible': '1' };

/** An air-to-water heat pump with heating zones, a hot-water tank and a pool. */
const heatPump: ProgramTable = {
  prefix: 'PROGRAMS.AW.',
  common,
  rows: `
    program   machMode
    AUTO      0
    COOL      1
    HEAT      2
    DHW       3
    POOL      4
    HEAT_POOL 5
    AUTO_DHW  6
    COOL_DHW  7
    HEAT_DHW  8
  `,
};

/**
 * The one row repeats DHW of the heatPump table with the same mode, 3, so keep the two alike.
 */
const hotWater: ProgramTable = {
  prefix: 'PROGRAMS.AW.',
  common,
  rows: `
    program machMode
    DHW     3
  `,
};

const tankSettings: Notes = {
  onOffStatus: 'on',
  tempSelDhw: '35..60/1=48',
  dhwPriorityStatus: 'off',
  fastDhw: 'off',
  ecoMode: 'off',
  startTimeEcoMode: '?09:00',
  endTimeEcoMode: '?16:00',
  holidayMode: 'off',
  startTimeHolidayMode: '?2000-01-01',
  endTimeHolidayMode: '?2000-01-01',
  turboMode: 'off',
  turboDuration: '30|60*|90|120',
  quietMode1: 'off',
  startTimeQuietMode1: '?20:30',
  endTimeQuietMode1: '?23:30',
  quietMode2: 'off',
  startTimeQuietMode2: '?13:00',
  endTimeQuietMode2: '?15:00',
  sterilizationMode: 'off',
  tempSelSterilizationMode: '60..75/1=65',
  weekRepSterilizationMode: '?0',
  startTimeSterilizationMode: '?02:00',
};

const ROOM_TEMPERATURE = '16..30/0.5=21';

/** How warm the water is when it's so cold, or so hot, outside: two cooling curves, then two heating curves. */
const curves = [
  [18, 5, 20, 30],
  [20, 5, 20, 30],
  [55, 35, -5, 15],
  [45, 25, -5, 15],
]
  .flatMap(([lowWater, highWater, lowOutdoor, highOutdoor], index) => {
    // These names become part of the parameter names, so renaming one here renames a parameter.
    const values = { lowWater, highWater, lowOutdoor, highOutdoor };
    // The first curve gives lowWaterTempCurve1=18 highWaterTempCurve1=5 lowOutdoorTempCurve1=20
    // highOutdoorTempCurve1=30: water of 18 degrees when it's 20 outside, and of 5 when it's 30.
    return Object.entries(values).map(([name, value]) => `${name}TempCurve${index + 1}=${value}`);
  })
  .join(' ');

/** Heating zones, from the zone of each thermostat. */
function heating(zoneOfThermostat: number[], attributes: ModelRow['attributes']): ModelRow {
  // Several thermostats may share a zone, so duplicates are dropped: [1, 1, 2] gives the zones 1
  // and 2, in the order they first appear.
  const zones = [...new Set(zoneOfThermostat)];
  // Thermostats are numbered by position, from 1. For [1, 1, 2] the third one belongs to zone 2,
  // which the status tells as zoneTempCon3=2.
  const thermostats = zoneOfThermostat.map((zone, index) => ({ zone, number: index + 1 }));
  // Zones and thermostats each get settings and readings under their own number. Only zone 1
  // starts with its climatic control on.
  return {
    attributes,
    settings: Object.fromEntries([
      ...zones.flatMap((zone) => [
        [`tempSelZ${zone}`, ROOM_TEMPERATURE],
        [`climaticControlZ${zone}`, zone === 1 ? 'on' : 'off'],
        [`manualCurveZ${zone}`, 'off'],
        [`curveOffsetZ${zone}`, '-2..2/1=0'],
      ]),
      ...thermostats.flatMap(({ number }) => [
        [`tempSelTempCon${number}`, ROOM_TEMPERATURE],
        [`onOffStatusTempCon${number}`, 'on'],
        ...['mode', 'config', 'fanSpeed'].map((name) => [`${name}TempCon${number}`, '?0']),
      ]),
    ]),
    status: [
      curves,
      ...zones.map((zone) => `tempZ${zone}=20.5`),
      ...thermostats.map(({ zone, number }) => `tempTempCon${number}=20.5 zoneTempCon${number}=${zone}`),
    ].join(' '),
  };
}

/** A year of energy, which ends today. */
const meters = Object.entries(houseMeters('AW'))
  .map((meter) => meter.join('='))
  .join(' ');

/**
 * The status runs over several lines, so line breaks and indentation stand between some of its
 * pairs, not just single spaces. Its mode 8 is HEAT_DHW in the heatPump table.
 */
const tank: ModelRow = {
  brand: 'tresk',
  settings: tankSettings,
  status: `machMode=8 workingMode=2 tempDhw=46 tempOutdoor=7 waterLevel=80 turboTimeLeft=0
    tempWaterIn=34 tempWaterOut=39 waterFlow=18.5 waterPressure=1.6
    compressorFrequency=48 powerConsumption=1350 operatingHours=2846 ${meters}`,
};

const onlyHotWater: ModelRow = { attributes: { configSetup: 'dhw', dhwTankHeaterStatus: '1' }, status: 'machMode=3' };

export const heatPumps = modelsOf(
  'AW',
  { ...tank, programs: () => makePrograms(heatPump) },
  {
    oneZone: ['TAW 8', heating([1], { configSetup: 'zone1', zone1Type: 'mainController' })],
    twoZones: [
      'TAW 14',
      heating([1, 1, 2], { configSetup: 'zone1_zone2', zone1Type: 'mainController', zone2Type: 'roomController' }),
    ],
    thirdParty: ['TAW 10', heating([1], { configSetup: 'zone1', zone1Type: 'thirdParty' })],
    tank: ['TAW 300 L', { ...onlyHotWater, programs: () => makePrograms(hotWater) }],
  },
);

/**
 * Takes tank as it is for the defaults, without programs.
 */
export const waterTanks = modelsOf('WT', tank, { tank: ['TWT 200', onlyHotWater] });
