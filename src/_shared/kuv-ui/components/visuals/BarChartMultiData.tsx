import { Chart } from '@/_shared/design-system/components/charts/Chart';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { colors, type LegacyColor } from '@/_shared/design-system/model/legacyColors';

/** How often a mode or program ran on a day or in a month. A point that only fills a gap has no colour. */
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
  /** Draws `stackBarsData` instead: a series for each mode, on top of each other. */
  stackGraph?: boolean;
  stackBarsData?: readonly (readonly UsagePoint[])[];
  periodFilter?: string;
  /** How many days the data cover. */
  daysDiff?: number;
  isWhStatistics?: boolean;
}

const paintOf = (color = '') => (Object.hasOwn(colors, color) ? colors[color as LegacyColor] : color);

/** How often each mode was used. */
export function BarChartMultiData(props: BarChartMultiDataProps) {
  const { dataSource = [], stackGraph = false, stackBarsData = [] } = props;
  const series = stackGraph
    ? stackBarsData.map((points) => points.map(({ date, ...point }) => ({ ...point, label: date })))
    : [dataSource.map(({ programName, ...point }) => ({ ...point, label: programName }))];
  return (
    <Chart
      chartType={DataVizPanelChartType.BAR}
      chartData={series.map((points) =>
        points.map(({ label, count = 0, color }) => ({ label, y: count, color: paintOf(color) })),
      )}
    />
  );
}
