/*
 * Renders the phone's component with a stubbed SVG library, takes the colour matrix it passes on,
 * and checks that the result on greys stays close to the line used for browsers.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';
import { lineOf } from './tone';
import { TonedPicture } from './TonedPicture.tsx';

const { FeColorMatrix } = vi.hoisted(() => ({
  FeColorMatrix: vi.fn<(props: { values: number[] }) => null>(() => null),
}));
vi.mock('../platformFlags', () => ({ IS_IOS: true }));
vi.mock('react-native-svg', () => {
  const Group = ({ children }: { children?: unknown }) => children;
  return { Svg: Group, Defs: Group, Filter: Group, Image: () => null, FeColorMatrix };
});

const within = (value: number) => Math.min(Math.max(value, 0), 1);
/** The greys of a receipt, from faded print to paper. */
const greys = [0.4, 0.5, 0.6, 0.7, 0.8];

test.each([
  { brightness: 1, contrast: 1.5 },
  { brightness: 1, contrast: 0.5 },
  { brightness: 1.5, contrast: 1 },
])('an iPhone, which filters in linear light, shows $brightness, $contrast as a browser does', (tone) => {
  const size = { width: 300, height: 400 };
  renderToStaticMarkup(createElement(TonedPicture, { uri: 'file:///receipt.jpg', tone, shown: size }));
  // The first row of the matrix holds the slope at index 0 and the shift at index 4.
  const [red = 0, , , , bias = 0] = FeColorMatrix.mock.lastCall![0].values;
  const { slope, shift } = lineOf(tone);
  for (const grey of greys) {
    // Into linear light, through the matrix and back. Grey 0.5 at contrast 1.5 gives 0.218 * 1.5 -
    // 0.107 = 0.22, so about 0.50, as in a browser. Clamping comes first, as the root of a
    // negative number is NaN.
    const onPhone = within(grey ** 2.2 * red + bias) ** (1 / 2.2);
    expect(Math.abs(onPhone - within(grey * slope + shift))).toBeLessThan(0.06);
  }
});
