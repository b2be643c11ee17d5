/*
 * Describes ovens, microwaves and a separate food probe. An oven's programs are gathered from
 * several tables according to its attributes: the common ones, then those for its way of cleaning,
 * steam and shelves, and last a person's own recipe. Microwaves join one table with ready recipes,
 * and a solo model filters the result. Status texts are put together from short constants for the
 * camera, probes and steam tank, so a row says which of these a model has.
 */
import type { CommandDefinition } from '../../model/ApplianceCommands';
import { CookingSeriesVersion as line } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { eachProgram, makePrograms, readParameter, type Notes, type ProgramTable } from '../programTable';
import { microwaveRecipes } from '../recipePrograms';
import { READY_FOR_PROGRAM } from '../restingStatuses';

/**
 * Shared by the oven and microwave tables. The family standard is only a starting point, which
 * most rows replace with one of their own.
 */
const shown = { '+remoteVisible': '1', '+programFamily': 'standard*', delayTime: '0..1440/1=0', onOffStatus: '1' };

/** A probe can't stand more than 230 degrees, and its target can be set only while it's connected. */
const PROBE_RULES = JSON.stringify({
  tempSel: { probe: [{ maximumValue: '0' }, { maximumValue: '230' }] },
  tempSelEmployedProbe1: { '@connectionStatusEmployedProbe1': [readParameter('0'), readParameter('30..95/1=70')] },
});

/**
 * Tables for the oven spread this and may then put their own common in its place. That replaces
 * the whole object and doesn't merge it, so such a common has to be built from this one, as
 * withoutProbe is.
 */
const baking = {
  prefix: 'PROGRAMS.OV.',
  timedBy: 'prTime',
  common: { ...shown, '+programType': 'standard', '+preheatTime': '8', '+programRules': PROBE_RULES },
};

/** `prTime` in minutes; a probe target of 0 cooks by time. */
const oven: ProgramTable = {
  ...baking,
  rows: `
    program      tempSel        prTime        preheatStatus tempSelEmployedProbe1 zoneEmployedProbe1 +probe +programFamily
    CONVENTIONAL 50..280/5=180  1..600/1=45   on            0..95/1=0             0*|1|3             0*|1   standard*
    FAN          50..250/5=170  1..600/1=40   on            0..95/1=0             0*|1|3             0*|1   standard*
    FAN_GRILL    100..250/5=190 1..180/1=35   off           0..95/1=0             0*|1|3             0*|1   standard*
    GRILL        150..250/5=220 1..90/1=15    on            0                     0                  0      standard*
    BOTTOM_HEAT  50..220/5=160  1..180/1=30   on            0                     0                  0      standard*
    PIZZA        200..300/5=280 3..60/1=12    on            0                     0                  0      special*
    BREAD        160..250/5=220 10..120/1=40  on            0..95/1=0             0*|1|3             0*|1   special*
    CAKE         120..200/5=170 10..120/1=45  on            0                     0                  0      special*
    ROAST_MEAT   140..230/5=190 20..300/1=75  on            0..95/1=0             0*|1|3             0*|1   special*
    FISH         120..220/5=180 10..120/1=25  on            0..95/1=0             0*|1|3             0*|1   special*
    VEGETABLES   120..230/5=200 10..120/1=30  on            0                     0                  0      special*
    AIR_FRY      160..230/5=200 5..90/1=25    on            0                     0                  0      special*
    SLOW_COOKING 80..130/5=100  60..600/5=240 off           0..95/1=0             0*|1|3             0*|1   special*
    PROVING      30..45/1=38    15..240/5=60  off           0                     0                  0      special*
    DEFROST      40             10..240/5=60  off           0                     0                  0      standard*
    KEEP_WARM    60..100/5=70   10..240/5=60  off           0                     0                  0      standard*
    STEAM_CLEAN  90             35            off           0                     0                  0      cleaning*
  `,
};

/**
 * For tables in which no program uses the probe. The three probe values are fixed at 0 here, so
 * their rows need no columns for them, while the rest of the common notes, the rules included,
 * stays.
 */
const withoutProbe = { ...baking.common, tempSelEmployedProbe1: '0', zoneEmployedProbe1: '0', '+probe': '0' };

