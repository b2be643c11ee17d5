/*
 * Describes air purifiers, air scanners and ventilators. Only purifiers have programs; the other
 * two make do with settings, and the scanner adds readings to the room air it shares with the
 * purifier.
 */
import { modelsOf } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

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

/**
 * The machMode choices are the modes of the three programs, 1, 2 and 4. The three humidity ranges
 * don't overlap: 30 to 45, 50 to 60 and 65 to 80.
 */
const airPurifierSettings: Notes = {
  onOffStatus: 'on',
  machMode: '1|2*|4',
  aromaStatus: '0*|1|2|3|4',
  aromaDuration: '1..1439/1=90',
  aromaTimeLeft: '0..1439/1=0',
  aromaPumpOn: '1..86399/1=30',
  aromaPumpOff: '1..86399/1=120',
  humidificationStatus: '0*|1|2|3',
  humiditySelLow: '30..45/5=40',
  humiditySelMed: '50..60/5=55',
  humiditySelHigh: '65..80/5=70',
  pollenLevel: 'off',
  touchToneStatus: 'on',
  lightStatus: 'on',
};

const airScannerSettings: Notes = { dustLevelTotalReset: 'off', pollenLevel: 'off' };

const ROOM_AIR = 'airQuality=1 pm2p5=12 pm10=18 voc=1 tempIndoor=22 humidityIndoor=48';

export const airPurifiers = modelsOf(
  'AP',
  { brand: 'pelva', programs: () => makePrograms(airPurifier), settings: airPurifierSettings, status: ROOM_AIR },
  { purifier: ['PAP 500'] },
);

/**
 * The text names airQuality twice, first 1 from ROOM_AIR and then 0, so keep the scanner's own
 * pairs last.
 */
export const airScanners = modelsOf(
  'AS',
  { brand: 'tresk', settings: airScannerSettings, status: `${ROOM_AIR} airQuality=0 dustLevelTotal=12400` },
  { scanner: ['TAS 1'] },
);

export const ventilators = modelsOf(
  'VE',
  { brand: 'tresk', settings: { onOffStatus: 'on' } },
  { ventilator: ['TVE 350'] },
);
