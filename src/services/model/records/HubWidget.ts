import type { WidgetStatus } from './widgetStatus';

/** A widget of the home screen, as the configuration service keeps it. */
export interface HubWidget {
  id: string;
  /** A text key, and the widget's name in the catalogue. */
  name: string;
  /** It's only offered: the person hasn't switched it on. */
  default: boolean;
  /** ISO 8601. */
  createdAt: string;
  category?: string;
  /** It's pinned to the home screen. */
  visible?: boolean;
  /** "false" takes it out of the list. */
  active?: string;
  /** Set by the app when the list comes. */
  currentStatus?: WidgetStatus;
}
