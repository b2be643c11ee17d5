/*
 * Translates the text key of a widget into the word that analytics uses for it, so
 * 'HUBS.WIDGET.SMART_DRINK' gives 'drink_assistant'. The lookup takes the table's own keys only:
 * an inherited name such as 'toString' gives undefined instead of a function.
 */
import { MixpanelWidgetTypes as Types } from './vocabulary';

type WidgetType = (typeof Types)[keyof typeof Types];

const types: Readonly<Record<string, WidgetType>> = {
  'HUBS.WIDGET.VIRTUAL_LIBRA': Types.UNIT_CONVERTER,
  'HUBS.WIDGET.SMART_DRINK': Types.DRINK_ASSISTANT,
  'HUBS.WIDGET.SMART_VIRTUAL_SCALE_NAME': Types.VIRTUAL_SCALE,
  'HUBS.WIDGET.SMART_INVENTORY': Types.INVENTORY_MANAGER,
  'HUBS.WIDGET.RECEIPT_WALLET': Types.RECEIPT_WALLET,
  'HUBS.WIDGET.STAINS': Types.STAINS,
  'HUBS.WIDGET.FOOD_LOCATOR': Types.FOOD_LOCATOR,
  'HUBS.WIDGET.WATER_TRACKER': Types.WATER_TRACKING,
  'HUBS.WIDGET.SCAN_TO_CARE_NAME': Types.SCAN_TO_CARE,
  'HUBS.WIDGET.PET': Types.PET,
};

/** The analytics name of the widget with this text key; undefined for any other key. */
export const getWidgetTypeFromKey = (key: unknown): WidgetType | undefined =>
  typeof key === 'string' && Object.hasOwn(types, key) ? types[key] : undefined;
