/*
 * Turns the data into points that fit the size `Plot` hands over, and draws a line through them.
 * The line and the touch overlay both get their points from `pointsOn`, so marks and tooltip sit
 * on the curve.
 */
import { curveMonotoneX, line } from 'd3-shape';
import { Plot } from '@/_shared/design-system/components/charts/Plot';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { valueAxis } from '@/_shared/design-system/model/valueAxis';
import { Path } from '@/media/icons/Svg';
import type { StatisticsChartProps, StatisticsPoint } from './StatisticsChartProps';
import { StatisticsTouch } from './StatisticsTouch';

/**
 * Gives "Mon: 3, low" for a value of 3 with the note "low", and "Mon: 3" without a note.
 */
const textOf = ({ label, value, text = String(value), note }: StatisticsPoint) =>
  `${label}: ${note ? `${text}, ${note}` : text}`;

/** A line through all values. */
export function StatisticsCurve({ data, color = colors.veniceBlu, Mark }: StatisticsChartProps) {
  // Indexes below refer to this filtered list, so a dropped value leaves no gap: its neighbours
  // are joined.
  const known = (data ?? []).filter(({ value }) => Number.isFinite(value));
  const { labels, shareOf } = valueAxis(known.map(({ value }) => value));
  // Three points lie at 0, 0.5 and 1. A single one stands in the middle, where the division would
  // be 0 / 0.
  const along = (index: number) => (known.length > 1 ? index / (known.length - 1) : 0.5);
  // Screen y grows downwards, so a share of 0.25 in a height of 200 gives y = 150.
  const pointsOn = (width: number, height: number) =>
    known.map((datum, index) => ({ datum, x: along(index) * width, y: height * (1 - shareOf(datum.value)) }));
  // This curve type doesn't overshoot between points, so the line suggests no peaks that the data
  // lack.
  const curve = line<{ x: number; y: number }>()
    .x(({ x }) => x)
    .y(({ y }) => y)
    .curve(curveMonotoneX);

  return (
    <Plot
      yLabels={labels}
      xLabels={known.map(({ label }, index) => ({ text: label, at: along(index) }))}
      labelsStayInside
      accessibilityLabel={known.map(textOf).join('; ')}
      renderOver={(width, height) => (
        <StatisticsTouch points={pointsOn(width, height)} width={width} height={height} Mark={Mark} />
      )}
    >
      {(width, height) => (
        <Path
          d={curve(pointsOn(width, height)) ?? ''}
          fill="none"
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
        />
      )}
    </Plot>
  );
}
