/*
 * Draws a button that holds nothing but an icon. The variant, or the disabled state, picks a set
 * of colours, the component tokens give corners and padding, and CustomPressable receives the
 * press handler together with the disabled state and its reason.
 */
import { StyleSheet } from 'react-native';
import type { AnyIcon } from '../../model/AnyIcon';
import { buttonVariants, type ButtonVariant } from '../../model/buttonVariants';
import { shadowStyle } from '../../model/shadowStyle';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';

interface FloatingActionButtonProps {
  iconMonochromeName: AnyIcon;
  onPress: () => void;
  variant?: ButtonVariant;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  /**
   * The button shows no text, so its name for screen readers has to be given here.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A round button that floats above the page. */
export function FloatingActionButton({
  iconMonochromeName,
  onPress,
  variant = 'primaryBrand',
  isDisabled = false,
  disabledReason,
  accessibilityLabel,
  accessibilityHint,
}: FloatingActionButtonProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // The disabled state wins over the variant: a disabled 'primaryBrand' button looks up 'disabled'
  // and takes all three colours from there.
  const { backgroundColor, color, pressedBackground } = buttonVariants(semanticTkn)[isDisabled ? 'disabled' : variant];
  // Used for the button and for its pressed layer, whose corners would otherwise differ from the
  // button's.
  const borderRadius = componentTkn.floatingActionButton.kuv_comp_fab_cornerRadius;

  return (
    <CustomPressable
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      isDisabled={isDisabled}
      disabledReason={disabledReason}
      style={[
        styles.button,
        {
          backgroundColor,
          borderRadius,
          padding: componentTkn.floatingActionButton.kuv_comp_fab_padding,
        },
        shadowStyle({
          color: semanticTkn.colors.kuv_sem_color_elevation_shadowHigh,
          y: 4,
          opacity: 0.2,
          radius: 8,
          elevation: 6,
        }),
      ]}
      pressableStyle={{ backgroundColor: pressedBackground, borderRadius }}
    >
      <IconMonochrome name={iconMonochromeName} size="md" color={color} />
    </CustomPressable>
  );
}

FloatingActionButton.displayName = 'Button.FloatingAction';

/**
 * `alignSelf` keeps a column from stretching the button to its full width, as no width is set.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-start' },
});
