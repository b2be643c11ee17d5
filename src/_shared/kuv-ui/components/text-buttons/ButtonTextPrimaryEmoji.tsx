import { colors } from '@/_shared/design-system/model/legacyTheme';
import type { ButtonBaseProps } from './ButtonBase';
import { ColoredButton } from './ColoredButton';

/** For a ground on which the blue one would be too loud. */
export const ButtonTextPrimaryEmoji = (props: ButtonBaseProps) => (
  <ColoredButton {...props} backgroundColor={colors.solidWhite} color={colors.veniceBlu} />
);
