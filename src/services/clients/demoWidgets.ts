import type { HubWidget } from '../model/records/HubWidget';

const offered: [name: string, category: string][] = [
  ['PET', 'HOME_CARE'],
  ['WATER_TRACKER', 'WELLNESS'],
  ['STAINS', 'LAUNDRY'],
  ['SMART_VIRTUAL_SCALE_NAME', 'LAUNDRY'],
  ['VIRTUAL_LIBRA', 'COOKING'],
  ['SMART_INVENTORY', 'FOOD'],
  ['FOOD_LOCATOR', 'FOOD'],
  ['SMART_DRINK', 'FOOD'],
  ['SCAN_TO_CARE_NAME', 'LAUNDRY'],
  ['RECEIPT_WALLET', 'HOME_CARE'],
];

/** The initial widgets of the home screen: four are pinned, the others are only offered. */
export const demoWidgets = offered.map(([name, category], index): HubWidget => ({
  id: `widget-${index + 1}`,
  name: `HUBS.WIDGET.${name}`,
  default: index >= 4,
  createdAt: '2026-01-12T08:00:00.000Z',
  category,
  visible: index < 4,
  active: 'true',
}));