/** What comes with a way of cleaning. Pyrolysis is started at the oven only. */
const pyrolytic: ProgramTable = {
  ...baking,
  common: withoutProbe,
  rows: `
    program    prCode prPosition tempSel        prTime       preheatStatus +remoteVisible +programFamily
    GORVA_BAKE 20     18         130..220/5=165 10..120/1=50 on            1              guided*
    PYROLYSIS  30     19         460            90|120*|150  0             0              cleaning*
  `,
};
/**
 * GORVA_BAKE_CATA shares position 18 with GORVA_BAKE. They don't meet, because byCleaning picks
 * the table of a single way of cleaning.
 */
const catalytic: ProgramTable = {
  ...baking,
  common: withoutProbe,
  rows: `
    program         prCode prPosition tempSel        prTime       preheatStatus +nameVariants +programFamily
    GORVA_BAKE_CATA 21     18         130..220/5=165 10..120/1=50 on            brand         guided*
  `,
};

/**
 * Only STEAM_ROAST can use the probe, so this table keeps the probe columns and the other two rows
 * fill them with 0.
 */
const steam: ProgramTable = {
  ...baking,
  rows: `
    program     prCode prPosition tempSel        prTime       preheatStatus tempSelEmployedProbe1 zoneEmployedProbe1 +probe +programFamily
    FULL_STEAM  49     20         40..100/5=100  5..120/1=20  0             0                     0                  0      steam*
    STEAM_ROAST 50     21         130..230/5=180 10..180/1=60 on            0..95/1=0             0*|1|3             0*|1   steam*
    SOUS_VIDE   51     22         50..95/1=58    30..600/5=90 0             0                     0                  0      steam*
  `,
};

/** Several dishes at once, each on its shelf. */
const multilevel: ProgramTable = {
  ...baking,
  common: withoutProbe,
  rows: `
    program    prCode prPosition tempSel       prTime      preheatStatus +programFamily
    MULTILEVEL 22     23         50..250/5=180 1..600/1=40 on            standard*|multilevel
  `,
};

/** Runs a person's own recipe: `prTime` is that of all its `steps`, the other values are those of the first. */
const ownRecipe: ProgramTable = {
  ...baking,
  rows: `
    program  prCode prPosition tempSel       prTime       preheatStatus tempSelEmployedProbe1 zoneEmployedProbe1 steps +probe +remoteVisible +programFamily
    U_CREATE 102    24         30..300/1=180 1..3000/1=40 off           0..95/1=0             0*|1|3             ?     0*|1   0              recipe*
  `,
};

/**
 * The type allows undefined because an oven may clean in a way that has no table, such as hydro.
 * It then simply gets no cleaning programs.
 */
const byCleaning: Record<string, ProgramTable[] | undefined> = { pyro: [pyrolytic], cata: [catalytic] };

/** An oven that is preheated by the clock tells beside each program whether it needs that. */
const withPreheatNote = (program: CommandDefinition): CommandDefinition => ({
  ...program,
  ancillaryParameters: {
    ...program.ancillaryParameters,
    preheatStatus: readParameter(String(program.parameters?.preheatStatus?.defaultValue ?? 0)),
  },
});

/**
 * The attributes are texts, and any text that isn't empty counts as true here, even '0'. An oven
 * without steam or shelves therefore has to leave the attribute out.
 */
const ovenPrograms: ModelRow['programs'] = ({ cleaningType = '', steam: hasSteam, preheatType, shelves }) => {
  // The added tables follow the order of their positions: cleaning at 18 and 19, steam from 20 to
  // 22, several shelves at 23 and the own recipe at 24. They come after the seventeen rows of the
  // oven table, which state no position. A new program needs a position that no other table of the
  // same oven uses.
  const programs = makePrograms(
    oven,
    ...(byCleaning[cleaningType] ?? []),
    ...(hasSteam ? [steam] : []),
    ...(shelves ? [multilevel] : []),
    ownRecipe,
  );
  // The note is added once all the tables are joined, so steam, multilevel and recipe programs get
  // it too. It copies the default of preheatStatus, or 0 if a program has none.
  return preheatType === 'manual' ? eachProgram(programs, withPreheatNote) : programs;
};

/**
 * The probe target starts at 70 here but at 0 in the programs, where 0 means cooking by time.
 */
const ovenSettings: Notes = {
  onOffStatus: 'on',
  tempSel: '30..300/1=180',
  prTime: '1..600/1=40',
  tempSelEmployedProbe1: '0..95/1=70',
  lightStatus: 'off',
  waterDischargeStatus: 'off',
  delayTime: '0..1440/1=0',
};

