import { scaleLinear } from 'd3-scale';
import { numberText } from '@/app/core/units';

const STEPS = 4;

/**
 * The vertical axis of a chart: evenly spaced labels from the lowest up, and a function for the relative height of a
 * value.
 */
export function valueAxis(values: readonly number[], customLabels?: readonly string[]) {
  const bounds = [customLabels?.[0], customLabels?.at(-1)].map((label) => Number.parseFloat(label ?? ''));
  const known = values.filter(Number.isFinite);
  // Without data an empty axis is still shown.
  const highest = Math.max(0, ...known) || (known.some((value) => value < 0) ? 0 : STEPS);
  const [low = 0, high = 0] = bounds.every(Number.isFinite) ? bounds : [Math.min(0, ...known), highest];
  if (low === high) return { labels: customLabels ?? [String(low)], shareOf: () => 0 };

  const scale = scaleLinear([low, high], [0, 1]).clamp(true);
  if (!customLabels) scale.nice(STEPS);
  // Among counts there are no halves.
  const ticks = known.every(Number.isInteger) ? scale.ticks(STEPS).filter(Number.isInteger) : scale.ticks(STEPS);
  return {
    labels: customLabels ?? ticks.map((tick) => numberText(tick, 3)),
    shareOf: (value: number) => scale(value),
  };
}
