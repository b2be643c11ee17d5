import { CookingSeriesVersion as line } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';
import { READY_FOR_PROGRAM } from '../restingStatuses';

const shown = { '+remoteVisible': '1', '+programFamily': 'standard*', delayTime: '0..1440/1=0', onOffStatus: '1' };

/** An oven with steam and a core probe. `prTime` in minutes; a probe target of 0 cooks by time. */
const oven: ProgramTable = {
  prefix: 'PROGRAMS.OV.',
  timedBy: 'prTime',
  common: {
    ...shown,
    prTime: '1..600/1=40',
    preheatStatus: 'on',
    tempSelEmployedProbe1: '0..95/1=0',
    zoneEmployedProbe1: '0*|1',
    '+probe': '0*|1',
    '+preheatTime': '8',
  },
  rows: `
    program      tempSel        prTime        preheatStatus tempSelEmployedProbe1 zoneEmployedProbe1 +probe +programFamily
    CONVENTIONAL 50..280/5=180  1..600/1=45   on            0..95/1=0             0*|1               0*|1   standard*
    FAN          50..250/5=170  1..600/1=40   on            0..95/1=0             0*|1               0*|1   standard*
    FAN_GRILL    100..250/5=190 1..180/1=35   off           0..95/1=0             0*|1               0*|1   standard*
    GRILL        150..250/5=220 1..90/1=15    on            0                     0                  0      standard*
    BOTTOM_HEAT  50..220/5=160  1..180/1=30   on            0                     0                  0      standard*
    PIZZA        200..300/5=280 3..60/1=12    on            0                     0                  0      special*
    BREAD        160..250/5=220 10..120/1=40  on            0..95/1=0             0*|1               0*|1   special*
    CAKE         120..200/5=170 10..120/1=45  on            0                     0                  0      special*
    ROAST_MEAT   140..230/5=190 20..300/1=75  on            0..95/1=0             0*|1               0*|1   special*
    FISH         120..220/5=180 10..120/1=25  on            0..95/1=0             0*|1               0*|1   special*
    VEGETABLES   120..230/5=200 10..120/1=30  on            0                     0                  0      special*
    AIR_FRY      160..230/5=200 5..90/1=25    on            0                     0                  0      special*
    SLOW_COOKING 80..130/5=100  60..600/5=240 off           0..95/1=0             0*|1               0*|1   special*
    PROVING      30..45/1=38    15..240/5=60  off           0                     0                  0      special*
    DEFROST      40             10..240/5=60  off           0                     0                  0      standard*
    KEEP_WARM    60..100/5=70   10..240/5=60  off           0                     0                  0      standard*
    STEAM_CLEAN  90             35            off           0                     0                  0      maintenance*
  `,
};

const ovenSettings: Notes = {
  tempSel: '50..280/5=180',
  prTime: '1..600/1=40',
  tempSelEmployedProbe1: '30..95/1=70',
  lightStatus: 'off',
  delayTime: '0..1440/1=0',
};

/** A microwave with grill and fan. `prTime` in seconds, `powerSel` in watts, `weight` in grams. */
const microwave: ProgramTable = {
  prefix: 'PROGRAMS.MW.',
  common: shown,
  rows: `
    program   powerSel                prTime           tempSel        weight           +programFamily
    MICROWAVE 90|180|360|600|800*|900 10..5400/10=60   -              -                standard*
    GRILL     -                       60..3600/30=600  -              -                standard*
    COMBI     180|360*|600            60..3600/30=900  -              -                standard*
    FAN       -                       60..5400/60=1800 40..230/10=180 -                standard*
    CRISP     600                     60..1800/30=480  -              -                special*
    REHEAT    600|800*                30..900/10=120   -              -                special*
    DEFROST   180                     60..3600/30=420  -              100..2000/50=500 special*
    POPCORN   900                     150              -              90               special*
    POTATOES  800                     420              -              200..1000/50=400 special*
    SOUP      800                     180              -              200..800/50=300  special*
    MELT      360                     30..300/10=90    -              -                special*
    SOFTEN    180                     20..180/10=40    -              -                special*
  `,
};

const microwaveSettings: Notes = {
  powerSel: '90|180|360|600|800*|900',
  prTime: '10..5400/10=60',
  lightStatus: 'off',
};

const ofLine = (seriesVersion: string, row?: ModelRow): ModelRow => ({ series: seriesVersion, seriesVersion, ...row });

/** The camera answers under the oven's own address. */
const CAMERA = 'cewMacAddress=$mac';

export const ovens = modelsOf(
  'OV',
  {
    brand: 'tresk',
    programs: () => makePrograms(oven),
    attributes: { cleaningType: 'pyro' },
    settings: ovenSettings,
    status: `${READY_FOR_PROGRAM} temp=22 tempSel=0 tempEmployedProbe1=0 tempSelEmployedProbe1=0 zoneEmployedProbe1=0`,
  },
  {
    vision: ['TOV 76', ofLine(line.VISION, { attributes: { probe: '1' }, status: CAMERA })],
    qem: ['MOV 70 Q', ofLine(line.QEM, { brand: 'mordan', attributes: { probe: '1', preheatType: 'manual' } })],
    dunel: ['POV 65', ofLine(line.DUNEL, { brand: 'pelva', attributes: { cleaningType: 'cata' } })],
    brumafell: ['TOV 90 Steam', ofLine(line.ZT4_BRUMA_FELL_KNOB, { attributes: { probe: '2' }, status: CAMERA })],
    brumafellTouch: ['TOV 92 Steam', ofLine(line.ZT4_BRUMA_FELL_NO_KNOB, { attributes: { probe: '1' } })],
    zt4: ['TOV 74', ofLine(line.ZT4)],
    zt4Mordan: ['MOV 74', ofLine(line.ZT4, { brand: 'mordan' })],
    zt4Evo: ['POV 75', ofLine(line.ZT4_EVO, { brand: 'pelva' })],
    zt4EvoMordan: ['MOV 75', ofLine(line.ZT4_EVO, { brand: 'mordan' })],
    nqs: ['POV 60', ofLine(line.NQS, { brand: 'pelva', attributes: { cleaningType: 'hydro' } })],
    nqsEvo: ['POV 62', ofLine(line.NQSEVO, { brand: 'pelva' })],
    fvZero: ['TOV 70 Zero', ofLine(line.FV_ZERO)],
    basic: ['TOV 61', ofLine(line.BASIC)],
    graphic: ['TOV 63', ofLine(line.GRAPHIC)],
    color: ['TOV 66', ofLine(line.COLOR)],
    premium: ['TOV 68', ofLine(line.PREMIUM)],
    /** Only its model tells the version of its line. */
    versionInModel: ['MOV 72 Q', { brand: 'mordan', series: line.QEM, attributes: { seriesVersion: line.QEM } }],
    contentsOnly: ['POV 50', { brand: 'pelva', connectivity: 'none' }],
  },
);

export const microwaves = modelsOf(
  'MW',
  { brand: 'mordan', programs: () => makePrograms(microwave), settings: microwaveSettings, status: READY_FOR_PROGRAM },
  {
    combi: ['MMW 34 C', { series: 'combi' }],
    solo: ['PMW 20', { brand: 'pelva', series: 'solo' }],
    contentsOnly: ['PMW 17', { brand: 'pelva', series: 'basic', connectivity: 'none' }],
  },
);

export const probes = modelsOf('SP', { brand: 'mordan', status: 'batteryLevel=90 temp=21' }, { probe: ['MSP 1'] });
