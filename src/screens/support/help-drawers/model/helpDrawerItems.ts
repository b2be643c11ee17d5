/*
 * Defines what the help drawer of the maintenance page explains, by appliance type, along with
 * small helpers for picking and laying out the items. `getDrawerInfo` builds the table and
 * `getDataToShow` picks from it.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { CarbonFilter, ConsumableLevel, FunnelStatus, HealthLevel, TabsCounter } from '@/generated/icons/support';

/** Its texts are text keys. Empty ones aren't rendered. */
export interface DrawerItem {
  icon?: AnyIcon;
  title?: string;
  description?: string;
}

/**
 * Partial, so that looking up an unlisted type gives undefined, which `getDataToShow` has to
 * handle.
 */
type DrawerData = Partial<Record<string, readonly DrawerItem[]>>;

/**
 * Derives both text keys from one name: `TABS` gives `MAINTENANCE_HELP.TABS.TITLE` and
 * `MAINTENANCE_HELP.TABS.DESCRIPTION`. A new name therefore needs both texts.
 */
const item = (name: string, icon: AnyIcon): DrawerItem => ({
  icon,
  title: `MAINTENANCE_HELP.${name}.TITLE`,
  description: `MAINTENANCE_HELP.${name}.DESCRIPTION`,
});

/** By type of appliance, what the signs of its maintenance page mean. */
export function getDrawerInfo(): DrawerData {
  const health = item('HEALTH', HealthLevel);
  const counter = item('COUNTER', ConsumableLevel);
  return {
    WM: [health, counter],
    WD: [health, counter],
    TD: [health, counter],
    DW: [health, counter, item('TABS', TabsCounter)],
    OV: [counter],
    AP: [counter],
    AS: [item('DUST', FunnelStatus)],
    WC: [item('CARBON_FILTER', CarbonFilter)],
  };
}

/**
 * An unknown or unlisted type gets one item without texts instead of an empty list. `PageWithHelp`
 * filters it out by its missing title.
 */
export const getDataToShow = (applianceType: string | undefined, data: DrawerData): readonly DrawerItem[] =>
  data[applianceType ?? ''] ?? [{}];

export const isNotLastElement = (index: number, list: readonly unknown[]) => index < list.length - 1;
