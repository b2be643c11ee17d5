/*
 * Lays out one row of information: an optional icon and a label on the left, a value on the right.
 * It has no press handling or selection state; RadioWithInformationList adds both around it.
 */
import { memo } from 'react';
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import type { KitColor } from '@/_shared/design-system/model/kitTheme';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { KitIcon, type KitIconName } from '@/media/icons/KitIcon';
import { DynamicBatteryIcon } from './DynamicBatteryIcon';

export interface RadioWithInformationItemProps {
  label: string;
  labelIsBold?: boolean;
  smallLabel?: boolean;
  value?: string;
  valueIsBold?: boolean;
  /**
   * Used when no battery icon is drawn. Without a name, a default icon takes its place, so
   * `hideIcon` is the way to get a row with no icon.
   */
  icon?: { name?: KitIconName };
  hideIcon?: boolean;
  /** Shows a battery icon for `batteryLevel`, which is required then. */
  dynamicBattery?: boolean;
  batteryLevel?: number;
  backgroundColor?: KitColor;
  colorScheme?: KitColor;
}

/** An icon, a label and a value in a row. */
export const RadioWithInformationItem = memo(function RadioWithInformationItem(props: RadioWithInformationItemProps) {
  // The label is bold unless turned off, while the value is normal unless valueIsBold is set.
  const { label, labelIsBold = true, value = '', dynamicBattery, batteryLevel, colorScheme = 'black-100' } = props;
  // Checked before rendering, so a missing level throws even when `hideIcon` would have kept the
  // battery out of sight.
  if (dynamicBattery && batteryLevel === undefined) {
    throw new Error(
      '[RadioWithInformationItem | Error]: batteryLevel is required when used with dynamicBattery true and vice versa',
    );
  }
  // Shared by both kinds of icon, so labels line up across rows. The battery icon gets no variant
  // or handler and therefore stays a plain picture.
  const look = { width: 32, height: 32, color: colorScheme };
  const text = { lineHeight: '24px', colorScheme } as const;
  // The two sides share the width 3 to 1: in a row of 320 the label side gets 240 and the value
  // 80.
  return (
    <KitBox flexDirection="row" alignItems="center" backgroundColor={props.backgroundColor}>
      <KitBox flex={3} flexDirection="row" alignItems="center" gap="12px">
        {props.hideIcon ? null : dynamicBattery && batteryLevel ? (
          <DynamicBatteryIcon batteryLevel={batteryLevel} {...look} />
        ) : (
          <KitIcon name={props.icon?.name ?? 'iconProgramsLoadCapability'} {...look} />
        )}
        <KitTypography {...text} size={props.smallLabel ? '14px' : '16px'} weight={labelIsBold ? 'bold' : 'normal'}>
          {capitalizeFirstLetter(label)}
        </KitTypography>
      </KitBox>
      <KitBox flex={1} alignItems="flex-end">
        <KitTypography {...text} size="14px" weight={props.valueIsBold ? 'bold' : 'normal'} textAlign="right">
          {capitalizeFirstLetter(value)}
        </KitTypography>
      </KitBox>
    </KitBox>
  );
});

RadioWithInformationItem.displayName = 'RadioWithInformationItem';
