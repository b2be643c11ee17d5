import { DataVizPanelChartType } from '../../model/DataVizPanelChartType';
import { ChartBar } from './ChartBar';
import { ChartLevelBar } from './ChartLevelBar';
import { ChartPie } from './ChartPie';
import { ChartStackedArea } from './ChartStackedArea';

/** What draws each kind of chart. It comes as one part, at the first chart that is shown. */
export const chartParts = {
  [DataVizPanelChartType.PIE]: ChartPie,
  [DataVizPanelChartType.LEVEL_BAR]: ChartLevelBar,
  [DataVizPanelChartType.BAR]: ChartBar,
  [DataVizPanelChartType.STACKED_AREA]: ChartStackedArea,
};
