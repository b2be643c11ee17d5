/*
 * Picks the battery icon for a charge level and shows it either bare or inside a round button. The
 * variant decides: 'info' returns the icon alone, the two button variants wrap it in a pressable
 * box.
 */
import { memo } from 'react';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { translate } from '@/app/core/translate';
import type { KitIconProps } from '@/media/icons/createKitIcon';
import { IconMap } from '@/media/icons/KitIcon';
import { kitBatteryIcon } from '../model/batteryIcons';

interface DynamicBatteryIconProps extends Pick<KitIconProps, 'disabled' | 'dot' | 'color'> {
  batteryLevel: number;
  variant?: 'info' | 'button-micro' | 'button';
  width?: number;
  height?: number;
  onPress?: () => void;
}

export const DynamicBatteryIcon = memo(function DynamicBatteryIcon(props: DynamicBatteryIconProps) {
  const { batteryLevel, variant = 'info', onPress, ...look } = props;
  // The bare icon has nothing to press, so a handler would be dropped silently; throwing makes the
  // mistake visible.
  if (variant === 'info' && onPress)
    throw new Error('[Icon | Error]: the OnPress property can only be used with the button variant');
  const Battery = IconMap[kitBatteryIcon(batteryLevel)];
  if (variant === 'info') return <Battery {...look} />;

  // These defaults size the micro button's box, while the icon gets `look` as passed. With a width
  // of 32 the micro box is 32 wide, but the 'button' box stays at 44.
  const { width = 24, height = 24 } = look;
  const boxes = {
    'button-micro': { width, height, marginRight: 8, backgroundColor: 'white-400' },
    button: { width: 44, height: 44, borderWidth: 1, borderColor: 'grey-500' },
  } as const;
  return (
    <KitBox
      {...boxes[variant]}
      borderRadius="circle"
      alignItems="center"
      justifyContent="center"
      accessibilityRole="button"
      accessibilityLabel={translate('PROBE.BATTERY')}
      onPress={onPress}
    >
      <Battery {...look} />
    </KitBox>
  );
});

DynamicBatteryIcon.displayName = 'DynamicBatteryIcon';
