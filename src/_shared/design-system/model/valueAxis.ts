import { scaleLinear } from 'd3-scale';

const STEPS = 4;

/** The vertical axis of a chart: its texts from the lowest up, at even distances, and the share of its height that a value takes. */
export function valueAxis(values: readonly number[], customLabels?: readonly string[]) {
  const bounds = [customLabels?.[0], customLabels?.at(-1)].map((label) => Number.parseFloat(label ?? ''));
  const known = values.filter(Number.isFinite);
  // Without anything to show there's still an axis, and nothing on it.
  const highest = Math.max(0, ...known) || (known.some((value) => value < 0) ? 0 : STEPS);
  const [low = 0, high = 0] = bounds.every(Number.isFinite) ? bounds : [Math.min(0, ...known), highest];
  if (low === high) return { labels: customLabels ?? [String(low)], shareOf: () => 0 };

  const scale = scaleLinear([low, high], [0, 1]).clamp(true);
  if (!customLabels) scale.nice(STEPS);
  return { labels: customLabels ?? scale.ticks(STEPS).map(String), shareOf: (value: number) => scale(value) };
}
