/*
 * Derives the hub's widget lists and its category filter from the store. Widgets without a screen
 * are dropped first, the rest are put in order and surplus pins are cleared; both lists and the
 * categories come from that one result. The chosen filter is local state, so each component that
 * calls the hook has its own.
 */
import { useMemo, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { stringUtils } from '@/app/frame/utils/model/valueUtils';
import { inOrder } from '@/app/frame/widgets/model/customOrder';
import { widgetTargetScreen } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { withinPinLimit } from '../model/withinPinLimit';

export const ALL = 'all';

const categoryOf = ({ category }: HubWidget) => stringUtils(category).toCamelCase();

/** The cloud may offer one that this version of the app doesn't know. */
const hasScreen = ({ name }: HubWidget) => widgetTargetScreen(name) !== '';

/** The widgets that this app can open, in the person's order. The filter never takes a pinned one away. */
export function useWidgetsHub() {
  const widgets = useAppSelector(widgetsSlice.selectors.getAllWidgets);
  const order = useAppSelector(widgetsSlice.selectors.getWidgetsOrder);
  const [selectedFilter, setSelectedFilter] = useState(ALL);

  return useMemo(() => {
    // Ordering must precede the pin limit, which keeps the first pins it meets and clears the
    // later ones.
    const allWidget = withinPinLimit(inOrder(widgets.filter(hasScreen), order, ({ id }) => id));
    // An empty category is left out, as it would give a filter without a name.
    const originalWidgetCategories = [...new Set(allWidget.map(categoryOf).filter(Boolean))];
    const passes = (widget: HubWidget) => selectedFilter === ALL || categoryOf(widget) === selectedFilter;
    return {
      allWidget,
      pinnedWidgets: allWidget.filter(({ visible }) => visible),
      unpinnedWidgets: allWidget.filter((widget) => !widget.visible && passes(widget)),
      originalWidgetCategories,
      widgetCategories: [ALL, ...originalWidgetCategories],
      selectedFilter,
      setSelectedFilter,
    };
  }, [widgets, order, selectedFilter]);
}
