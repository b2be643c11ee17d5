/*
 * Checks the choice of pictures in two steps: first which picture or animation a scene gets, then
 * which layout a model from the catalogue gets. Both use a small tree of assets whose paths are
 * plain words, so that a result names the place it came from.
 */
import { expect, test } from 'vitest';
import { refrigerators } from '@/appliances/catalogue/families/refrigerators';
import { pictureOf, skeumorphicsDataREF } from './skeumorphicsDataREF';

const at = (assetPath: string) => ({ assetPath });
/**
 * Left incomplete on purpose of the cases: where a picture is missing, the default or undefined
 * must come out.
 */
const assets = {
  DASHBOARD_HEADER: {
    MULTIDOOR_PANTROVO2: { DEFAULT: at('whole'), ERROR: at('fault'), TAR_NIX: at('drawer') },
    REF: {
      VELMORA3D: { ERROR: at('three doors') },
      TRESK2D: { ERROR: at('two doors') },
      TIRROVANE: { UPRIGHT: { FRIDGE: at('upright') } },
    },
  },
  ANIMAT: { REFRIGERATOR: { TIRROVANEUPRIGHT: { TEMPINCREASE: at('warmer') } } },
};
const pantrovo = { seriesVersion: 'multidoorBrik90kivra9' };
const upright = { series: 'tirrovane' };

// The second case has no picture for its zones and gets the default. The offline case shows that
// the animation is dropped even with a direction.
test.each([
  [pantrovo, { state: 'working', zoneKeys: ['vtRoom1', 'tarNix'] }, { picture: 'drawer' }],
  [pantrovo, { state: 'working', zoneKeys: ['vtRoom2', 'switchZone'] }, { picture: 'whole' }],
  [pantrovo, { state: 'faulty', zoneKeys: ['tarNix'] }, { picture: 'fault' }],
  [upright, { state: 'working', zoneKeys: [], direction: 'increasing' }, { picture: 'upright', animation: 'warmer' }],
  [upright, { state: 'offline', zoneKeys: [], direction: 'increasing' }, { picture: 'upright' }],
  [{ series: 'unknown' }, { state: 'working', zoneKeys: ['fridge'] }, {}],
] as const)('%o in %o shows %o', (line, scene, shown) => {
  // toEqual ignores properties that are undefined, so a missing animation needs no mention in the
  // expected object.
  expect(pictureOf(skeumorphicsDataREF(assets, line), scene)).toEqual(shown);
  // Without assets a known series still has a layout, but all its paths are undefined.
  expect(pictureOf(skeumorphicsDataREF(undefined, line), scene)).toEqual({});
});

test.each([
  ['velmora3d', 'fridge freezer vtRoom1 vtRoom2', 'three doors'],
  ['velmoraPro', 'fridge freezer vtRoom1 vtRoom2', 'two doors'],
  ['malvio', 'fridge freezer', undefined],
  ['camera', 'fridge freezer tarNix', 'fault'],
  ['upright', 'fridge', 'upright'],
  ['monodoor', 'fridge freezer', 'upright'],
  ['sd60', 'fridge chiller', 'upright'],
] as const)('the model %s has the layout that lights %s', (name, zones, error) => {
  // The error picture tells layouts with the same zones apart, such as the first two.
  const layout = skeumorphicsDataREF(assets, refrigerators[name].record);
  expect([Object.keys(layout?.zones ?? {}).join(' '), layout?.error]).toEqual([zones, error]);
});
