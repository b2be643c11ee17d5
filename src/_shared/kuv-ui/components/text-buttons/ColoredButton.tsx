import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';

interface ColoredButtonProps extends ButtonBaseProps {
  backgroundColor: string;
  /** Of label and icon. */
  color: string;
}

/** A text button in the colours of its kind, which callers may still change. */
export const ColoredButton = ({
  backgroundColor,
  color,
  style,
  textStyle,
  iconStyle,
  ...button
}: ColoredButtonProps) => (
  <ButtonBase
    pressedLayer={color === colors.solidWhite ? 'light' : 'neutral'}
    {...button}
    style={[{ backgroundColor }, style]}
    textStyle={[{ color }, textStyle]}
    iconStyle={[{ color }, iconStyle]}
  />
);
