/*
 * Draws a radio mark with a text beside it and passes presses on with the button's `id`. It knows
 * nothing of its neighbours: the parent keeps the choice and must set `selected` on one button at
 * a time.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { TypedText } from '../visuals/TypedText';
import { ChoiceMark } from './ChoiceMark';

interface RadioButtonProps<Id> {
  /**
   * Handed back to `onPress` as it is, so several buttons can share one handler.
   */
  id?: Id;
  /** A key, or a text as it is. */
  value?: string | number;
  /** Stands above `value`. */
  title?: string;
  selected?: boolean;
  onPress?: (id?: Id) => void;
  radioColor?: string;
  radioStyle?: StyleProp<TextStyle>;
}

/** One choice of several that exclude each other. */
export function RadioButton<Id>(props: RadioButtonProps<Id>) {
  // `title` takes the place of `value` and isn't translated. Because of `??`, even an empty title
  // wins. A numeric `value` such as 5 is turned into '5' before it goes to `translate`.
  const { id, value = '', title, selected = false, onPress, radioColor = colors.mineShaft, radioStyle } = props;
  return (
    <CustomPressable
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      onPress={() => onPress?.(id)}
      style={styles.row}
      pressableStyle={styles.pressed}
    >
      <ChoiceMark kind="radio" selected={selected} style={[{ color: radioColor }, radioStyle]} />
      <TypedText type="DESCRIPTION" style={styles.title}>
        {title ?? translate(String(value))}
      </TypedText>
    </CustomPressable>
  );
}

/**
 * `title` shrinks so that a long text wraps beside the mark.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingVertical: 10 },
  pressed: { borderRadius: 8, backgroundColor: colors.lightGrayAlpha2 },
  title: { flexShrink: 1 },
});
