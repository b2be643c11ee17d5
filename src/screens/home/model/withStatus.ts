import { sortWidgets } from '@/app/frame/widgets/model/widgetCatalogue';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { getWidgetStatus } from '@/services/model/records/widgetStatus';

const isWidget = (widget: HubWidget | null) => typeof widget?.name === 'string';

/** Converts the response's widgets for the store. In the demo all are marked as new, so that each can be tried. */
export const withStatus = (widgets: readonly HubWidget[], isDemoMode: boolean) =>
  sortWidgets(
    widgets
      .filter(isWidget)
      .map((widget) => ({ ...widget, currentStatus: isDemoMode ? 'WIDGET_NEW' : getWidgetStatus(widget) })),
  );
