import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { TypedText } from './TypedText';

interface CounterBadgeProps {
  value?: number | string;
  backgroundColor?: string;
  isTextBold?: boolean;
  customBadgeStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  px?: number;
  py?: number;
}

/** A number on a pill. Its form and the size of its text are the same everywhere. */
export function CounterBadge(props: CounterBadgeProps) {
  const { value, backgroundColor = colors.easternBlu, isTextBold, customBadgeStyle, customTextStyle } = props;
  const { px = 12, py = 2 } = props;
  return (
    <View style={styles.place}>
      <View style={[{ backgroundColor }, customBadgeStyle, styles.pill]}>
        <TypedText
          type="DESCRIPTION"
          style={[
            { paddingHorizontal: px, paddingVertical: py },
            customTextStyle,
            styles.text,
            isTextBold && { fontFamily: families.bold },
          ]}
        >
          {value}
        </TypedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  pill: { borderRadius: 16 },
  text: { fontFamily: families.regular, fontSize: 14, color: colors.solidWhite, textAlign: 'center' },
});
