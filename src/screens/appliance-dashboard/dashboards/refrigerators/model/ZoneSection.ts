import { members } from '@/appliances/model/phases/members';
import type { RefrigeratorCommandType } from './RefrigeratorCommandType';
import type { RefrigeratorZone } from './RefrigeratorZone';

export const InventorySubType = members('INVENTORY_CHECK', 'INVENTORY_EXPIRATION');
export type InventorySubType = keyof typeof InventorySubType;

export const RefDashboardTabs = members('ZONE', 'TIMER');
export type RefDashboardTabs = keyof typeof RefDashboardTabs;

export interface ZoneRow {
  zone: RefrigeratorZone;
  type: RefrigeratorCommandType;
  /** The name of the temperature's parameter. */
  keyParam?: string;
  subType?: InventorySubType;
  /** The translated title. Undefined for a temperature's row, which shows the value. */
  title?: string;
  /** Whether there is a second line. Its text is chosen by the card. */
  description?: boolean;
  isReadOnly?: boolean;
  /** Where the food of an expiry row is stored, if that isn't the row's own zone. */
  preservationType?: RefrigeratorZone;
}

/** One card of the dashboard. */
export interface ZoneSection {
  zone: RefrigeratorZone;
  title: string;
  data: ZoneRow[];
}
