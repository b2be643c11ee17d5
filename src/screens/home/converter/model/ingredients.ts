export interface Ingredient {
  key: number;
  /** A text key. */
  name: string;
  /** What a level cup, tablespoon and teaspoon of it weigh: "125 g". Left out where nobody measures it so. */
  cup?: string;
  tbs?: string;
  tsp?: string;
}

const grams: [name: string, cup?: number, tbs?: number, tsp?: number][] = [
  ['FLOUR', 125, 7.8, 2.6],
  ['WHOLEMEAL_FLOUR', 120, 7.5, 2.5],
  ['CORNFLOUR', 128, 8, 2.7],
  ['SUGAR', 200, 12.5, 4.2],
  ['BROWN_SUGAR', 220, 13.8, 4.6],
  ['ICING_SUGAR', 120, 7.5, 2.5],
  ['COCOA', 86, 5.4, 1.8],
  ['BUTTER', 227, 14.2, 4.7],
  ['OLIVE_OIL', 216, 13.5, 4.5],
  ['HONEY', 339, 21.2, 7.1],
  ['WATER', 240, 15, 5],
  ['MILK', 247, 15.4, 5.1],
  ['CREAM', 238, 14.9, 5],
  ['YOGHURT', 245, 15.3, 5.1],
  ['RICE', 185, 11.6],
  ['OATS', 90, 5.6],
  ['GROUND_ALMONDS', 96, 6, 2],
  ['PARMESAN', 90, 5.6, 1.9],
  ['RAISINS', 150, 9.4],
  ['SALT', undefined, 18, 6],
  ['BAKING_POWDER', undefined, 13.8, 4.6],
  ['DRIED_YEAST', undefined, 9.3, 3.1],
];

const weighing = (amount?: number) => (amount === undefined ? undefined : `${amount} g`);

export const ingredientsMock = grams.map(([name, cup, tbs, tsp], index): Ingredient => ({
  key: index + 1,
  name: `HUBS.WIDGET.VIRTUAL_LIBRA_HOME.INGREDIENT.${name}`,
  cup: weighing(cup),
  tbs: weighing(tbs),
  tsp: weighing(tsp),
}));

/** The grams in a measure's text. */
export const amountOf = (measure: string | undefined) => Number(measure?.split(' ')[0]) || undefined;
