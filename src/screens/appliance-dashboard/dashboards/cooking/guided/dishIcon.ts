/*
 * Finds a food's icon by the part after the last dot, so "A.B.BEEF" gives the same icon as "BEEF".
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import {
  Beef,
  Bread,
  Cake,
  Fish,
  Fruit,
  Lamb,
  Pasta,
  Pizza,
  Pork,
  Poultry,
  Tart,
  Vegetables,
} from '@/generated/icons/guidedFoods';

/**
 * Partial makes a lookup possibly undefined, so unknown foods have to fall back to the
 * placeholder.
 */
const icons: Partial<Record<string, AnyIcon>> = {
  BAKERY: Bread,
  BEEF: Beef,
  BREAD: Bread,
  CAKE: Cake,
  FISH: Fish,
  FRUIT: Fruit,
  LAMB: Lamb,
  MEAT: Beef,
  PASTA: Pasta,
  PIZZA: Pizza,
  PORK: Pork,
  POULTRY: Poultry,
  TART: Tart,
  VEGETABLES: Vegetables,
};

/** Takes an identifier, or a text key that ends in one. */
export const dishIcon = (food = ''): AnyIcon => icons[food.split('.').at(-1) ?? ''] ?? 'icon.cross.placeholder';
