/*
 * Lists the entries that each kind of appliance has under More, section by section, and derives
 * the type of their keys from the same lists. `members` builds one table per section, `moreTables`
 * collects them by kind, and `MoreEntryKey` is the union of their keys, so a key added to a
 * section joins the type without a second edit.
 */
import { members } from '@/appliances/model/phases/members';

// The entries under More of each kind of appliance: a table for each section, in the order in which they stand.

export const CookMainSectionMoreEntryKeys = members('shopping', 'tipsHints', 'refstatistics');
/**
 * An empty section still takes its place, so that support stays at index 1 and tertiary at index
 * 2.
 */
export const CookSupportSectionMoreEntryKeys = members<never>();
export const CookTertiarySectionMoreEntryKeys = members('maintenance', 'settings', 'notifications', 'support');

export const KsdaMainSectionMoreEntryKeys = members(
  'shopping',
  'statistics',
  'tipsHints',
  'settings',
  'notifications',
  'support',
  'maintenance',
);

export const CoolMainSectionMoreEntryKeys = members('shopping', 'tipsHints', 'refstatistics');
export const CoolSupportSectionMoreEntryKeys = members(
  'manuallyAddBottle',
  'history',
  'wineProfile',
  'exportWineList',
  'restoreWineList',
  'inspireMe',
  'myProfileTemperature',
  'proactiveTemperature',
);
export const CoolTertiarySectionMoreEntryKeys = members(
  'errorLog',
  'maintenance',
  'smartCheckUp',
  'settings',
  'notifications',
  'support',
);

export const HvacMainSectionMoreEntryKeys = members('shopping', 'tipsHints', 'refstatistics');
export const HvacSupportSectionMoreEntryKeys = members<never>();
export const HvacTertiarySectionMoreEntryKeys = members(
  'maintenance',
  'smartCheckUp',
  'settings',
  'notifications',
  'support',
  'errorLog',
);

export const WashMainSectionMoreEntryKeys = members('shopping', 'tipsHints', 'statistics');
export const WashSupportSectionMoreEntryKeys = members<never>();
export const WashTertiarySectionMoreEntryKeys = members(
  'maintenance',
  'settings',
  'notifications',
  'support',
  'smartCheckUp',
);

/**
 * The index is the section, so the order counts; Ksda has a single one.
 */
export const moreTables = {
  Cook: [CookMainSectionMoreEntryKeys, CookSupportSectionMoreEntryKeys, CookTertiarySectionMoreEntryKeys],
  Ksda: [KsdaMainSectionMoreEntryKeys],
  Cool: [CoolMainSectionMoreEntryKeys, CoolSupportSectionMoreEntryKeys, CoolTertiarySectionMoreEntryKeys],
  Hvac: [HvacMainSectionMoreEntryKeys, HvacSupportSectionMoreEntryKeys, HvacTertiarySectionMoreEntryKeys],
  Wash: [WashMainSectionMoreEntryKeys, WashSupportSectionMoreEntryKeys, WashTertiarySectionMoreEntryKeys],
} as const;

/**
 * A conditional type is applied to each table of a union separately. Plain `keyof` on the union
 * would leave just the keys that all the tables share.
 */
type KeysOf<Table> = Table extends object ? keyof Table : never;
export type MoreEntryKey = KeysOf<(typeof moreTables)[keyof typeof moreTables][number]>;
