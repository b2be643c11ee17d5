/*
 * Builds the constant theme of the older components, which look up colours by name and measures by
 * strings such as "12px". The measures come from lists of numbers that `pixels` turns into tables,
 * while the compiler derives the allowed strings from the same lists. Everything is computed once
 * when the module loads, including the addresses from `rootConfig`, so later changes to the
 * configuration have no effect here.
 */
import { rootConfig } from '@/app/core/rootConfig';
import { families } from './families';

// Tables for the older box, text, icon and badge components, which take sizes as strings ("12px") and named colours.
const colors = {
  'white-100': '#FFFFFF',
  'white-200': '#F4F3EF',
  'white-300': '#FAFAFA',
  'white-400': '#EDECE8',
  'black-100': '#313131',
  'grey-100': '#6E6E6E',
  'grey-300': '#DADADA',
  'grey-400': '#B0B0B0',
  'grey-500': '#E5E5E5',
  'grey-600': '#EDEDED',
  'blue-10': '#F3F8FA',
  'blue-50': '#E6F1F5',
  'blue-100': '#0A648B',
  'blue-200': '#CFE4EE',
  'blue-400': '#258BB7',
  'blue-500': '#1B76A5',
  'blue-600': '#28ABE3',
  'blue-700': '#0A4A68',
  'blue-800': '#083750',
  'aqua-100': '#69C3E8',
  'green-100': '#53B457',
  'green-900': '#35793B',
  'yellow-100': '#FFD52C',
  'yellow-200': '#FFB000',
  'orange-200': '#FAD7B0',
  'orange-300': '#F77A2E',
  'orange-500': '#D9601A',
  'pink-200': '#F4C4BB',
  'pink-300': '#CD2A64',
  'red-100': '#F9645E',
  'red-200': '#C62828',
  'red-600': '#B3261E',
  transparent: 'transparent',
} as const;

/**
 * Maps each number of the list to its own key, so '12px' has the type 12 and a size that isn't
 * listed is a type error.
 */
type Pixels<Numbers extends readonly number[]> = { readonly [N in Numbers[number] as `${N}px`]: N };

/**
 * `pixels(8, 10)` returns { '8px': 8, '10px': 10 }. The `const` parameter keeps the numbers as
 * literal types, and the cast is needed because `Object.fromEntries` forgets the keys. A negative
 * number works too: -16 becomes '-16px'.
 */
const pixels = <const Numbers extends readonly number[]>(...numbers: Numbers) =>
  Object.fromEntries(numbers.map((n) => [`${n}px`, n])) as Pixels<Numbers>;

/** The base URL of the app's downloadable animations. */
export const CLOUDFRONT_ANIMATION_URL = `${rootConfig.CLOUDFRONT}animations/`;

/**
 * A measure has to be in its list before a component can use it. `circle` is the one radius
 * without a "px" key.
 */
export const theme = {
  colors,
  zIndex: { zero: 0, xs: 100, sm: 200, md: 300, lg: 400, xl: 500 },
  fonts: {
    weights: { normal: '400', bold: '700', extraBold: '900' },
    sizes: pixels(8, 10, 12, 14, 16, 20, 24, 28),
    lineHeight: pixels(12, 14, 16, 20, 24, 28, 32, 36),
    families: { icon: families.icon, regular: families.regular, bold: families.bold, bolder: families.bolder },
  },
  borderRadius: { ...pixels(0, 4, 8, 10, 12, 26), circle: 50 },
  lottieAssets: { folder: rootConfig.lottieAssetsFolder, baseUri: CLOUDFRONT_ANIMATION_URL },
  spaces: pixels(-16, -4, 0, 2, 3, 4, 5, 7, 8, 10, 12, 14, 16, 18, 20, 22, 24, 28, 30, 32, 40, 42, 64, 80, 100),
} as const;

/**
 * Includes 'transparent', so a component needs no special case for it.
 */
export type KitColor = keyof typeof colors;
