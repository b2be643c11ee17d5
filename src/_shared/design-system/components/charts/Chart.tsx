import type { ChartProps } from '../../model/ChartProps';
import { DataVizPanelChartType } from '../../model/DataVizPanelChartType';
import { Box } from '../Box';
import { lazyPart } from '../lazyPart';
import { Typography } from '../Typography';

const kinds: readonly unknown[] = Object.values(DataVizPanelChartType);

const LoadedChart = lazyPart<ChartProps & { chartType: DataVizPanelChartType }>(
  'Chart',
  async () => {
    const { chartParts } = await import('./chartParts');
    return function AnyChart({ chartType, ...props }) {
      const Kind = chartParts[chartType];
      // @ts-expect-error The properties belong to the kind, which the compiler doesn't follow through the table.
      return <Kind {...props} />;
    };
  },
  () => <Box height={220} />,
);

/** Draws data as one of four kinds of chart. */
export function Chart(props: ChartProps) {
  if (props.chartData && !props.chartType) throw new Error("'chartType' must be specified with 'chartData'.");
  return (
    <Box>
      {props.chartType && kinds.includes(props.chartType) ? (
        <LoadedChart {...props} />
      ) : (
        <Typography variant="body_sm_regular" textAlign="center">
          CHART AREA
        </Typography>
      )}
    </Box>
  );
}

Chart.displayName = 'Chart';
