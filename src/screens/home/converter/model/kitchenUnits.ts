/*
 * Defines the converter's units, their text keys and the lists to choose from. An ingredient can
 * shorten the list of targets but not that of sources.
 */
import { translate } from '@/app/core/translate';
import { amountOf, type Ingredient } from './ingredients';

export interface KitchenUnit {
  abbr: string;
  singular: string;
}

const customUnits = [{ abbr: '1/2 cup', singular: 'Half cup' }];

export const measurementUnitsDefault: readonly KitchenUnit[] = [
  { abbr: 'g', singular: 'Gram' },
  { abbr: 'ml', singular: 'Millilitre' },
  { abbr: 'tsp', singular: 'Teaspoon' },
  { abbr: 'Tbs', singular: 'Tablespoon' },
  { abbr: 'cup', singular: 'Cup' },
  ...customUnits,
];

/**
 * "Half cup" becomes GLOBAL.UNIT.HALF_CUP.
 */
export const unitNameKey = ({ singular }: KitchenUnit) => `GLOBAL.UNIT.${singular.toUpperCase().replaceAll(' ', '_')}`;

export const shortUnit = (unit: KitchenUnit) => translate(`${unitNameKey(unit)}_SHORT`, { defaultValue: unit.abbr });

/** Only the first measure that is missing for an ingredient is considered. */
const withheld = [
  { measure: 'cup', units: ['cup'] },
  { measure: 'tbs', units: ['Tbs'] },
  { measure: 'tsp', units: ['tsp', ...customUnits.map(({ abbr }) => abbr)] },
] as const;

/** The units to convert from, and those to convert to. */
export function getListUnits(ingredient?: Ingredient): [readonly KitchenUnit[], readonly KitchenUnit[]] {
  // The order of withheld decides. SALT has no cup weight, so only "cup" goes; RICE has cup and
  // tablespoon but no teaspoon, so "tsp" and "1/2 cup" go. Without an ingredient nothing is
  // withheld.
  const lacking = ingredient && withheld.find(({ measure }) => !amountOf(ingredient[measure]));
  const left = measurementUnitsDefault.filter(({ abbr }) => !lacking?.units.some((unit) => unit === abbr));
  return [measurementUnitsDefault, left];
}
