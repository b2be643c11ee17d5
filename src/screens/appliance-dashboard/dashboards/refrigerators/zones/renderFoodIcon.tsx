/*
 * Looks up the icon for a food category by its translation key, not by the translated name, so the
 * result doesn't depend on the language.
 */
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import {
  Cheese,
  FoodChicken,
  FoodColdCuts,
  FoodMeat,
  FoodPasta,
  ModeFish,
  ModeFruit,
} from '@/generated/icons/refrigerator';

/**
 * Vegetables and fruit share an icon. A category that is added here is drawn without further
 * changes.
 */
const icons: Readonly<Record<string, AnyIcon | undefined>> = {
  'REF.FOOD_CATEGORY.FISH': ModeFish,
  'REF.FOOD_CATEGORY.MEAT': FoodMeat,
  'REF.FOOD_CATEGORY.POULTRY': FoodChicken,
  'REF.FOOD_CATEGORY.VEGETABLES': ModeFruit,
  'REF.FOOD_CATEGORY.FRUIT': ModeFruit,
  'REF.FOOD_CATEGORY.PASTA': FoodPasta,
  'REF.FOOD_CATEGORY.CHEESES': Cheese,
  'REF.FOOD_CATEGORY.COLD_CUTS': FoodColdCuts,
};

/** The icon of a category that is supported in a TarNix room; an empty element for any other. */
export function renderFoodIcon(categoryName = '') {
  const icon = icons[categoryName];
  // The empty element lets callers place the result without checking it.
  return icon ? <IconMonochrome name={icon} size="md" color={colors.solidBlack} /> : <></>;
}