/** A microwave with grill and fan. `prTime` in seconds, `powerSel` in watts, `weight` in grams. */
const microwave: ProgramTable = {
  prefix: 'PROGRAMS.MW.',
  common: shown,
  rows: `
    program   powerSel                prTime           tempSel        weight           preheatStatus tempSelEmployedProbe1 +programFamily
    MICROWAVE 90|180|360|600|800*|900 10..5400/10=60   -              -                -             -                     standard*
    GRILL     -                       60..3600/30=600  1|2|3*         -                -             -                     standard*
    COMBI     180|360*|600            60..3600/30=900  -              -                -             -                     standard*
    FAN       -                       60..5400/60=1800 40..230/10=180 -                off           0..90/1=0             standard*
    CRISP     600                     60..1800/30=480  -              -                -             -                     special*
    REHEAT    600|800*                30..900/10=120   -              -                -             -                     special*
    DEFROST   180                     60..3600/30=420  -              100..2000/50=500 -             -                     special*
    POPCORN   900                     150              -              90               -             -                     special*
    POTATOES  800                     60..1800/30=420  -              200..1000/50=400 -             -                     special*
    SOUP      800                     30..900/10=180   -              200..800/50=300  -             -                     special*
    MELT      360                     30..300/10=90    -              -                -             -                     special*
    SOFTEN    180                     20..180/10=40    -              -                -             -                     special*
  `,
};

/**
 * The solo filter works on this joined result, so it goes over the recipes as well as the table.
 * It drops a name only if its last part is exactly GRILL, COMBI, FAN or CRISP: PROGRAMS.MW.FAN
 * goes, PROGRAMS.MW.MICROWAVE stays.
 */
const microwavePrograms = () => makePrograms(microwave, microwaveRecipes);

/** A solo microwave has neither grill nor fan. */
const soloPrograms = () =>
  Object.fromEntries(Object.entries(microwavePrograms()).filter(([name]) => !/\.(GRILL|COMBI|FAN|CRISP)$/.test(name)));

/**
 * The powers and times repeat those of the MICROWAVE row, so change them together.
 */
const microwaveSettings: Notes = {
  powerSel: '90|180|360|600|800*|900',
  prTime: '10..5400/10=60',
  tempSelEmployedProbe1: '0..90/1=0',
  lightStatus: 'off',
};

/**
 * Uses one name as both series and version. The row is spread last, so it could still replace
 * either, and leaving it out adds nothing.
 */
const ofLine = (seriesVersion: string, row?: ModelRow): ModelRow => ({ series: seriesVersion, seriesVersion, ...row });

/** The camera answers under the oven's own address. */
const CAMERA = 'cewMacAddress=$mac';
const ONE_PROBE = 'idAvailableProbe1=7 batteryAvailableProbe1=80 idEmployedProbe1=0';
/**
 * Builds on ONE_PROBE, so the first probe reads the same on ovens with one or two.
 */
const TWO_PROBES = `${ONE_PROBE} idAvailableProbe2=8 batteryAvailableProbe2=35 idEmployedProbe2=0`;
/**
 * A connection status of 1 selects the second entry in PROBE_RULES, a target from 30 to 95 that
 * starts at 70. The oven models use this to show a probe that is ready to be set.
 */
const PLUGGED_IN = 'connectionStatusEmployedProbe1=1 idAvailableProbe1=1 tempEmployedProbe1=21';
/**
 * A status of 0 selects the first entry in PROBE_RULES, which holds the target at 0.
 */
const UNPLUGGED = 'connectionStatusEmployedProbe1=0';
const TANK = 'steamTankStatus=0 descalingStatus=0 residualWaterStatus=0';

const wired = { probe: '1', probeType: 'wired' };
const wireless = { probe: '1', probeType: 'wireless' };
/**
 * The manual preheating makes ovenPrograms add its note to each program, and shelves adds the
 * MULTILEVEL program.
 */
const qem = { ...wired, preheatType: 'manual', jollySlots: '4', shelves: '4' };

/**
 * The rows qem and qemProbe differ, apart from the model name, only in whether the probe is
 * plugged in, so they show the same oven in both states. In brumafell the probe count 2 follows
 * the spread of wireless, which says 1, and goes with the status of two probes. The versionInModel
 * row avoids ofLine on purpose: that would set seriesVersion on the row itself, while here it may
 * appear only among the attributes.
 */
