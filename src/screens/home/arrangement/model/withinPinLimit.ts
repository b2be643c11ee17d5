import type { HubWidget } from '@/services/model/records/HubWidget';
import { MAX_PINNED_WIDGETS } from '../../model/pins';

/** An app that offers fewer widgets doesn't count the pins of the others, so the cloud may hold too many. */
export function withinPinLimit<Widget extends Pick<HubWidget, 'visible'>>(widgets: readonly Widget[]): Widget[] {
  const surplus = widgets.filter(({ visible }) => visible).slice(MAX_PINNED_WIDGETS);
  return widgets.map((widget) => (surplus.includes(widget) ? { ...widget, visible: false } : widget));
}
