import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SliderScale } from '@/_shared/design-system/model/sliderScale';
import { TypedText } from '../visuals/TypedText';
import { writtenValue } from './model/sliderTexts';

export interface SliderFooterProps {
  scale: SliderScale;
  /** "m" stands for minutes, which are written as hours and minutes. */
  unit?: string;
  /** The names of the steps; the slider's values are then their indexes. */
  customTitles?: readonly string[];
  /** Names that stand under the scale in place of its ends. */
  stepsName?: readonly { name: string }[];
  textLabelStyle?: StyleProp<TextStyle>;
  customStyleMinMaxLabel?: StyleProp<ViewStyle>;
  customStyleText?: StyleProp<TextStyle>;
}

/** What stands under a slider: the names of its steps, or its two ends. */
export function SliderFooter(props: SliderFooterProps) {
  const { scale, unit = '', customTitles = [], stepsName, textLabelStyle, customStyleText } = props;
  if (customTitles.length > 0) {
    const last = customTitles.length - 1;
    return (
      <View style={styles.footer}>
        {customTitles.map((title, index) => (
          <TypedText
            // oxlint-disable-next-line react/no-array-index-key -- titles may be equal
            key={`label-${title}-${index}`}
            type="DESCRIPTION"
            style={[
              styles.title,
              last === 2 && styles.centralText,
              index === 0 && styles.firstTitle,
              index === last && styles.lastTitle,
              textLabelStyle,
            ]}
          >
            {title}
          </TypedText>
        ))}
      </View>
    );
  }
  if (stepsName && unit !== 'm') {
    return (
      <View style={styles.footer}>
        {stepsName.map(({ name }, index) => (
          <TypedText
            key={name}
            type="DESCRIPTION"
            numberOfLines={2}
            style={[styles.stepName, index === stepsName.length - 1 && styles.lastName]}
          >
            {name}
          </TypedText>
        ))}
      </View>
    );
  }
  return (
    <View style={[styles.footer, props.customStyleMinMaxLabel]}>
      {[scale.min, scale.max].map((end, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- the two ends may be equal
        <TypedText key={index} type="DESCRIPTION" style={customStyleText}>
          {unit === 'm' ? writtenValue(end, { unit }) : `${end}${unit}`}
        </TypedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { flex: 1, paddingHorizontal: 6, textAlign: 'center' },
  centralText: { paddingHorizontal: 12 },
  firstTitle: { marginLeft: -12, paddingHorizontal: 12, textAlign: 'left' },
  lastTitle: { marginRight: -12, paddingHorizontal: 12, textAlign: 'right' },
  stepName: { flexShrink: 1, marginTop: 10, marginBottom: 35 },
  lastName: { textAlign: 'right' },
});
