import { Chart } from '@/_shared/design-system/components/charts/Chart';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { colors, type LegacyColor } from '@/_shared/design-system/model/legacyColors';

/** How often a mode or program ran on a day or in a month. A point without a colour only fills a gap. */
interface UsagePoint {
  count?: number;
  /** The label of the bar. */
  date?: string;
  programName?: string;
  /** A name of the older palette, or a colour. */
  color?: string;
}

interface BarChartMultiDataProps {
  /** The modes with their totals, each drawn as a bar of its own. */
  dataSource?: readonly UsagePoint[];
  /** Shows `stackBarsData` instead: one series per mode, stacked. */
  stackGraph?: boolean;
  stackBarsData?: readonly (readonly UsagePoint[])[];
  periodFilter?: string;
  /** How many days the data cover. */
  daysDiff?: number;
  isWhStatistics?: boolean;
}

const paintOf = (color = '') => (Object.hasOwn(colors, color) ? colors[color as LegacyColor] : color);

/** Labels for a low axis: the counts are integers, so there must be no fractions. */
const LOW_AXIS = ['0', '1', '2', '3', '4'];

/** How often each mode was used. */
export function BarChartMultiData(props: BarChartMultiDataProps) {
  const { dataSource = [], stackGraph = false, stackBarsData = [] } = props;
  const series = stackGraph
    ? stackBarsData.map((points) => points.map(({ date, ...point }) => ({ ...point, label: date })))
    : [dataSource.map(({ programName, ...point }) => ({ ...point, label: programName }))];
  const totals = (series[0] ?? []).map((_, bar) => series.reduce((sum, points) => sum + (points[bar]?.count ?? 0), 0));
  return (
    <Chart
      customYLabels={Math.max(...totals) < LOW_AXIS.length ? LOW_AXIS : undefined}
      chartType={DataVizPanelChartType.BAR}
      chartData={series.map((points) =>
        points.map(({ label, count = 0, color }) => ({ label, y: count, color: paintOf(color) })),
      )}
    />
  );
}
