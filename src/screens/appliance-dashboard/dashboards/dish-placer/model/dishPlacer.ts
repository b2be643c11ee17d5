import { Brand } from '@/appliances/model/Brand';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { DishPosition } from '@/services/model/records/dishPositions';

/** Category, item and position. */
export const STEP_COUNT = 3;

const category = (name: string) => `DW_CMD&CTRL.DISH_PLACER_CATEGORIES.${name}`;

/** The cloud's names of the categories, which are also text keys. */
export const DishPlacerCategories = {
  COOKING: category('COOKING'),
  COURSE: category('COURSE'),
  DISHES: category('DISHES'),
  GLASSES: category('GLASSES'),
  ACCESSORIES: category('ACCESSORIES'),
  PREPARATION: category('PREPARATION'),
} as const;

export const BasketPositions = {
  UP: 'DW_DISH_PLACER_BASKET_UP',
  DOWN: 'DW_DISH_PLACER_BASKET_DOWN',
  THIRD: 'DW_DISH_PLACER_BASKET_THIRD',
} as const;
export type BasketPosition = (typeof BasketPositions)[keyof typeof BasketPositions];

/** By the cloud's name. */
export const basketNames: { readonly [Position in BasketPosition]: keyof typeof BasketPositions } = {
  DW_DISH_PLACER_BASKET_UP: 'UP',
  DW_DISH_PLACER_BASKET_DOWN: 'DOWN',
  DW_DISH_PLACER_BASKET_THIRD: 'THIRD',
};

export interface Place {
  basket?: BasketPosition;
  /** A URL, or the name of an item that the app has a drawing for. */
  image?: string;
}

/** Finds the basket also in the URL of its picture. Undefined for a position of which nothing can be shown. */
export function placeOf(position: DishPosition): Place | undefined {
  const texts = (typeof position === 'string' ? [position] : Object.values(position)).map(String);
  const basket = Object.values(BasketPositions).find((name) => texts.some((text) => text.includes(name)));
  const image = texts.find((text) => /^(https?:|images\/)/.test(text));
  return basket || image ? { basket, image } : undefined;
}

export const DishPlacerAccessoryImages = {
  MAXI_PLATES: 'Maxi Plates & Tray',
  TOTAL_CARE: 'Total Care',
  POWER_WASH: 'Power Wash',
} as const;

const ownPower = ['POWER_WASH_MORDAN_QUANTELO'];

/** The names of an accessory's pictures. If they depend on the brand, there are none for other brands. */
const accessories = new Map<string, readonly string[] | { readonly [Name in Brand]?: readonly string[] }>([
  [DishPlacerAccessoryImages.MAXI_PLATES, ['MAXI_PLATES', 'MAXI_PLATES_2']],
  [
    DishPlacerAccessoryImages.TOTAL_CARE,
    { [Brand.tresk]: ['TOTAL_CARE_TRESK'], [Brand.mordan]: ['TOTAL_CARE'], [Brand.quantelo]: ['TOTAL_CARE'] },
  ],
  [
    DishPlacerAccessoryImages.POWER_WASH,
    {
      [Brand.tresk]: ['POWER_WASH_TRESK'],
      [Brand.mordan]: ownPower,
      [Brand.quantelo]: ownPower,
      [Brand.pelva]: ['POWER_WASH_PELVA'],
    },
  ],
]);

/** The URLs of these accessories' pictures. Empty if the first name is empty. */
export function accessoryPictures(images: readonly string[] | undefined, brand: Brand, assets: Assets | undefined) {
  if (!images?.[0]) return [];
  return images.flatMap((name) => {
    const named = accessories.get(name) ?? [];
    const pictures = 'length' in named ? named : (named[brand] ?? []);
    return pictures.flatMap((picture) => getAssetByKey(`DW.DISH_PLACER.${picture}`, assets)?.assetPath || []);
  });
}
