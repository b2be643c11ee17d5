/** What a widget's first page is told: its name by a tile, its record by a link. */
export interface WidgetParams {
  widgetId?: unknown;
}
