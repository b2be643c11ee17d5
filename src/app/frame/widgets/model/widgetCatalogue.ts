import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import type { HubWidget } from '@/services/model/records/HubWidget';
import type { WidgetStatus } from '@/services/model/records/widgetStatus';

/** The names that widgets go by in the cloud. They are text keys too. */
export const AVAILABLE_WIDGET_ID = {
  SMART_DRINK: 'HUBS.WIDGET.SMART_DRINK',
  SMART_VIRTUAL: 'HUBS.WIDGET.SMART_VIRTUAL_SCALE_NAME',
  SCAN_TO_CARE: 'HUBS.WIDGET.SCAN_TO_CARE_NAME',
  SMART_INVENTORY: 'HUBS.WIDGET.SMART_INVENTORY',
  VIRTUAL_LIBRA: 'HUBS.WIDGET.VIRTUAL_LIBRA',
  RECEIPT_WALLET: 'HUBS.WIDGET.RECEIPT_WALLET',
  STAINS: 'HUBS.WIDGET.STAINS',
  FOOD_LOCATOR: 'HUBS.WIDGET.FOOD_LOCATOR',
  WATER_TRACKER: 'HUBS.WIDGET.WATER_TRACKER',
  WATER_TRACKING: 'HUBS.WIDGET.WATER_TRACKING',
  PET: 'HUBS.WIDGET.PET',
} as const;

/** What the dashboard's frame shows in place of an appliance. */
export const WidgetTypeName = { PET: 'PET' } as const;
export type WidgetTypeName = keyof typeof WidgetTypeName;

const targetScreens: Readonly<Record<string, Screen | undefined>> = {
  [AVAILABLE_WIDGET_ID.SMART_VIRTUAL]: Screen.HubVirtualScale,
  [AVAILABLE_WIDGET_ID.SCAN_TO_CARE]: Screen.ScanOrWardrobe,
  [AVAILABLE_WIDGET_ID.SMART_INVENTORY]: Screen.SmartInventoryWidget,
  [AVAILABLE_WIDGET_ID.VIRTUAL_LIBRA]: Screen.HubVirtualLibra,
  [AVAILABLE_WIDGET_ID.RECEIPT_WALLET]: Screen.HubReceiptWalletWidget,
  [AVAILABLE_WIDGET_ID.STAINS]: Screen.HubStainsWidget,
  [AVAILABLE_WIDGET_ID.FOOD_LOCATOR]: Screen.HubFoodLocator,
  [AVAILABLE_WIDGET_ID.WATER_TRACKER]: Screen.WaterTracking,
  [AVAILABLE_WIDGET_ID.PET]: Screen.PetDashboard,
};

/** The screen that opens a widget; empty where there is none. */
export function widgetTargetScreen(name: string, hasDrinkTimers = false): RouteName | '' {
  if (name === AVAILABLE_WIDGET_ID.SMART_DRINK) return hasDrinkTimers ? Screen.SmartDrinkTimers : Screen.SmartDrinkType;
  return targetScreens[name] ?? '';
}

const isPets = ({ name }: HubWidget) => name === AVAILABLE_WIDGET_ID.PET;
const newestFirst = (a: HubWidget, b: HubWidget) => Date.parse(b.createdAt) - Date.parse(a.createdAt) || 0;

/** The pets' widget first, then the newest. */
export const sortWidgets = (widgets: readonly HubWidget[]): HubWidget[] => [
  ...widgets.filter(isPets),
  ...widgets.filter((widget) => !isPets(widget)).sort(newestFirst),
];

const statusOrder: readonly WidgetStatus[] = ['WIDGET_NEW', 'WIDGET_ENABLED', 'WIDGET_DISABLED'];

/** The pets' widget first, then the new ones, those in use, and those that wait to be switched on. */
export const orderWidgets = (widgets: readonly HubWidget[]): HubWidget[] => [
  ...widgets.filter(isPets).slice(0, 1),
  ...statusOrder.flatMap((status) => widgets.filter((widget) => !isPets(widget) && widget.currentStatus === status)),
];
