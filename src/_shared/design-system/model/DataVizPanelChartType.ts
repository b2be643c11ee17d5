/** The kinds of chart. */
export const DataVizPanelChartType = {
  PIE: 'Pie',
  LEVEL_BAR: 'levelBar',
  BAR: 'Bar',
  STACKED_AREA: 'StackedArea',
} as const;

/**
 * The union of the values, such as 'Pie' or 'levelBar', not of the keys.
 */
export type DataVizPanelChartType = (typeof DataVizPanelChartType)[keyof typeof DataVizPanelChartType];
