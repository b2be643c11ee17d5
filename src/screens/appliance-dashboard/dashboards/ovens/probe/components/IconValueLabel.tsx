/*
 * Lays out an icon next to two lines of text, with default styles that a caller can replace one by
 * one. The component is memoized and has no state, so what it shows depends on its props alone.
 */
import { memo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar, type IconSvgCharProps } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';

interface IconValueLabelProps {
  title: string;
  value: string;
  /**
   * Compared by reference like the other props. An object written inline in the parent is new on
   * each render and makes this one render again too.
   */
  icon: Pick<IconSvgCharProps, 'iconName' | 'svgName'>;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** An icon, and beside it a title over its value. */
export const IconValueLabel = memo(function IconValueLabel(props: IconValueLabelProps) {
  // A given style replaces the default instead of being merged with it. A `titleStyle` with only a
  // colour therefore loses the font family and the size of 12. The icon's style works the same
  // way.
  const { containerStyle = styles.row, titleStyle = styles.title, valueStyle = styles.value } = props;
  return (
    <View style={containerStyle}>
      <IconSvgChar {...props.icon} style={props.iconStyle ?? styles.icon} />
      <View>
        <Text style={titleStyle}>{props.title}</Text>
        <Text style={valueStyle}>{props.value}</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { fontSize: 24, color: colors.mineShaft },
  title: { fontFamily: families.regular, fontSize: 12, color: colors.mineShaft },
  value: { fontFamily: families.bold, fontSize: 16, color: colors.mineShaft },
});
