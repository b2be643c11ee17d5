/** The parameters of a widget's first page: its name when opened from a tile, its record when opened from a link. */
export interface WidgetParams {
  widgetId?: unknown;
}
