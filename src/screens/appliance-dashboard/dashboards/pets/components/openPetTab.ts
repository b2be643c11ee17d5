import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';

/** Opens one of the pets' tabs, also from a page above them. */
export const openPetTab = (screen: RouteName) =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeWidgetId: WidgetTypeName.PET, screen });
