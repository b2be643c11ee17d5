import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { Chart } from '@/_shared/design-system/components/charts/Chart';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { LegendaList } from '../../components/LegendaList';
import { paintOf } from '../../model/LegendItem';
import type { FlowSeries } from '../model/energyFlows';

/** A line needs two points, so a single one is duplicated to a horizontal line. */
function lineOf({ data, color }: FlowSeries) {
  const points = data.length === 1 ? [...data, ...data.map(({ y }) => ({ x: '', y }))] : data;
  return points.map(({ x: label, y }, x) => ({ label, x, y, color: paintOf(color) }));
}

/** A line for each flow that is shown. The others stay in the legend, in grey. */
export function FlowChart({
  title,
  series,
  shown,
}: {
  title: string;
  series: readonly FlowSeries[];
  shown: readonly string[];
}) {
  return (
    <Panel title={`${title} (kWh)`}>
      <Chart
        chartType={DataVizPanelChartType.STACKED_AREA}
        chartData={series.filter(({ id }) => shown.includes(id)).map(lineOf)}
        showXLabels
        emptyText={translate('INVERTER.STATISTICS.NONE_CHOSEN')}
      />
      <LegendaList
        markSize={20}
        data={series.map(({ id, name, color, countLegend }) => ({
          label: name,
          color: shown.includes(id) ? color : 'darkGrey',
          value: withUnit(countLegend, 'kWh'),
        }))}
      />
    </Panel>
  );
}
