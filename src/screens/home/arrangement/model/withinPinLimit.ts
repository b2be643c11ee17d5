import type { HubWidget } from '@/services/model/records/HubWidget';
import { MAX_PINNED_WIDGETS } from '../../model/pins';

/** Removes surplus pins: an app version with fewer widgets ignores the others' pins, so the cloud may have too many. */
export function withinPinLimit<Widget extends Pick<HubWidget, 'visible'>>(widgets: readonly Widget[]): Widget[] {
  const surplus = widgets.filter(({ visible }) => visible).slice(MAX_PINNED_WIDGETS);
  return widgets.map((widget) => (surplus.includes(widget) ? { ...widget, visible: false } : widget));
}
