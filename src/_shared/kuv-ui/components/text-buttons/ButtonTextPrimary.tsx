import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import type { ButtonBaseProps } from './ButtonBase';
import { ColoredButton } from './ColoredButton';

interface ButtonTextPrimaryProps extends ButtonBaseProps {
  withShadow?: boolean;
}

/** The main action of a page. It alone decides on its shadow, whatever its style says. */
export const ButtonTextPrimary = ({ withShadow = false, style, ...button }: ButtonTextPrimaryProps) => (
  <ColoredButton
    {...button}
    backgroundColor={colors.veniceBlu}
    color={colors.solidWhite}
    style={[style, shadows[withShadow ? 'medium' : 'none']]}
  />
);
