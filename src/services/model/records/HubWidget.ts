import type { WidgetStatus } from './widgetStatus';

/** A widget of the home screen, in the format of the configuration service. */
export interface HubWidget {
  id: string;
  /** A text key, and the widget's name in the catalogue. */
  name: string;
  /** True while the widget is only offered and the person hasn't switched it on. */
  default: boolean;
  /** ISO 8601. */
  createdAt: string;
  category?: string;
  /** Whether it's pinned to the home screen. */
  visible?: boolean;
  /** "false" hides it in the list. */
  active?: string;
  /** Computed by the app from the response. */
  currentStatus?: WidgetStatus;
}
