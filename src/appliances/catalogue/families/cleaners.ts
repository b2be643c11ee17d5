/*
 * Describes two families of vacuum cleaners. Robots get programs, settings and a resting status,
 * all from the family's defaults, so their one row is just a name. Cordless vacuums have no
 * programs or settings here, and their rows differ in series and connectivity.
 */
import { CVCSeries } from '../../model/series';
import { modelsOf } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

const common = { onOffStatus: '1', '+remoteVisible': '1', '+programFamily': 'standard*' };

const robot: ProgramTable = {
  prefix: 'PROGRAMS.RVC.',
  common: { ...common, powerMode: '1|2*|3', rooms: '?all' },
  rows: `
    program machMode edgeStatus fullAndGo
    AUTO    1        off        off
    SPOT    2        0          0
    EDGES   1        1          off
    FULL_GO 3        off        1
  `,
};

/**
 * The powerMode choices are written out again in the robot table, so change both together.
 */
const robotSettings: Notes = {
  returnToBase: 'off',
  powerMode: '1|2*|3',
  edgeStatus: 'off',
  fullAndGo: 'off',
  soundLevel: '0..10/1=5',
  findSound: 'off',
  directionControl: '0*|1|2|3|4',
};

export const robots = modelsOf(
  'RVC',
  {
    brand: 'pelva',
    // A function, so the table is read when the programs are asked for and not as the module
    // loads.
    programs: () => makePrograms(robot),
    settings: robotSettings,
    status: 'machMode=5 batteryLevel=85',
  },
  { robot: ['PRV 7'] },
);

export const cordlessVacuums = modelsOf(
  'CVC',
  { brand: 'mordan' },
  {
    tx8: ['MCV 8', { series: CVCSeries.TX8 }],
    tx2: ['MCV 2', { series: CVCSeries.TX2 }],
    tr7: ['MCV 7', { series: CVCSeries.TR7 }],
    tbk6: ['MCV 6 B', { series: CVCSeries.TBK6 }],
    contentsOnly: ['MCV 4', { series: CVCSeries.TM4, connectivity: 'none' }],
    noConnectivity: ['MCV 6 G', { series: CVCSeries.TG6, connectivity: '' }],
  },
);
