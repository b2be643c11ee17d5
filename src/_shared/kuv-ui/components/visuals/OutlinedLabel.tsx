/*
 * Draws a text in a bordered chip with rounded corners. Caller styles are merged between the
 * defaults and the fixed styles, so the order in each style array decides what a caller can
 * change.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { TypedText } from './TypedText';

interface OutlinedLabelProps {
  text?: string;
  backgroundColor?: string;
  textColor?: string;
  borderColor?: string;
  isTextBold?: boolean;
  customChipStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  px?: number;
  py?: number;
}

/** A short text on a small chip with an outline. */
export function OutlinedLabel(props: OutlinedLabelProps) {
  // `borderColor` falls back to `textColor`, which must therefore be destructured before it. A
  // label with neither gets the same default colour for both.
  const { text, backgroundColor, textColor = colors.whiteAlpha1, borderColor = textColor, isTextBold } = props;
  const { customChipStyle, customTextStyle, px = 4, py = 0 } = props;
  return (
    <View style={styles.place}>
      <View style={[{ backgroundColor, borderColor, borderWidth: 1 }, customChipStyle, styles.chip]}>
        <TypedText
          type="DESCRIPTION"
          style={[
            { color: textColor, paddingHorizontal: px, paddingVertical: py },
            customTextStyle,
            styles.text,
            isTextBold && { fontFamily: families.bold },
          ]}
        >
          {text}
        </TypedText>
      </View>
    </View>
  );
}

/**
 * `chip` and `text` come after the custom styles: callers can change colours, border width and
 * padding, but not the radius of 8 or the font size of 14. The bold family comes later still, as
 * it has to replace the regular one.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  chip: { flexGrow: 1, alignSelf: 'flex-start', justifyContent: 'center', borderRadius: 8 },
  text: { fontFamily: families.regular, fontSize: 14, textAlign: 'center' },
});
