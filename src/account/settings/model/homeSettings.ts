import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { Screen } from '@/app/core/Screen';

/** What can be arranged on the home screen, each on a page of its own. */
export const homeSettings = {
  appliances: {
    titleKey: 'GENERAL_SETTINGS.EDIT_APPLIANCES.TITLE',
    descriptionKey: 'GENERAL_SETTINGS.EDIT_APPLIANCES.DESCRIPTION',
    icon: 'icon.cross.pin-outlined',
    route: Screen.HubApplianceList,
  },
  widgets: {
    titleKey: 'HUBS.SETTINGS.ORDER_WIDGET',
    descriptionKey: 'HUBS.SETTINGS.ORDER_WIDGET_DESCRIPTION',
    icon: 'icon.common.drag',
    route: Screen.HubWidgetsOrderEdit,
  },
  units: {
    titleKey: 'HUBS.HEADERS.UNIT_OF_MEASURE',
    descriptionKey: 'HUBS.SETTINGS.UNIT_OF_MEASURE_DESCRIPTION',
    icon: 'icon.cross.weight',
    route: Screen.HubMeasureUnitEdit,
  },
} as const satisfies Record<string, { titleKey: string; descriptionKey: string; icon: AnyIcon; route: Screen }>;
