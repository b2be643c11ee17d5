import { StyleSheet } from 'react-native';
import type { AnyIcon } from '../../model/AnyIcon';
import { iconButtonStyle, type ButtonSize } from '../../model/buttonStyles';
import { buttonVariants, type ButtonVariant } from '../../model/buttonVariants';
import { CustomPressable, type CustomPressableProps } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Spinner } from '../Spinner';

export interface IconButtonProps {
  iconMonochromeName: AnyIcon;
  onPress: () => void;
  /** What the button does, for those who don't see the icon. */
  accessibilityLabel: string;
  accessibilityHint?: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** Of the icon, where the variant's doesn't fit. */
  color?: string;
  isDisabled?: boolean;
  /** Told to whoever presses it while it's disabled. */
  disabledReason?: string;
  /** While a command is on its way. */
  isLoading?: boolean;
  testID?: string;
  ref?: CustomPressableProps['ref'];
}

export function IconButton({
  iconMonochromeName,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  variant = 'ghost',
  size = 'md',
  color,
  isDisabled = false,
  disabledReason,
  isLoading = false,
  testID,
  ref,
}: IconButtonProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const colors = buttonVariants(semanticTkn)[isDisabled ? 'disabled' : variant];
  const { radius, padding, stroke } = iconButtonStyle(componentTkn)[size];
  // A side of its own, so that no container stretches it.
  const side = semanticTkn.icons.kuv_sem_icon_sm + 2 * padding;
  // A disabled icon on the bare page stays without a plate.
  const backgroundColor = variant === 'ghost' ? 'transparent' : colors.backgroundColor;

  return (
    <CustomPressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ busy: isLoading }}
      testID={testID}
      ref={ref}
      onPress={onPress}
      isDisabled={isDisabled || isLoading}
      disabledReason={isLoading ? undefined : disabledReason}
      style={[
        styles.button,
        {
          backgroundColor,
          borderColor: colors.borderColor,
          borderWidth: colors.borderColor ? stroke : 0,
          borderRadius: radius,
          width: side,
          height: side,
        },
      ]}
      pressableStyle={{ backgroundColor: colors.pressedBackground, borderRadius: radius }}
    >
      {isLoading ? (
        <Spinner color={colors.color} />
      ) : (
        <IconMonochrome
          name={iconMonochromeName}
          size="sm"
          color={isDisabled ? colors.color : (color ?? colors.color)}
        />
      )}
    </CustomPressable>
  );
}

IconButton.displayName = 'Button.Icon';

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
