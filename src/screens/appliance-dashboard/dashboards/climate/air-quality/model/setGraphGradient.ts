import { scales, type AQEnums } from './bands';

/** The gradient is twice as long as its bar. */
const TOP_OF_BAR = 0.5;

/** From one colour to the next, so that a bar ends in that of its own band. */
export const gradientPercentage = (colorCount: number) => TOP_OF_BAR / Math.max(1, colorCount - 1);

/** Fills a bar from below, with the colour of each band that its value has entered. */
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
