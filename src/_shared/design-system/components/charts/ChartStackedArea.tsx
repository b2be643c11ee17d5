/*
 * Draws each series as a line with a translucent area down to the bottom edge; the series overlap
 * and aren't added up. The points with finite coordinates, from all series together, set the
 * scales of both axes. Plot calls back with a width and height, which d3 needs to turn the points
 * into paths.
 */
import { area, line } from 'd3-shape';
import { numberText } from '@/app/core/units';
import { G, Path } from '@/media/icons/Svg';
import { labelsOfPoints } from '../../model/axisLabels';
import type { AreaPoint, ChartStackedAreaProps } from '../../model/ChartProps';
import { valueAxis } from '../../model/valueAxis';
import { EmptyChart } from './EmptyChart';
import { Plot } from './Plot';

/**
 * Also tells d3 where to interrupt a line: NaN between two points leaves a gap and isn't bridged.
 */
const isDrawn = ({ x, y }: AreaPoint) => Number.isFinite(x) && Number.isFinite(y);

/** Each series as a line over an area in its colour. */
export function ChartStackedArea(props: ChartStackedAreaProps) {
  const { chartData = [], showXLabels = false, customYLabels, accessibilityLabel } = props;
  const points = chartData.flat().filter(isDrawn);
  if (points.length === 0) return <EmptyChart text={props.emptyText} />;
  const { labels, shareOf } = valueAxis(
    points.map(({ y }) => y),
    customYLabels,
  );
  const start = Math.min(...points.map(({ x }) => x));
  const length = Math.max(...points.map(({ x }) => x)) - start;
  // The position along the axis from 0 to 1: with x from 2 to 6, 3 is at 0.25. When all points
  // share one x, the length is 0 and they go to the start, which avoids dividing by 0.
  const along = (x: number) => (length > 0 ? (x - start) / length : 0);
  // Only this series labels the axis. The copy is needed because sort would reorder the caller's
  // array.
  const longest = [...chartData].sort((a, b) => b.length - a.length)[0] ?? [];

  return (
    <Plot
      yLabels={labels}
      xLabels={showXLabels ? labelsOfPoints(longest.filter(isDrawn), along) : []}
      labelsStayInside
      accessibilityLabel={
        accessibilityLabel ?? points.map(({ label, x, y }) => `${label || x}: ${numberText(y, 2)}`).join(', ')
      }
    >
      {(width, height) => {
        const xOf = ({ x }: AreaPoint) => along(x) * width;
        const yOf = ({ y }: AreaPoint) => height * (1 - shareOf(y));
        const surface = area<AreaPoint>().defined(isDrawn).x(xOf).y0(height).y1(yOf);
        // A single point between gaps becomes a path without length, which the round line cap
        // shows as a dot.
        const edge = line<AreaPoint>().defined(isDrawn).x(xOf).y(yOf);
        return chartData.map((series, index) => {
          const color = series[0]?.color;
          return (
            // oxlint-disable-next-line react/no-array-index-key -- the series have no other name
            <G key={index}>
              <Path d={surface(series) ?? ''} fill={color} fillOpacity={0.25} />
              <Path d={edge(series) ?? ''} fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" />
            </G>
          );
        });
      }}
    </Plot>
  );
}

ChartStackedArea.displayName = 'ChartStackedArea';
