/*
 * Chooses a cluster's drawing by the first listed name that the cluster's own name contains;
 * without a match it's the bread, pizza and pasta one.
 */
import {
  BreadPizzaPasta,
  FishDish,
  MeatDish,
  PizzaSlice,
  SavouryPie,
  SweetDessert,
  VegetableDish,
} from '@/generated/icons/dishes';

const drawings = [
  ['SWEET_BAKERY', SweetDessert],
  ['PIZZA_FOCACCIA', PizzaSlice],
  ['VEGETABLES', VegetableDish],
  ['SAVOURY_TARTS_PIES', SavouryPie],
  ['MEAT_POULTRY', MeatDish],
  ['FISH_SEA_FOOD', FishDish],
] as const;

export const getRightIconFoodForCluster = (cluster: string) =>
  drawings.find(([name]) => cluster.includes(name))?.[1] ?? BreadPizzaPasta;
