import { DAY_MS } from '@/app/core/durations';

/** How many days an offered widget counts as new. */
const NEW_DAYS = 7;

export const WidgetStatus = {
  WIDGET_NEW: 'WIDGET_NEW',
  WIDGET_ENABLED: 'WIDGET_ENABLED',
  WIDGET_DISABLED: 'WIDGET_DISABLED',
} as const;
export type WidgetStatus = keyof typeof WidgetStatus;

/** Whether a widget is in use, new, or offered but not switched on. */
export function getWidgetStatus(widget: { default?: boolean; createdAt?: string }): WidgetStatus {
  if (widget.default !== true) return 'WIDGET_ENABLED';
  const offeredAt = widget.createdAt === undefined ? Date.now() : Date.parse(widget.createdAt);
  return Date.now() - offeredAt < NEW_DAYS * DAY_MS ? 'WIDGET_NEW' : 'WIDGET_DISABLED';
}
