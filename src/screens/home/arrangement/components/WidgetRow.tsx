/*
 * Draws a widget as a list row with icon, title, description and note; pressing it opens the
 * widget. It uses the same hook and note as the tile in `WidgetItem`, so both show the same state.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { getDescriptionByType, NO_DESCRIPTION } from '@/app/frame/widgets/model/widgetLooks';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { useHubWidget } from './useHubWidget';
import { lookOfWidget } from './WidgetIcon';
import { widgetNote } from './widgetNote';

/** A widget that isn't pinned, with what it's good for. */
export function WidgetRow({ widget }: { widget: HubWidget }) {
  const { title, open, ...state } = useHubWidget(widget);
  // The marker for a missing description becomes undefined below, so it's never translated or
  // shown.
  const { desc } = getDescriptionByType(widget.name);
  return (
    <Item.Semantic
      title={title}
      description={desc === NO_DESCRIPTION ? undefined : translate(desc)}
      leadingIcon={{ iconMonochromeName: lookOfWidget(widget.name).icon }}
      feedback={{ label: widgetNote(state) }}
      interactionType="navigation"
      onPress={open}
      testID={`other-widget-${widget.name}`}
    />
  );
}
