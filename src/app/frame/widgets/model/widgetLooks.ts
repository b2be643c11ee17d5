/*
 * Maps a widget's cloud name to its icon and to the text key of its description. Both lookups
 * accept any string and have a fallback, so a widget that the app doesn't know can still be shown.
 */
import { AVAILABLE_WIDGET_ID as Id } from './widgetCatalogue';

/**
 * The literal values are kept by `as const`, and the type of icon names is derived from them. A
 * new icon here therefore extends that type by itself.
 */
const icons = {
  [Id.SMART_DRINK]: 'WIDGET_DRINK_ASSISTANT',
  [Id.STAINS]: 'WIDGET_STAINS',
  [Id.VIRTUAL_LIBRA]: 'WIDGET_VIRTUAL_LIBRA',
  [Id.SMART_VIRTUAL]: 'WIDGET_VIRTUAL_SCALE',
  [Id.SCAN_TO_CARE]: 'WIDGET_SCAN_TO_CARE',
  [Id.FOOD_LOCATOR]: 'WIDGET_FOOD_LOCATOR',
  [Id.SMART_INVENTORY]: 'WIDGET_SMART_STORAGE',
  [Id.RECEIPT_WALLET]: 'WIDGET_WALLET_RECEIPT',
  [Id.WATER_TRACKER]: 'WIDGET_WATER_TRACKING',
  [Id.WATER_TRACKING]: 'WIDGET_WATER_TRACKING',
  [Id.PET]: 'WIDGET_PETS',
} as const;

export type WidgetIconName = (typeof icons)[keyof typeof icons] | 'HELP';

/**
 * The same table under a wider key type, so that any name can be looked up and the compiler
 * demands the fallback.
 */
const iconsByName: Readonly<Record<string, WidgetIconName | undefined>> = icons;

export const getWidgetIcon = (name: string): WidgetIconName => iconsByName[name] ?? 'HELP';

/**
 * A widget that isn't listed gets the general text for a missing description.
 */
const descriptions: Readonly<Record<string, string | undefined>> = {
  [Id.SMART_DRINK]: 'HUBS.WIDGET.SMART_DRINK_DESC',
  [Id.STAINS]: 'HUBS.WIDGET.STAINS_DESC',
  [Id.VIRTUAL_LIBRA]: 'HUBS.WIDGET.VIRTUAL_LIBRA_DESC',
  [Id.SCAN_TO_CARE]: 'HUBS.WIDGET.SCAN_TO_CARE_DESC',
  [Id.FOOD_LOCATOR]: 'HUBS.WIDGET.FOOD_LOCATOR_DESC',
  [Id.SMART_INVENTORY]: 'HUBS.WIDGET.SMART_INVENTORY_DESC',
  [Id.RECEIPT_WALLET]: 'HUBS.WIDGET.RECEIPT_WALLET_DESC',
  [Id.PET]: 'HUBS.WIDGET.PET_ACTIVATION.DESCRIPTION',
};

export const NO_DESCRIPTION = 'GLOBALS.GENERAL.NO_DESCRIPTION';

/** The key of the text that says what a widget is good for. */
export const getDescriptionByType = (name: string) => ({ desc: descriptions[name] ?? NO_DESCRIPTION });
