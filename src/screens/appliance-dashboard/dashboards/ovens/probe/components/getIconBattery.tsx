/*
 * Draws the battery icon for a charge level at the given size: the model picks an icon name, which
 * is looked up here to get the component.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import {
  BatteryStatus0,
  BatteryStatus25,
  BatteryStatus50,
  BatteryStatus75,
  BatteryStatusFull,
} from '@/generated/icons/oven';
import { batteryStatusIcon } from '../model/batteryIcons';

const icons = { BatteryStatus0, BatteryStatus25, BatteryStatus50, BatteryStatus75, BatteryStatusFull };

export function getIconBattery(level: number | undefined, width: number, height: number) {
  const Battery = icons[batteryStatusIcon(level)];
  // The full icon is given no colour, so only the others are tinted black.
  return (
    <Battery width={width} height={height} color={Battery === BatteryStatusFull ? undefined : colors.solidBlack} />
  );
}
