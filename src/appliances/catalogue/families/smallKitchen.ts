/*
 * Describes small kitchen appliances: kettles, blenders, toaster ovens and air fryers with
 * programs, and further families that have only a name, brand and series. The programs are text
 * tables, which `makePrograms` turns into command definitions when a model's `programs` function
 * is called. `connected` and `contentsOnly` are the two base rows that the families build on,
 * either as the shared row or as that of a single model.
 */
import { AFSeriesVersion, kSDAModels, kSDASeries } from '../../model/series';
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type ProgramTable } from '../programTable';
import { blenderRecipes, kettleRecipes, toasterRecipes } from '../recipePrograms';
import { READY_FOR_PROGRAM } from '../restingStatuses';

/**
 * A plus sign sends a parameter to the ancillary ones, under its name without the plus. The star
 * makes `standard*` a choice of one value with a default; without it, the text would be read as a
 * fixed value.
 */
const common = { onOffStatus: '1', '+remoteVisible': '1', '+programFamily': 'standard*' };

const shown = { ...common, delayTime: '0..1440/1=0' };

/**
 * The order of the lines matters, since it gives the codes: `MANUAL` gets `prCode` 1 and
 * `BABY_BOTTLE` 7. The dash leaves `keepWarmTime` out of that last program altogether. A new line
 * belongs at the end, or the codes after it shift.
 */
const kettle: ProgramTable = {
  prefix: 'PROGRAMS.KT.',
  describedBy: '_DESC',
  common,
  rows: `
    program     tempSel       keepWarmTime
    MANUAL      40..100/5=100 0..60/5=0
    BLACK_TEA   95            0..60/5=0
    GREEN_TEA   80            0..60/5=0
    WHITE_TEA   75            0..60/5=0
    HERBAL_TEA  100           0..60/5=0
    COFFEE      92            0..60/5=0
    BABY_BOTTLE 45            -
  `,
};

/** Each program belongs to a jug: 1 personal, 2 chopper, 3 multiserve. */
const blender: ProgramTable = {
  prefix: 'PROGRAMS.BL.',
  describedBy: '_DESC',
  common,
  rows: `
    program      +jugType speedLevel texture prTime
    MANUAL       1|2|3*   1..9/1=5   0       5..180/5=60
    SMOOTHIE     3        8          1*|2|3  60
    SOUP         3        7          1*|2|3  180
    MILKSHAKE    3        5          1*|2|3  40
    CRUSHED_ICE  3        9          1*|2|3  30
    SPORT_DRINK  1        8          1*|2|3  45
    BABY_FOOD    1        6          1*|2|3  50
    ONIONS_HERBS 2        4          1*|2|3  15
    NUTS         2        6          1*|2|3  20
    PESTO        2        7          1*|2|3  35
  `,
};

/** A toaster oven. The manual program comes first: its code 1 marks a plain cooking mode. */
const toasterOven: ProgramTable = {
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
 * `timedBy` makes the default of `prTime` the running time as well: `FRIES` with `15..30/1=22`
 * gets a fixed `remainingTime` of 22, while `prTime` itself remains a range to choose from.
 * Without `describedBy` the description keys end in `_DESCRIPTION`.
 */
const airFryer: ProgramTable = {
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

const connected: ModelRow = { brand: 'mordan', series: kSDASeries.KIVRA_7, status: READY_FOR_PROGRAM };
/**
 * Has neither programs nor a status, so it can also serve as the shared row of a whole family.
 */
const contentsOnly: ModelRow = { brand: 'pelva', series: kSDASeries.KIVRA_5, connectivity: 'none' };

/**
 * Later tables win where two contain the same program name. Positions are counted anew in each
 * table, so a recipe's `prCode` starts at 1 again unless its table sets one.
 */
export const kettles = modelsOf(
  'KT',
  { ...connected, programs: () => makePrograms(kettle, kettleRecipes) },
  { kivra7: ['PKT 17', { brand: 'pelva', status: 'temp=20 tempSel=100' }], kivra5: ['PKT 15', contentsOnly] },
);

/**
 * The status reports jug 3, the same as the default in `1|2|3*` of the manual program.
 */
export const blenders = modelsOf(
  'BL',
  { ...connected, programs: () => makePrograms(blender, blenderRecipes) },
  { kivra7: ['MBL 1200', { status: 'jugType=3' }], kivra5: ['PBL 800', contentsOnly] },
);

export const toasterOvens = modelsOf(
  'TO',
  { ...connected, programs: () => makePrograms(toasterOven, toasterRecipes) },
  { kivra7: ['MTO 23'], kivra5: ['PTO 2', contentsOnly] },
);

/**
 * Being without a connection is the rule here, and `connected` sets its own `connectivity`. There
 * are no recipes, so `makePrograms` gets a single table.
 */
export const airFryers = modelsOf(
  'AF',
  { brand: 'pelva', connectivity: 'none', programs: () => makePrograms(airFryer), status: READY_FOR_PROGRAM },
  {
    contentsOnly: ['PAF 6'],
    connected: ['PAF 5', { seriesVersion: AFSeriesVersion.PELVA, connectivity: 'wifible' }],
    twoDrawers: [kSDAModels.KUT7ME_204, { brand: 'tresk', seriesVersion: AFSeriesVersion.DOBRENDRAWER }],
    oneDrawer: [kSDAModels.KUT7ME_203, { brand: 'tresk', seriesVersion: AFSeriesVersion.SKELVDRAWER }],
    window: ['TAF 7 View', { brand: 'tresk', seriesVersion: AFSeriesVersion.MORVAVIEW }],
  },
);

/**
 * In this family and the four after it `contentsOnly` is the shared row, so a model adds no more
 * than its name.
 */
export const choppers = modelsOf('CH', contentsOnly, { kivra5: ['PCH 500'] });
export const handBlenders = modelsOf('HB', contentsOnly, { kivra5: ['PHB 1000'] });
export const multiBlenders = modelsOf('MB', contentsOnly, { kivra5: ['PMB 12'] });
export const multiAirFryers = modelsOf('MAF', contentsOnly, { kivra5: ['PMF 11'] });
export const coffeeMakers = modelsOf('CM', contentsOnly, { kivra5: ['PCM 15'] });
