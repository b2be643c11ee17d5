import { colors } from '@/_shared/design-system/model/legacyColors';
import type { ButtonBaseProps } from './ButtonBase';
import { ColoredButton } from './ColoredButton';

/** The main action beside a blue one, or where blue has another meaning. */
export const ButtonTextDark = (props: ButtonBaseProps) => (
  <ColoredButton {...props} backgroundColor={colors.mineShaft} color={colors.solidWhite} />
);
