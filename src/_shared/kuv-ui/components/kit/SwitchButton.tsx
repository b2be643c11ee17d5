/*
 * Narrows `BaseSwitch` to five optional props and gives it the size and colour of the kit.
 */
import { memo } from 'react';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { BaseSwitch, type BaseSwitchProps } from '../BaseSwitch';

type SwitchButtonProps = Partial<
  Pick<BaseSwitchProps, 'value' | 'onValueChange' | 'disabled' | 'testID' | 'accessibilityLabel'>
>;

/** The switch of the small kit. */
export const SwitchButton = memo(function SwitchButton({ value = false, ...props }: SwitchButtonProps) {
  // The value is the caller's to keep. The fixed props follow the spread, so they can't be
  // overridden.
  return <BaseSwitch {...props} value={value} circleSize={20} activeColor={theme.colors['blue-100']} />;
});

SwitchButton.displayName = 'SwitchButton';
