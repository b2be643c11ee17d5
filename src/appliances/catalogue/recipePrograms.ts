/*
 * Sets out the recipe programs of four kinds of appliance as text tables, one `ProgramTable` per
 * kind. The first line of `rows` names the columns and each further line is one program, while the
 * values in `common` stand beside the table because they don't differ by row. All four tables
 * build on the shared notes above them. In every row `prCode` and `recipeId` are the same number,
 * so a new recipe needs it in both columns.
 */
import type { Notes, ProgramTable } from './programTable';

/** Each cooks the recipe whose number it holds. Only that recipe's page starts it. */
const common: Notes = { onOffStatus: '1', '+remoteVisible': '0', '+programFamily': 'recipe*' };

export const microwaveRecipes: ProgramTable = {
  prefix: 'PROGRAMS.MW.',
  common: { ...common, delayTime: '0' },
  rows: `
    program         prCode recipeId powerSel prTime
    MUG_CAKE        41     41       800      10..900/10=80
    JACKET_POTATOES 42     42       800      10..900/10=600
    PORRIDGE        43     43       600      10..900/10=210
    GINGER_COD      44     44       600      10..900/10=270
    SOFT_APPLES     45     45       800      10..900/10=240
  `,
};

/**
 * Adds `timedBy`, which names the `prTime` column of the rows, so renaming that column means
 * changing both.
 */
export const toasterRecipes: ProgramTable = {
  prefix: 'PROGRAMS.TO.',
  timedBy: 'prTime',
  describedBy: '_DESC',
  common: { ...common, delayTime: '0', freshnessLevel: '1', breadSize: '2' },
  rows: `
    program        prCode recipeId cookingMode shadeLevel prTime
    AVOCADO_TOAST  51     51       5           5          4
    BRUSCHETTA     52     52       5           5          4
    SALMON_BAGEL   53     53       6           4          5
    CHEESE_TOASTIE 54     54       5           6          6
  `,
};

export const kettleRecipes: ProgramTable = {
  prefix: 'PROGRAMS.KT.',
  describedBy: '_DESC',
  common: { ...common, keepWarmTime: '0' },
  rows: `
    program     prCode recipeId tempSel
    GINGER_TEA  61     61       100
    MINT_TEA    62     62       80
    SPICED_CHAI 63     63       95
  `,
};

/**
 * Takes the shared notes unchanged, as no further value is common to its rows.
 */
export const blenderRecipes: ProgramTable = {
  prefix: 'PROGRAMS.BL.',
  describedBy: '_DESC',
  common,
  rows: `
    program        prCode recipeId +jugType speedLevel texture prTime
    BERRY_SMOOTHIE 71     71       3        8          2       60
    CARROT_SOUP    72     72       3        7          3       180
    BASIL_PESTO    73     73       2        7          2       35
  `,
};
