/** A food for which a stand-alone probe can be used. */
export interface ProbeDish {
  /** The key of its text. */
  category: string;
  food: string;
  modes: readonly string[];
  /** The core temperature at which it's done, or one for each level of doneness. */
  core: number | Readonly<Record<string, number | undefined>>;
}

const steak = { RARE: 50, MEDIUM_RARE: 55, MEDIUM: 60, WELL_DONE: 70 };

/** Modes with heat from below, where the food has to be turned once. */
export const TURNING_MODES: readonly string[] = ['PAN_FRYING', 'GRILLING'];
const anyHeat = [...TURNING_MODES, 'ROASTING'];

const byCategory: Record<string, [food: string, modes: string[], core: ProbeDish['core']][]> = {
  MEAT: [
    ['BEEF_FILLET', anyHeat, steak],
    ['ENTRECOTE', anyHeat, steak],
    ['LAMB_CUTLET', anyHeat, { MEDIUM_RARE: 57, MEDIUM: 62, WELL_DONE: 70 }],
    ['PORK_FILLET', anyHeat, { MEDIUM: 63, WELL_DONE: 71 }],
    ['PORK_RIBS', ['GRILLING', 'ROASTING'], { TENDER: 85, OFF_THE_BONE: 92 }],
    ['BURGER', [...TURNING_MODES], 71],
    ['MEATLOAF', ['ROASTING'], 71],
  ],
  POULTRY: [
    ['CHICKEN_BREAST', [...anyHeat, 'POACHING'], 74],
    ['CHICKEN', ['ROASTING'], 78],
    ['TURKEY', ['ROASTING'], 75],
  ],
  FISH: [
    ['SALMON', [...anyHeat, 'POACHING'], 60],
    ['COD', ['PAN_FRYING', 'ROASTING', 'POACHING'], 63],
  ],
  BAKERY: [
    ['BREAD', ['BAKING'], 94],
    ['BRIOCHE', ['BAKING'], 88],
    ['CHEESECAKE', ['BAKING'], 66],
  ],
};

export const probeDishes: readonly ProbeDish[] = Object.entries(byCategory).flatMap(([category, rows]) =>
  rows.map(([food, modes, core]) => ({ category: `SP.FOOD_CATEGORY.${category}`, food, modes, core })),
);

export const findProbeDish = (food?: string) => probeDishes.find((dish) => dish.food === food);
