/*
 * Groups the three components in one object, so that callers import a single name and write
 * DataVisualization.DataCounter, as in the display names.
 */
import { DataVisualizationDataCounter } from './DataVisualizationDataCounter';
import { DataVisualizationDataVizPanel } from './DataVisualizationDataVizPanel';
import { DataVisualizationMaintenanceCounter } from './DataVisualizationMaintenanceCounter';

export const DataVisualization = {
  MaintenanceCounter: DataVisualizationMaintenanceCounter,
  DataCounter: DataVisualizationDataCounter,
  DataVizPanel: DataVisualizationDataVizPanel,
};