export const ovens = modelsOf(
  'OV',
  {
    brand: 'tresk',
    programs: ovenPrograms,
    attributes: { cleaningType: 'pyro', jollySlots: '0' },
    settings: ovenSettings,
    status: `${READY_FOR_PROGRAM} temp=22 tempSel=0 tempEmployedProbe1=0 tempSelEmployedProbe1=0 zoneEmployedProbe1=0`,
  },
  {
    vision: [
      'TOV 76',
      ofLine(line.VISION, { attributes: { ...wireless, jollySlots: '6' }, status: `${CAMERA} ${ONE_PROBE}` }),
    ],
    qem: ['MOV 70 Q', ofLine(line.QEM, { brand: 'mordan', attributes: qem, status: UNPLUGGED })],
    qemProbe: ['MOV 71 Q', ofLine(line.QEM, { brand: 'mordan', attributes: qem, status: PLUGGED_IN })],
    qemSteam: [
      'MOV 73 Q',
      ofLine(line.QEM, { brand: 'mordan', attributes: { ...qem, steam: '1' }, status: `${UNPLUGGED} ${TANK}` }),
    ],
    dunel: ['POV 65', ofLine(line.DUNEL, { brand: 'pelva', attributes: { cleaningType: 'cata' } })],
    brumafell: [
      'TOV 90 Steam',
      ofLine(line.ZT4_BRUMA_FELL_KNOB, {
        attributes: { ...wireless, probe: '2', steam: '1' },
        status: `${CAMERA} ${TWO_PROBES} ${TANK}`,
      }),
    ],
    brumafellTouch: [
      'TOV 92 Steam',
      ofLine(line.ZT4_BRUMA_FELL_NO_KNOB, { attributes: { ...wireless, steam: '1' }, status: TANK }),
    ],
    zt4: ['TOV 74', ofLine(line.ZT4)],
    zt4Mordan: ['MOV 74', ofLine(line.ZT4, { brand: 'mordan' })],
    zt4Evo: ['POV 75', ofLine(line.ZT4_EVO, { brand: 'pelva' })],
    zt4EvoTresk: ['TOV 75', ofLine(line.ZT4_EVO)],
    zt4EvoMordan: ['MOV 75', ofLine(line.ZT4_EVO, { brand: 'mordan' })],
    nqs: [
      'POV 60',
      ofLine(line.NQS, { brand: 'pelva', attributes: { ...wired, cleaningType: 'hydro' }, status: UNPLUGGED }),
    ],
    nqsEvo: ['POV 62', ofLine(line.NQSEVO, { brand: 'pelva' })],
    fvZero: ['TOV 70 Zero', ofLine(line.FV_ZERO)],
    basic: ['TOV 61', ofLine(line.BASIC)],
    graphic: ['TOV 63', ofLine(line.GRAPHIC)],
    color: ['TOV 66', ofLine(line.COLOR)],
    premium: ['TOV 68', ofLine(line.PREMIUM)],
    /** Only its model tells the version of its line. */
    versionInModel: [
      'MOV 72 Q',
      { brand: 'mordan', series: line.QEM, attributes: { seriesVersion: line.QEM, shelves: '4' } },
    ],
    contentsOnly: ['POV 50', { brand: 'pelva', connectivity: 'none' }],
  },
);

/**
 * Only the combi row reports a probe. The solo row replaces the programs but not the settings, so
 * any change to microwaveSettings applies to it as well.
 */
export const microwaves = modelsOf(
  'MW',
  {
    brand: 'mordan',
    programs: microwavePrograms,
    settings: microwaveSettings,
    status: READY_FOR_PROGRAM,
  },
  {
    combi: ['MMW 34 C', ofLine('combi', { status: ONE_PROBE })],
    solo: ['PMW 20', ofLine('solo', { brand: 'pelva', programs: soloPrograms })],
    contentsOnly: ['PMW 17', { brand: 'pelva', series: 'basic', connectivity: 'none' }],
  },
);

/**
 * The probe is an appliance of its own with nothing to start or set, just a battery level and a
 * temperature.
 */
export const probes = modelsOf('SP', { brand: 'mordan', status: 'batteryLevel=90 temp=21' }, { probe: ['MSP 1'] });
