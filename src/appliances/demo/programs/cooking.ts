/*
 * Holds the demo's cooking appliances as tables: what each program sets, and for some appliances
 * what can be set without a program. `common` gives the values that a table's programs share, and
 * a column of the same name states them program by program, as `prTime` does for the oven. A range
 * such as `50..280/5=180` gives the lowest and highest value, the step and the starting value. A
 * star marks the starting choice in a list, and a dash a parameter that the program doesn't have.
 * `commandTables` turns the tables into commands.
 */
import type { Notes, ProgramTable } from './programTable';

/**
 * Part of the oven, the microwave, the toaster oven and the air fryer, so a change here reaches
 * all four. The oven and the microwave state the family again in each row, while the other two
 * rely on the one given here. The hob doesn't use these values: it has no delay and writes its
 * family in another form.
 */
const shown = { '+remoteVisible': '1', '+programFamily': 'standard*', delayTime: '0..1440/1=0', onOffStatus: '1' };

/** An oven with steam and a core probe. `prTime` in minutes; a probe target of 0 cooks by time. */
export const oven: ProgramTable = {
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

/** A microwave with grill and fan. `prTime` in seconds, `powerSel` in watts, `weight` in grams. */
export const microwave: ProgramTable = {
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

/** A toaster oven. The manual program comes first: its code 1 marks a plain cooking mode. */
export const toasterOven: ProgramTable = {
  prefix: 'PROGRAMS.TO.',
  timedBy: 'prTime',
  describedBy: '_DESC',
  common: { ...shown, recipeId: '0', freshnessLevel: '1*|2' },
  rows: `
    program      cookingMode shadeLevel tempSel        prTime      breadSize
    MANUAL       1*|2|3|4    4          60..230/10=180 1..120/1=15 2
    TOAST        5           1..7/1=4   -              4           1|2*
    BAGEL        6           1..7/1=4   -              5           1|2*
    FROZEN_BREAD 7           1..7/1=4   -              6           1|2*
    CROISSANTS   2           4          170            8           2
    PIZZA        2           4          220            10..20/1=12 2
    COOKIES      2           4          160            8..25/1=14  2
    REHEAT       1           4          150            5..30/1=10  2
  `,
};

/**
 * MANUAL doesn't mark the limits of the appliance: it runs from 80 to 200 degrees and up to 60 on
 * the clock, while DEHYDRATE lies outside both with 60 to 80 degrees and 120 to 480. A check of
 * values against this table has to use the row of the chosen program. A single number, such as the
 * 200 of FRIES, leaves nothing to choose.
 */
export const airFryer: ProgramTable = {
  prefix: 'PROGRAMS.AF.',
  timedBy: 'prTime',
  common: shown,
  rows: `
    program    tempSel        prTime
    MANUAL     80..200/5=180  1..60/1=15
    FRIES      200            15..30/1=22
    CHICKEN    180..200/5=190 15..45/1=25
    STEAK      200            6..20/1=12
    FISH       170..190/5=180 8..20/1=14
    VEGETABLES 160..190/5=180 8..25/1=15
    CAKE       150..170/5=160 20..50/1=30
    REHEAT     150            3..15/1=6
    DEHYDRATE  60..80/5=70    120..480/30=240
  `,
};

/**
 * Makes twelve entries, from `prPhase2_Power` to `prPhase5_Temp`, each "0": four phases with three
 * values. The hob's programs use one phase but still carry all five, so the later ones are filled
 * with zeros. Phase 1 is left out because the rows of the hob's table give its three values.
 */
const idlePhases: Notes = Object.fromEntries(
  [2, 3, 4, 5].flatMap((phase) => ['Power', 'Time', 'Temp'].map((value) => [`prPhase${phase}_${value}`, '0'])),
);

/** An induction hob with four zones. One phase a program: its power level, minutes and temperature. */
export const inductionHob: ProgramTable = {
  prefix: 'PROGRAMS.IH.',
  common: {
    ...idlePhases,
    zone: '1*|2|3|4',
    probe: '0',
    '+remoteVisible': '1',
    '+remoteActionable': '1',
    '+programFamily': '[standard]',
  },
  rows: `
    program                  prPhase1_Power prPhase1_Time prPhase1_Temp
    IOT_STANDARD_MANUAL      1..9/1=6       0..180/1=15   0
    IOT_STANDARD_BOILING     9              0..120/1=20   100
    IOT_STANDARD_SIMMERING   4              0..180/1=40   90
    IOT_STANDARD_PAN_FRYING  7              0..60/1=12    180
    IOT_STANDARD_GRILLING    8              0..60/1=10    220
    IOT_STANDARD_DEEP_FRYING 8              0..60/1=15    175
    IOT_STANDARD_MELTING     1              0..60/1=10    45
    IOT_STANDARD_KEEP_WARM   2              0..180/1=60   70
  `,
};

/**
 * The probe starts at 30 here and not at 0 as in the programs: there 0 means cooking by time,
 * whereas a target that is set by itself has to be a temperature. The oven's range is that of
 * CONVENTIONAL. Some programs go beyond it, such as PIZZA with up to 300 and PROVING with 30 to
 * 45.
 */
export const ovenSettings: Notes = {
  tempSel: '50..280/5=180',
  prTime: '1..600/1=40',
  tempSelEmployedProbe1: '30..95/1=70',
  lightStatus: 'off',
  delayTime: '0..1440/1=0',
};

/**
 * Power and time repeat the MICROWAVE program, in watts and seconds: 800 watts for 60 seconds to
 * begin with. The two places are separate texts, so a new power level has to be added to both.
 */
export const microwaveSettings: Notes = {
  powerSel: '90|180|360|600|800*|900',
  prTime: '10..5400/10=60',
  lightStatus: 'off',
};

/**
 * The hood has no programs, so this is all that it can be told. Its fan can be set to 0, but
 * `delayTime` can't: it begins at 5, and whether there is a delay at all is told by
 * `delayTimeStatus`.
 */
export const hoodSettings: Notes = {
  onOffStatus: 'on',
  windSpeed: '0*|1|2|3|4',
  lightStatus: 'off',
  whiteLightTemp: '0*|3000|4000|6500',
  rgbLightStatus: 'off',
  rgbLightColors: '1*|2|3|4|5|6',
  delayTimeStatus: 'off',
  delayTime: '5..60/5=15',
};
