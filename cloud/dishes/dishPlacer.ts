/*
 * Answers the app's questions about loading a dishwasher from one fixed table: the categories, the
 * pieces of a category, and the place of one piece. The app sends back the keys it was given, and
 * these are matched by building the same key from each name in the table. Nothing is remembered
 * between requests, so they can come in any order. Only the question about a place looks at the
 * person's home, to learn whether the dishwasher has a third basket.
 */
import {
  BasketPositions,
  DishPlacerAccessoryImages,
  DishPlacerCategories,
} from '@/screens/appliance-dashboard/dashboards/dish-placer/model/dishPlacer';
import type { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import type { DishPositions } from '@/services/model/records/dishPositions';
import type { Handlers } from '../api/Handlers';
import type { Cloud } from '../Cloud';
import { Refusal } from '../http/Refusal';

const { UP, DOWN, THIRD } = BasketPositions;
const { MAXI_PLATES, TOTAL_CARE, POWER_WASH } = DishPlacerAccessoryImages;

/**
 * The order of `baskets` reaches the app unchanged, as the order of the positions in the answer.
 */
interface Piece {
  /** The best one first. None for what a dishwasher would spoil. */
  baskets: readonly string[];
  tips: readonly string[];
  accessory?: string;
}

/**
 * The type demands an entry for each category of the enum, so a new category there doesn't compile
 * until it has pieces here.
 */
const pieces: Record<keyof typeof DishPlacerCategories, Record<string, Piece>> = {
  COOKING: {
    SAUCEPAN: { baskets: [DOWN], tips: ['UPSIDE_DOWN', 'SCRAPE'], accessory: POWER_WASH },
    FRYING_PAN: { baskets: [DOWN], tips: ['LEANING', 'HANDLE'], accessory: POWER_WASH },
    OVEN_DISH: { baskets: [DOWN], tips: ['AT_SIDE', 'SCRAPE'], accessory: POWER_WASH },
  },
  COURSE: {
    SOUP_BOWL: { baskets: [UP, DOWN], tips: ['TO_MIDDLE'] },
    SALAD_BOWL: { baskets: [DOWN], tips: ['UPSIDE_DOWN', 'ARMS'] },
  },
  DISHES: {
    DINNER_PLATE: { baskets: [DOWN], tips: ['TO_MIDDLE', 'APART'], accessory: MAXI_PLATES },
    DESSERT_PLATE: { baskets: [DOWN, UP], tips: ['TO_MIDDLE'] },
  },
  GLASSES: {
    WINE_GLASS: { baskets: [UP], tips: ['UPSIDE_DOWN', 'NOT_TOUCHING'], accessory: TOTAL_CARE },
    TUMBLER: { baskets: [UP], tips: ['UPSIDE_DOWN', 'NOT_TOUCHING'] },
    MUG: { baskets: [UP], tips: ['UPSIDE_DOWN', 'LEANING'] },
  },
  ACCESSORIES: {
    CUTLERY: { baskets: [THIRD], tips: ['KNIVES'] },
    LADLE: { baskets: [THIRD], tips: ['HOLLOW_DOWN', 'ARMS'] },
  },
  PREPARATION: {
    MIXING_BOWL: { baskets: [DOWN], tips: ['UPSIDE_DOWN', 'ARMS'] },
    FOOD_BOX: { baskets: [UP], tips: ['AWAY_FROM_HEAT'] },
    WOODEN_BOARD: { baskets: [], tips: ['WOOD'] },
  },
};

const keyOf = (name: string) => `DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.${name}`;
/**
 * Finds the entry, name included, whose name gives `key` after `toKey`. With `keyOf`,
 * "DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.MUG" finds MUG. No match gives undefined, which the callers
 * turn into a 404.
 */
const named = <Value>(values: Record<string, Value>, key: string | undefined, toKey: (name: string) => string) =>
  Object.entries(values).find(([name]) => toKey(name) === key);

function piecesOf(category: string | undefined) {
  const [, found] = named(pieces, category, (name) => DishPlacerCategories[name as keyof typeof pieces]) ?? [];
  if (!found) throw new Refusal(404, { error: 'No such category' });
  return found;
}

/** Finds a place, finds none, or refuses what isn't crockery. */
export const dishPlacerHandlers = ({ homes }: Cloud): Handlers<typeof labelInventoryEndpoints> => ({
  retrieveDishPlacerCategories: () => ({ payload: { categories: Object.values(DishPlacerCategories) } }),
  retrieveDishPlacerTypologies: ({ query }) => ({
    payload: { elements: Object.keys(piecesOf(query.category)).map(keyOf) },
  }),
  retrieveDishPlacerPositions({ query, path, person }): { payload: DishPositions } {
    const [name, piece] = named(piecesOf(query.category), query.element, keyOf) ?? [];
    // A wooden board passes this check: it is a known piece with no baskets, so its answer has no
    // positions but still its tip.
    if (!piece) throw new Refusal(404, { error: 'No such piece' });
    const hasThird = homes.find(path.macAddress, person)?.model.attributes.baskets === '3';
    // Without a third basket its pieces move down: CUTLERY then gets DOWN instead of THIRD. An
    // appliance that isn't found counts as having none.
    const places = piece.baskets.map((basket) => (basket === THIRD && !hasThird ? DOWN : basket));
    return {
      payload: {
        images: [piece.accessory ?? ''],
        positions: places.map((basket) => ({ basket, image: `images/${name}` })),
        tips: piece.tips.map((tip) => `DISH_PLACER.TIP.${tip}`),
      },
    };
  },
});
