const DAY_MS = 24 * 60 * 60_000;
/** For so many days an offered widget is new. */
const NEW_DAYS = 7;

export const WidgetStatus = {
  WIDGET_NEW: 'WIDGET_NEW',
  WIDGET_ENABLED: 'WIDGET_ENABLED',
  WIDGET_DISABLED: 'WIDGET_DISABLED',
} as const;
export type WidgetStatus = keyof typeof WidgetStatus;

/** Whether a widget is in use, freshly offered, or waits to be switched on. */
export function getWidgetStatus(widget: { default?: boolean; createdAt?: string }): WidgetStatus {
  if (widget.default !== true) return 'WIDGET_ENABLED';
  const offeredAt = widget.createdAt === undefined ? Date.now() : Date.parse(widget.createdAt);
  return Date.now() - offeredAt < NEW_DAYS * DAY_MS ? 'WIDGET_NEW' : 'WIDGET_DISABLED';
}
