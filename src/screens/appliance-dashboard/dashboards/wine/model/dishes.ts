/** A dish for which a matching wine can be searched. */
export interface Dish {
  /** The text key of its name. */
  value: string;
  /** The dish's own code, which is used for the survey's wines and for its picture. */
  food: string;
  /** The codes of matching wines. One of them is enough. */
  pairingToWine: readonly string[];
}

const dish = (name: string, food: string, ...alike: readonly string[]): Dish => ({
  value: `WC.FOOD.${name}`,
  food,
  pairingToWine: [food, ...alike],
});

export const dishes: readonly Dish[] = [
  dish('APERITIF', 'APERITIF'),
  dish('APPETIZER', 'APPETIZERS'),
  dish('PASTA', 'PASTA'),
  dish('BEEF', 'BEEF', 'MEAT'),
  dish('PORK', 'PORK', 'MEAT'),
  dish('LAMB', 'LAMB', 'MEAT'),
  dish('CHICKEN', 'POULTRY'),
  dish('GAME', 'GAME'),
  dish('LEAN_FISH', 'LEAN_FISH', 'FISH'),
  dish('SHELLFISH', 'SHELLFISH'),
  dish('SUSHI', 'FISH_RICH'),
  dish('VEGETARIAN', 'VEGETARIAN'),
  dish('MUSHROOMS', 'MUSHROOMS'),
  dish('SPICY', 'SPICY'),
  dish('HARD_CHEESE', 'CHEESE_HARD', 'CHEESE'),
  dish('SOFT_CHEESE', 'CHEESE_SOFT', 'CHEESE'),
  dish('FRUITY_DESSERT', 'FRUITY_DESSERT', 'DESSERTS_SWEET'),
  dish('SWEET_DESSERT', 'SWEET_DESSERT', 'DESSERTS_SWEET'),
];

export const suits = ({ pairingToWine }: Dish, { foods = [] }: { foods?: readonly string[] }): boolean =>
  foods.some((food) => pairingToWine.includes(food));
