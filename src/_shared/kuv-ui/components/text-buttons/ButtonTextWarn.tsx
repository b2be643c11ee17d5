import { colors } from '@/_shared/design-system/model/legacyColors';
import type { ButtonBaseProps } from './ButtonBase';
import { ColoredButton } from './ColoredButton';

/** For what can't be undone. */
export const ButtonTextWarn = (props: ButtonBaseProps) => (
  <ColoredButton {...props} backgroundColor={colors.thunderbird} color={colors.solidWhite} />
);
