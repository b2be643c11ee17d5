import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';
import { TypedText } from '../visuals/TypedText';
import { TextInputWithLabelStyle } from './TextInputWithLabelStyle';

interface InputLabelProps {
  label: string;
  /** Shown larger, in the place of the text, while the field is empty. */
  isResting: boolean;
  isMandatory?: boolean;
  mandatoryStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** The scale and the vertical offset of a label in that state. */
const GROWTH =
  TextInputWithLabelStyle.inputLabelFocused.fontSize / TextInputWithLabelStyle.animatedLabelFocused.fontSize;
const WAY = 10;

/** The label of a field. It's hidden from screen readers, since the field already has it as its name. */
export function InputLabel(props: InputLabelProps) {
  const { label, isResting, isMandatory, mandatoryStyle, numberOfLines, style } = props;
  const isRightToLeft = useIsRightToLeft();
  const rest = useSharedValue(Number(isResting));
  useEffect(() => {
    rest.set(withTiming(Number(isResting), { duration: 150 }));
  }, [isResting, rest]);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: rest.get() * WAY }, { scale: 1 + rest.get() * (GROWTH - 1) }],
  }));
  return (
    <Animated.View
      aria-hidden
      style={[TextInputWithLabelStyle.labelContainer, styles.label, isRightToLeft && styles.rtl, place]}
    >
      <TypedText numberOfLines={numberOfLines} style={style}>
        {label}
        {isMandatory && <TypedText style={[TextInputWithLabelStyle.redText, mandatoryStyle]}> *</TypedText>}
      </TypedText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { transformOrigin: 'left center', pointerEvents: 'none' },
  rtl: { transformOrigin: 'right center' },
});
