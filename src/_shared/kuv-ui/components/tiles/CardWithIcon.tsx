/*
 * Draws a card that acts as a checkbox if it has an `onPress` and is a plain view otherwise. Both
 * forms share the same box and content, and the caller holds the selection.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Btn, type BtnProps } from '../text-buttons/Btn';

interface CardWithIconProps extends BtnProps {
  selected?: boolean;
  /** Cards have no gradient: the last colour is used. */
  selectedGradientColors?: readonly string[];
  disabledGradientColors?: readonly string[];
  /**
   * A minimum, so taller content stretches the card.
   */
  height?: number;
  /** Has no effect: cards have no shadow. */
  shadowDisabled?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card to choose from others, or without `onPress` a plain one, which may hold controls. */
export function CardWithIcon(props: CardWithIconProps) {
  const { selected = false, selectedGradientColors = [colors.veniceBlu], disabledGradientColors, height } = props;
  const { contentContainerStyle, testID, style, children, ...button } = props;
  // `selected` goes before `disabled`, so a card that is both takes the selected colour. The next
  // line picks the last entry, blue from red and blue; a missing or empty list gives white.
  const fill = selected ? selectedGradientColors : button.disabled ? disabledGradientColors : undefined;
  const box = [styles.card, { minHeight: height, backgroundColor: fill?.at(-1) ?? colors.solidWhite }, style];
  const content = (
    <View testID={testID} style={[styles.content, contentContainerStyle]}>
      {children}
    </View>
  );
  if (!button.onPress) return <View style={box}>{content}</View>;
  // Callers can replace the role and state, which come before the spread, but not the pressed
  // layer or the box after it.
  return (
    <Btn
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      {...button}
      pressedLayer={selected ? 'light' : 'neutral'}
      style={box}
    >
      {content}
    </Btn>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', marginVertical: 0, borderRadius: 10 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 12 },
});
