import { DataVizPanelChartType } from '../../model/DataVizPanelChartType';
import { ChartBar } from './ChartBar';
import { ChartLevelBar } from './ChartLevelBar';
import { ChartPie } from './ChartPie';
import { ChartStackedArea } from './ChartStackedArea';

/** The components of each kind of chart. They are loaded together when the first chart is shown. */
export const chartParts = {
  [DataVizPanelChartType.PIE]: ChartPie,
  [DataVizPanelChartType.LEVEL_BAR]: ChartLevelBar,
  [DataVizPanelChartType.BAR]: ChartBar,
  [DataVizPanelChartType.STACKED_AREA]: ChartStackedArea,
};
