/*
 * Draws columns of stacked bars, with an optional stepped goal line over them. barColumns turns
 * the series into columns with parts and a total, valueAxis turns totals and goal values into
 * labels and a function for the share of the height, and Plot calls back with a width and height
 * for the paths. Without a total above 0 the empty chart is shown, even when there is a goal.
 */
import { numberText } from '@/app/core/units';
import { Path } from '@/media/icons/Svg';
import { barColumns } from '../../model/barColumns';
import { barPath } from '../../model/barPath';
import type { ChartBarProps } from '../../model/ChartProps';
import { valueAxis } from '../../model/valueAxis';
import { useDesignSystem } from '../DesignSystemProvider';
import { EmptyChart } from './EmptyChart';
import { Plot } from './Plot';

/** A stepped line: horizontal over each column, with a step between two. It keeps a distance to the top edge. */
const stepsPath = (tops: readonly number[], width: number) =>
  tops.map((top, index) => `${index === 0 ? 'M0 ' : 'V'}${Math.max(1, top)}h${width}`).join('');

export function ChartBar(props: ChartBarProps) {
  const { chartData = [], goal, customYLabels, accessibilityLabel } = props;
  const { datavizPanel } = useDesignSystem().componentTkn;
  const columns = barColumns(chartData);
  if (!columns.some(({ total }) => total > 0)) return <EmptyChart text={props.emptyText} />;
  // The goal's values count for the scale too, so that a goal above the highest column still fits
  // in the plot.
  const { labels, shareOf } = valueAxis([...columns.map(({ total }) => total), ...(goal?.values ?? [])], customYLabels);
  // The middle of a column as a share of the width: with 7 columns the first is at 0.5 / 7, about
  // 0.07.
  const place = (index: number) => (index + 0.5) / columns.length;
  const usualWidth =
    columns.length <= 7
      ? datavizPanel.kuv_comp_datavizPanel_chartArea_barChart_columnWidth
      : columns.length <= 12
        ? datavizPanel.kuv_comp_datavizPanel_chartArea_barChart_columnWidthThree
        : datavizPanel.kuv_comp_datavizPanel_chartArea_barChart_columnWidthMini;
  const thickness = props.barWidth ?? usualWidth;

  return (
    <Plot
      yLabels={labels}
      xLabels={columns.flatMap(({ label }, index) => (label ? [{ text: label, at: place(index) }] : []))}
      accessibilityLabel={
        accessibilityLabel ??
        columns.map(({ label, total }, index) => `${label || index + 1}: ${numberText(total, 2)}`).join(', ')
      }
    >
      {(width, height) => [
        ...columns.flatMap(({ parts, total }, index) =>
          parts.map(({ from, to, color }) => {
            // Coordinates in the drawing grow downwards, so a share of 0.25 in a height of 200 is
            // at 150.
            const top = height * (1 - shareOf(to));
            const bottom = height * (1 - shareOf(from));
            // Only the part that reaches the total gets round corners, limited to half the
            // thickness and to its own height. The comparison is exact, so the end of the last
            // part and the total have to be the same number.
            const radius = to === total ? Math.min(thickness / 2, bottom - top) : 0;
            const left = place(index) * width - thickness / 2;
            return <Path key={`${index}-${from}`} d={barPath(left, thickness, top, bottom, radius)} fill={color} />;
          }),
        ),
        goal && (
          <Path
            key="goal"
            d={stepsPath(
              goal.values.map((value) => height * (1 - shareOf(value))),
              width / columns.length,
            )}
            fill="none"
            stroke={goal.color}
            strokeWidth={1.5}
          />
        ),
      ]}
    </Plot>
  );
}

ChartBar.displayName = 'ChartBar';
