/*
 * Draws the power button with a fixed icon and without a choice of variant. Its colours come from
 * the same table as those of the other buttons, its size and corners from its own tokens.
 */
import { buttonVariants } from '../../model/buttonVariants';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';

interface PowerButtonProps {
  onPress: () => void;
  /**
   * Required, because the icon is the button's only content and gives it no text.
   */
  accessibilityLabel: string;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
}

/** The large button that switches an appliance on. */
export function PowerButton({ onPress, accessibilityLabel, isDisabled = false, disabledReason }: PowerButtonProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // Either entry supplies background, icon and pressed colour together, so they stay matched when
  // `isDisabled` changes.
  const { backgroundColor, color, pressedBackground } =
    buttonVariants(semanticTkn)[isDisabled ? 'disabled' : 'primaryBrand'];
  // One size serves as width and height, which keeps the button square before its corners are
  // rounded.
  const { kuv_comp_powerButton_size: size, kuv_comp_powerButton_cornerRadius: borderRadius } = componentTkn.powerButton;

  return (
    <CustomPressable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      isDisabled={isDisabled}
      disabledReason={disabledReason}
      style={{
        width: size,
        height: size,
        borderRadius,
        backgroundColor,
        alignItems: 'center',
        justifyContent: 'center',
        alignSelf: 'center',
      }}
      pressableStyle={{ backgroundColor: pressedBackground, borderRadius }}
    >
      <IconMonochrome name="icon.cross.power-settings" size="power" color={color} />
    </CustomPressable>
  );
}

PowerButton.displayName = 'Button.Power';
