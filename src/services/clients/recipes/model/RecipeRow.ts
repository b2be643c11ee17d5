import type { ApplianceType } from '@/appliances/model/ApplianceType';

/** A step without the appliance. */
export const BY_HAND = 'byHand';

/** A step for which the appliance is needed. */
export interface ApplianceStep {
  /** The end of a program's name. A refrigerator has none. */
  mode?: string;
  /** Seconds for microwaves and blenders, else minutes; for a kettle, how long the drink draws. */
  time: number;
  temperature?: number;
  /** A hob's level, or a microwave's watts. */
  power?: number;
  /** The temperature at the core when it's done. */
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
 * A recipe as the book has it. Its words are in `texts/en.recipes.json`: "RECIPE.2#OV.TITLE" by number and type,
 * "RECIPE.LASAGNE.DESCRIPTION" and "RECIPE.LASAGNE.STEP_1" by its name.
 */
export interface RecipeRow {
  /** Names its picture, its film and its texts. */
  name: string;
  number: string;
  types: readonly ApplianceType[];
  kind: readonly [course: string, mainIngredient: string, country: string];
  tags: readonly Tag[];
  /** Difficulty and cost from 0 to 2; the minutes are those without the appliance. */
  effort: { difficulty: number; cost: number; minutes: number };
  /** Where it fills a tin or a mug, or is one joint: its time holds for no other number. */
  portions?: number;
  /** "800 g POTATOES, 1/2 LEMON, SALT": for the portions that its type usually makes. */
  ingredients: string;
  steps: readonly (typeof BY_HAND | ApplianceStep)[];
}
