/*
 * Checks how the dish placer reads the service's answers and how its slice and epics behave
 * against a test cloud. The first two tables call pure functions. The later tests dispatch actions
 * to the store and wait for the loader, after beforeAll has made a dishwasher the active
 * appliance.
 */
import type { Action } from '@reduxjs/toolkit';
import { beforeAll, expect, test, vi } from 'vitest';
import { endFaults } from '../../../../../cloud/test/controlOf';
import { onceIn, withCloud } from '../../../../../cloud/test/withCloud';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { accessoryPictures, BasketPositions, DishPlacerCategories, placeOf } from './model/dishPlacer';
import { dishPlacerSlice } from './state/dishPlacerSlice';

const asset = (assetPath: string) => ({ assetPath });
const assets = {
  DW: {
    DISH_PLACER: {
      MAXI_PLATES_2: asset('tray'),
      TOTAL_CARE: asset('care'),
      POWER_WASH_PELVA: asset('power of pelva'),
      POWER_WASH_TRESK: asset(''),
    },
  },
};

// Each row has the names in the response, the brand and the expected paths. Order and repetition
// are kept, so Power Wash twice gives two pictures, while an unknown name such as 'Something new'
// is dropped. The same name can depend on the brand: Total Care gives a picture for mordan but not
// for pelva.
test.each([
  [undefined, 'pelva', []],
  [[], 'pelva', []],
  [['', 'Power Wash'], 'pelva', []],
  [['Total Care', 'Power Wash', 'Power Wash'], 'pelva', ['power of pelva', 'power of pelva']],
  [['Maxi Plates & Tray', 'Something new', 'Total Care'], 'mordan', ['tray', 'care']],
  [['Power Wash'], 'tresk', []],
  [['Power Wash'], 'korbe', []],
] as const)('the accessories %j of %s show %j', (images, brand, pictures) => {
  expect(accessoryPictures(images, brand, assets)).toEqual(pictures);
});

// A position may be an object or a plain address. In an address the basket is recognised by its
// name within the text; without one the image is kept and the basket is undefined.
test.each([
  [
    { basket: 'DW_DISH_PLACER_BASKET_UP', image: 'images/MUG' },
    { basket: BasketPositions.UP, image: 'images/MUG' },
  ],
  [
    'https://a.b/DW_DISH_PLACER_BASKET_DOWN.png',
    { basket: BasketPositions.DOWN, image: 'https://a.b/DW_DISH_PLACER_BASKET_DOWN.png' },
  ],
  ['https://a.b/mug.png', { basket: undefined, image: 'https://a.b/mug.png' }],
  [{ level: 2 }, undefined],
])('the position %j is read as %j', (position, found) => {
  expect(placeOf(position)).toEqual(found);
});

const world = withCloud();
const { actions, selectors } = dishPlacerSlice;
const state = () => world.store.getState();
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
const { control } = world;
const until = vi.waitFor;
const isIdle = () => expect(selectors.dishPlacerLoading(state())).toBe(false);

let macAddress = '';
// The epics ignore a response for an appliance that isn't the active one, so without this step
// nothing would be stored.
beforeAll(async () => {
  macAddress = world.applianceOf('DW').macAddress;
  send(appliancesSlice.actions.setActiveApplianceId(macAddress));
});

const piece = (name: string) => `DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.${name}`;

async function place(category: string, element: string) {
  // Both choices have to be in the slice before the request, as the response is compared with
  // them.
  send(actions.setDishPlacerCategoryChoice(category), actions.setDishPlacerTypologyChoice(element));
  // Begins to watch before the request is sent. The loader is false beforehand as well, so waiting
  // for isIdle alone could succeed before anything has happened.
  const begun = onceIn(world.store, selectors.dishPlacerLoading);
  send(actions.retrieveDishPlacerPositions({ macAddress, category, element }));
  await begun;
  await until(isIdle);
  return selectors.getDishPlacerPositions(state());
}

test('a piece has positions, has none, or its request fails', async () => {
  const { GLASSES, PREPARATION } = DishPlacerCategories;
  expect(await place(GLASSES, piece('MUG'))).toMatchObject({ positions: [{ basket: 'DW_DISH_PLACER_BASKET_UP' }] });
  expect(await place(PREPARATION, piece('WOODEN_BOARD'))).toMatchObject({ positions: [] });
  expect(await place(GLASSES, piece('CANDLE'))).toBeUndefined();
});

test('the options of one type are never offered for another', async () => {
  const { GLASSES, COOKING } = DishPlacerCategories;
  send(actions.setDishPlacerCategoryChoice(GLASSES));
  send(actions.retrieveDishPlacerTypologies({ macAddress, category: GLASSES }));
  await until(() => expect(selectors.getDishPlacerTypologies(state())).toContain(piece('MUG')));

  // The request for the next type fails.
  await control('faults', { times: 9, status: 500, path: 'dishplacer' });
  send(actions.setDishPlacerCategoryChoice(COOKING));
  send(actions.retrieveDishPlacerTypologies({ macAddress, category: COOKING }));
  // Checked without waiting: choosing COOKING has already removed the items of GLASSES, before any
  // response.
  expect(selectors.getDishPlacerTypologies(state())).toBeUndefined();
  await until(isIdle);
  expect(selectors.getDishPlacerTypologies(state())).toBeUndefined();
  // Faults may be left over from the nine. They would make the next request fail, and the check of
  // the late response would then prove nothing.
  await endFaults(world.cloud.url);

  // A response that arrives after the next choice is ignored.
  send(actions.retrieveDishPlacerTypologies({ macAddress, category: COOKING }));
  // Now the request is for COOKING but the slice says GLASSES, so the response isn't stored.
  send(actions.setDishPlacerCategoryChoice(GLASSES));
  await until(isIdle);
  expect(selectors.getDishPlacerTypologies(state())).toBeUndefined();
});
