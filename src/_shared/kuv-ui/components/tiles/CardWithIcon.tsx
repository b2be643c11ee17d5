import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, shadows } from '@/_shared/design-system/model/legacyTheme';
import { Btn, type BtnProps } from '../text-buttons/Btn';
import { gradientFill } from '../visuals/gradientFill';

interface CardWithIconProps extends BtnProps {
  selected?: boolean;
  selectedGradientColors?: readonly string[];
  disabledGradientColors?: readonly string[];
  height?: number;
  shadowDisabled?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card to choose from others, or without `onPress` a plain one, which may hold controls. */
export function CardWithIcon(props: CardWithIconProps) {
  const { selected = false, selectedGradientColors = usual, disabledGradientColors, height, shadowDisabled } = props;
  const { contentContainerStyle, testID, style, children, ...button } = props;
  const fill = selected ? selectedGradientColors : button.disabled ? disabledGradientColors : undefined;
  const box = [styles.card, { minHeight: height }, !shadowDisabled && shadows.little, gradientFill(fill), style];
  const content = (
    <View testID={testID} style={[styles.content, contentContainerStyle]}>
      {children}
    </View>
  );
  if (!button.onPress) return <View style={box}>{content}</View>;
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

const usual = [colors.niceBlue, colors.veniceBlu];

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', marginVertical: 0, borderRadius: 10, backgroundColor: colors.solidWhite },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 12 },
});
