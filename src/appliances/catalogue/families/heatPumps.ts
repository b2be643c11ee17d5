import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

/** An air-to-water heat pump with one heating zone and a hot-water tank. */
const heatPump: ProgramTable = {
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

const tankSettings: Notes = {
  onOffStatus: 'on',
  tempSelDhw: '35..60/1=48',
  dhwPriorityStatus: 'off',
  fastDhw: 'off',
  ecoMode: 'off',
  startTimeEcoMode: '?22:00',
  endTimeEcoMode: '?06:00',
  holidayMode: 'off',
  startTimeHolidayMode: '?2000-01-01',
  endTimeHolidayMode: '?2000-01-01',
  turboMode: 'off',
  quietMode1: 'off',
  startTimeQuietMode1: '?22:00',
  endTimeQuietMode1: '?06:00',
  quietMode2: 'off',
  startTimeQuietMode2: '?13:00',
  endTimeQuietMode2: '?15:00',
  sterilizationMode: 'off',
  tempSelSterilizationMode: '60..75/1=65',
  weekRepSterilizationMode: '?0',
  startTimeSterilizationMode: '?02:00',
};

const ROOM_TEMPERATURE = '16..30/0.5=21';

/** Heating zones, from the zone of each thermostat. */
function heating(zoneOfThermostat: number[], attributes: ModelRow['attributes']): ModelRow {
  const zones = [...new Set(zoneOfThermostat)];
  const thermostats = zoneOfThermostat.map((zone, index) => ({ zone, number: index + 1 }));
  return {
    attributes,
    settings: Object.fromEntries([
      ...zones.map((zone) => [`tempSelZ${zone}`, ROOM_TEMPERATURE]),
      ...thermostats.flatMap(({ number }) => [
        [`tempSelTempCon${number}`, ROOM_TEMPERATURE],
        [`onOffStatusTempCon${number}`, 'on'],
        ...['mode', 'config', 'fanSpeed'].map((name) => [`${name}TempCon${number}`, '?0']),
      ]),
    ]),
    status: [
      ...zones.map((zone) => `tempZ${zone}=20.5`),
      ...thermostats.map(({ zone, number }) => `tempTempCon${number}=20.5 zoneTempCon${number}=${zone}`),
    ].join(' '),
  };
}

const tank: ModelRow = {
  brand: 'tresk',
  settings: tankSettings,
  status: 'machMode=8 workingMode=2 tempDhw=46 tempOutdoor=7',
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
    tank: ['TAW 300 L', onlyHotWater],
  },
);

export const waterTanks = modelsOf('WT', tank, { tank: ['TWT 200', onlyHotWater] });
