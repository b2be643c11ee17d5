import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';

interface ChoiceMarkProps {
  kind: 'checkbox' | 'radio';
  selected: boolean;
  /** Its `color` is the mark's. */
  style?: StyleProp<TextStyle>;
}

/** The mark of a box or radio button, as the newer screens have it. */
export function ChoiceMark({ kind, selected, style }: ChoiceMarkProps) {
  const { color, fontSize, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={box as ViewStyle}>
      <IconMonochrome
        name={`icon.common.icon-${kind}-${selected ? 'filled' : 'blank'}`}
        size={fontSize && fontSize > 50 ? 'md' : 'sm'}
        color={color as string}
      />
    </View>
  );
}
