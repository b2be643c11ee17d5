const units = [
  ['GLOBAL.UNIT.TEASPOON', 'tsp'],
  ['GLOBAL.UNIT.TABLESPOON', 'tbsp'],
  ['GLOBAL.UNIT.PART', 'pt'],
  ['GLOBAL.UNIT.MILLILITRE', 'ml'],
  ['GLOBAL.UNIT.CENTILITRE', 'cl'],
  ['GLOBAL.UNIT.LITRE', 'l'],
  ['GLOBAL.UNIT.CUP', 'cup'],
  ['GLOBAL.UNIT.FLUID_OUNCE', 'fl. oz.'],
  ['GLOBAL.UNIT.OUNCE', 'oc'],
  ['GLOBAL.UNIT.GRAM', 'g'],
  ['GLOBAL.UNIT.POUND', 'lb'],
  ['GLOBAL.UNIT.PIECE', 'pz'],
  ['GLOBAL.UNIT.HECTOGRAM', 'hg'],
  ['GLOBAL.UNIT.KILOGRAM', 'kg'],
] as const;

/** The symbol is stored in the items, so it must not be changed. */
export const getUnit = () => units.map(([name, symbol], index) => ({ id: index + 1, name, symbol }));
