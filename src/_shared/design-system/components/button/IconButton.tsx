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
  /** What the button does, for screen readers. */
  accessibilityLabel: string;
  accessibilityHint?: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** The icon's colour, if it isn't the variant's. */
  color?: string;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  /** True while a command is in progress. */
  isLoading?: boolean;
  /** Makes it a tab in a `tablist`, and tells whether its page is open. */
  isSelected?: boolean;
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
  isSelected,
  testID,
  ref,
}: IconButtonProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const colors = buttonVariants(semanticTkn)[isDisabled ? 'disabled' : variant];
  const { radius, padding, stroke } = iconButtonStyle(componentTkn)[size];
  // A fixed size, so that no container stretches it.
  const side = semanticTkn.icons.kuv_sem_icon_sm + 2 * padding;
  // A disabled ghost button keeps its transparent background.
  const backgroundColor = variant === 'ghost' ? 'transparent' : colors.backgroundColor;

  return (
    <CustomPressable
      accessibilityRole={isSelected === undefined ? 'button' : 'tab'}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ busy: isLoading, selected: isSelected }}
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
