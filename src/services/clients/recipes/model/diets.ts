const MEAT_AND_FISH = /CHICKEN|BEEF|PORK|LAMB|BACON|^HAM$|SALMON|COD_|SEA_BREAM|PRAWNS|GELATINE/;

/** The ingredients that have to be avoided with each intolerance. */
const allergens = {
  GLUTEN: /FLOUR|BREAD|BAGELS|PASTRY|LASAGNE|MACARONI|SPAGHETTI|OATS|SPONGE|SOY_SAUCE|STOCK/,
  LACTOSE: /^MILK|BUTTER|CREAM|CHEESE|CHEDDAR|MOZZARELLA|FETA|YOGHURT|MASCARPONE|PASTRY/,
  EGGS: /^EGG|SPONGE|LASAGNE|PASTRY/,
  NUTS: /WALNUTS|ALMONDS|PINE_NUTS|DARK_CHOCOLATE/,
};

export const INTOLERANCES = Object.keys(allergens);

const hasAny = (ingredients: readonly string[], ...kinds: RegExp[]) =>
  ingredients.some((name) => kinds.some((kind) => kind.test(name)));

/** The intolerances for which a dish with these ingredients is suitable. */
export const toleratedWith = (ingredients: readonly string[]) =>
  Object.entries(allergens).flatMap(([intolerance, kind]) => (hasAny(ingredients, kind) ? [] : intolerance));

export function dietsOf(ingredients: readonly string[]) {
  if (hasAny(ingredients, MEAT_AND_FISH)) return [];
  return hasAny(ingredients, allergens.LACTOSE, allergens.EGGS, /HONEY/) ? ['VEGETARIAN'] : ['VEGETARIAN', 'VEGAN'];
}
