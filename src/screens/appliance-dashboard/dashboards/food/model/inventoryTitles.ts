import type { Brand } from '@/appliances/model/Brand';

const titles: Partial<Record<Brand, string>> = {
  mordan: 'REF.INVENTORY.TITLE_MORDAN',
  quantelo: 'REF.INVENTORY.TITLE_MORDAN',
  pelva: 'REF.INVENTORY.TITLE_PELVA',
  tresk: 'REF.INVENTORY.TITLE',
};

/** The text key of the inventory's title, which depends on the brand. */
export const getInventoryTitle = (brand?: Brand) => (brand && titles[brand]) ?? 'REF.INVENTORY.FRIDGE';

type Degrees = number | string | undefined;

/** The type of food list that a convertible upright has at this temperature. */
export function getUprightCurrentZone(temperature: Degrees) {
  const degrees = Number.parseFloat(String(temperature));
  if (Number.isNaN(degrees)) return undefined;
  return degrees >= 0 ? 'REF.FOOD_LIST.FRIDGE' : 'REF.FOOD_LIST.FREEZER';
}

export const getTitleUprightCurrentZone = (temperature: Degrees, brand?: Brand) =>
  getUprightCurrentZone(temperature) === 'REF.FOOD_LIST.FRIDGE' ? getInventoryTitle(brand) : 'REF.INVENTORY.FREEZER';
