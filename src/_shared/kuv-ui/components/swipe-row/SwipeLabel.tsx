import type { StyleProp, TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TypedText } from '../visuals/TypedText';

/** A label or a text that stands for an icon. */
export const SwipeLabel = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) =>
  text ? (
    <TypedText type="UPPERCASE_DESCRIPTION_BOLD" customStyle={[{ color: colors.solidWhite }, style]}>
      {text}
    </TypedText>
  ) : null;
