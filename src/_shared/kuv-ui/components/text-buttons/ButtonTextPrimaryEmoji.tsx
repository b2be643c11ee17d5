/*
 * Gives `ColoredButton` a white ground, blue content and a thin outline from the design system's
 * secondary variant.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { buttonVariants } from '@/_shared/design-system/model/buttonVariants';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { ButtonBaseProps } from './ButtonBase';
import { ColoredButton } from './ColoredButton';

/** The second action beside a blue one, outlined like every secondary button. */
export function ButtonTextPrimaryEmoji({ style, ...button }: ButtonBaseProps) {
  // Read from the provider's tokens while rendering. The outline precedes `style`, so a caller can
  // remove it with a `borderWidth` of 0.
  const { borderColor } = buttonVariants(useDesignSystem().semanticTkn).secondary;
  return (
    <ColoredButton
      {...button}
      backgroundColor={colors.solidWhite}
      color={colors.veniceBlu}
      style={[{ borderWidth: 1, borderColor }, style]}
    />
  );
}
