/*
 * Maps a widget's name to an icon and a background colour, and draws the two as a round sign.
 * Other components take only the look, to draw it in their own size.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { getWidgetIcon, type WidgetIconName } from '@/app/frame/widgets/model/widgetLooks';
import * as icons from '@/generated/icons/widgets';

/**
 * The record's type demands a look for every icon name, so a new name doesn't compile without one.
 * An icon is either an imported one or a name from the design system, as for `HELP`.
 */
const looks: Record<WidgetIconName, [icon: AnyIcon, tint: 1 | 2 | 3 | 4 | 5 | 6]> = {
  WIDGET_DRINK_ASSISTANT: [icons.WidgetDrinkAssistant, 6],
  WIDGET_STAINS: [icons.WidgetStains, 1],
  WIDGET_VIRTUAL_LIBRA: [icons.WidgetVirtualLibra, 3],
  WIDGET_VIRTUAL_SCALE: [icons.WidgetVirtualScale, 2],
  WIDGET_SCAN_TO_CARE: [icons.WidgetScanToCare, 5],
  WIDGET_FOOD_LOCATOR: [icons.WidgetFoodLocator, 4],
  WIDGET_SMART_STORAGE: [icons.WidgetSmartStorage, 2],
  WIDGET_WALLET_RECEIPT: [icons.WidgetWalletReceipt, 5],
  WIDGET_WATER_TRACKING: [icons.WidgetWaterTracking, 4],
  WIDGET_PETS: [icons.WidgetPets, 3],
  HELP: ['icon.cross.help', 4],
};

export function lookOfWidget(name: string) {
  const [icon, tint] = looks[getWidgetIcon(name)];
  // Tint 3 gives `kuv_sem_color_widgets_3Light`. `as const` keeps the exact key type, which
  // indexing the colours needs.
  return { icon, colorKey: `kuv_sem_color_widgets_${tint}Light` as const };
}

/** A widget's sign on a disc of its colour. */
export function WidgetIcon({ name }: { name: string }) {
  const { icon, colorKey } = lookOfWidget(name);
  return (
    <Box
      width={44}
      height={44}
      borderRadius={22}
      alignItems="center"
      justifyContent="center"
      backgroundColorKey={colorKey}
    >
      <IconMonochrome name={icon} size="sm" />
    </Box>
  );
}
