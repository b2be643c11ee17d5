import type { ApplianceType } from '@/appliances/model/ApplianceType';

/** A step without the appliance. */
export const BY_HAND = 'byHand';

/** A step for which the appliance is needed. */
export interface ApplianceStep {
  /** The end of a program's name. A refrigerator has none. */
  mode?: string;
  /** Seconds for microwaves and blenders, otherwise minutes. For a kettle it's the steeping time. */
  time: number;
  temperature?: number;
  /** A hob's level, or a microwave's watts. */
  power?: number;
  /** The core temperature at which the food is done. */
  probe?: number;
  freezer?: number;
  tarNix?: number;
}

export const SEASONS = ['SPRING', 'SUMMER', 'AUTUMN', 'WINTER'] as const;
export const OCCASIONS = [
  'WEEKNIGHT',
  'BRUNCH',
  'SUNDAY_LUNCH',
  'DINNER_FOR_GUESTS',
  'PARTY',
  'PICNIC',
  'EASTER',
  'CHRISTMAS',
] as const;

type Tag = (typeof SEASONS | typeof OCCASIONS)[number] | 'SPORTSMEN' | 'video' | 'multilevel' | 'steam';

/**
 * A recipe of the cookbook. Its texts are in `texts/en.recipes.json`: "RECIPE.2#OV.TITLE" by number and type,
 * "RECIPE.LASAGNE.DESCRIPTION" and "RECIPE.LASAGNE.STEP_1" by its name.
 */
export interface RecipeRow {
  /** Part of the keys of its picture, video and texts. */
  name: string;
  number: string;
  types: readonly ApplianceType[];
  kind: readonly [course: string, mainIngredient: string, country: string];
  tags: readonly Tag[];
  /** Difficulty and cost from 0 to 2, and the minutes of work without the appliance. */
  effort: { difficulty: number; cost: number; minutes: number };
  /** Set for recipes that only work for this number of portions, such as a cake in a tin. */
  portions?: number;
  /** "800 g POTATOES, 1/2 LEMON, SALT": the amounts for the default portions of the appliance type. */
  ingredients: string;
  steps: readonly (typeof BY_HAND | ApplianceStep)[];
}
