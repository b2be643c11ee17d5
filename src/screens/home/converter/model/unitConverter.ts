import { amountOf, type Ingredient } from './ingredients';

/** How many of the row's unit make one of the column's. Grams are those of no ingredient in particular. */
const factors: Record<string, Record<string, number | undefined> | undefined> = {
  g: { cup: 150, '1/2 cup': 75, Tbs: 20, tsp: 7 },
  ml: { cup: 240, '1/2 cup': 120, Tbs: 15, tsp: 5 },
  Tbs: { cup: 16, '1/2 cup': 8 },
  tsp: { cup: 48, '1/2 cup': 24 },
  cup: { '1/2 cup': 0.5 },
};

/** NaN if the table has no factor. */
export function unitConverter(source: string, target: string, value: number): number {
  if (source === target) return value;
  const factor = factors[target]?.[source];
  return factor === undefined ? value / (factors[source]?.[target] ?? Number.NaN) : factor * value;
}

/** What one unit of an ingredient weighs: by its own measure, else by the largest that it has. */
function gramsPer(unit: string, { cup, tbs, tsp }: Ingredient): number {
  if (unit === 'g') return 1;
  const measures = Object.entries({ cup, Tbs: tbs, tsp }).filter(([, text]) => amountOf(text));
  const [measure = unit, text] = measures.find(([abbr]) => abbr === unit) ?? measures[0] ?? [];
  return ((amountOf(text) ?? Number.NaN) * unitConverter(unit, 'ml', 1)) / unitConverter(measure, 'ml', 1);
}

/** NaN between grams and millilitres, unless an ingredient with a known density is given. */
export function convertQuantity(source: string, target: string, value: number, ingredient?: Ingredient): number {
  if (source !== 'g' && target !== 'g') return unitConverter('ml', target, unitConverter(source, 'ml', value));
  if (!ingredient) return unitConverter(source, target, value);
  return (value * gramsPer(source, ingredient)) / gramsPer(target, ingredient);
}
