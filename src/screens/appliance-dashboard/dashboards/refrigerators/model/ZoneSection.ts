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
  /** The temperature parameter that the row stands for. */
  keyParam?: string;
  subType?: InventorySubType;
  /** Translated. A temperature's row has none: it shows the degrees. */
  title?: string;
  /** It has a second line, which the card words. */
  description?: boolean;
  isReadOnly?: boolean;
  /** The storage whose food an expiry row counts, where that isn't its zone. */
  preservationType?: RefrigeratorZone;
}

/** One card of the dashboard. */
export interface ZoneSection {
  zone: RefrigeratorZone;
  title: string;
  data: ZoneRow[];
}
