import { scales, type AQEnums } from './bands';

/** The gradient is twice as long as the bar, so the bar ends at half of it. */
const TOP_OF_BAR = 0.5;

/** The gradient's distance between two colours, so that a bar ends in the colour of its band. */
export const gradientPercentage = (colorCount: number) => TOP_OF_BAR / Math.max(1, colorCount - 1);

/** The gradient of a bar, from the bottom up: the colours of all bands up to that of its value. */
export function setGraphGradient(value: number, key: string, kind: AQEnums) {
  const { thresholds, bands } = scales[kind];
  const entered = bands.slice(0, thresholds.filter((threshold) => value > threshold).length);
  const step = gradientPercentage(entered.length);
  return {
    id: `gradient-${key}`,
    gradientTransform: 'rotate(0)',
    y1: 1,
    y2: -1,
    stops: entered.map(({ color }, place) => ({ offset: step * place, stopColor: color })),
  };
}
