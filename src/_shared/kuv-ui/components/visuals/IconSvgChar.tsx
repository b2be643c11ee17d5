import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { pictureOf } from '@/_shared/design-system/model/pictureOf';
import { getIconList, type NamedIcon } from '@/media/icons/getIconList';
import type { IconProps } from '@/media/icons/model/IconData';
import { Glyph, isGlyph } from './Glyph';
import type { IconName } from './model/IconName';

export interface IconSvgCharProps {
  iconName?: IconName;
  /** A finished drawing. */
  svgName?: ReactNode;
  /** A drawing that takes size and colour. */
  SvgElement?: ComponentType<IconProps>;
  style?: StyleProp<TextStyle>;
  /** A colour, or a colour name of the kit. The colour in a glyph's `style` takes precedence. */
  color?: string;
  width?: number;
  opacity?: number;
  svgElementContainerStyle?: StyleProp<ViewStyle>;
  svgElementStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const kitColors: Readonly<Record<string, string>> = theme.colors;
const colorOf = (name?: string) => (name && Object.hasOwn(kitColors, name) ? kitColors[name] : name);

function Content({ iconName, svgName, SvgElement, style, color, width, opacity = 1, ...props }: IconSvgCharProps) {
  const { svgElementContainerStyle, svgElementStyle, accessibilityLabel = '', testID } = props;
  const paint = colorOf(color);
  if (isGlyph(iconName)) {
    const given = { ...(paint && { color: paint }), ...(width && { fontSize: width }) };
    return <Glyph name={iconName} style={[given, style]} accessibilityLabel={accessibilityLabel} testID={testID} />;
  }
  const element = { ...pictureOf(accessibilityLabel), testID };
  if (SvgElement && !svgName) {
    return (
      <View {...element} style={[styles.drawing, svgElementContainerStyle]}>
        <SvgElement style={[styles.centred, style, svgElementStyle]} color={paint} width="100%" height="100%" />
      </View>
    );
  }
  if (!svgName && !iconName) return null;
  // Data may contain an unknown name: then nothing is shown.
  const drawing = svgName ?? getIconList(width, paint, opacity)[iconName as NamedIcon];
  return (
    <View {...element} style={[style as StyleProp<ViewStyle>, styles.centred]}>
      {drawing}
    </View>
  );
}

/** An icon of the older screens: a glyph, a drawing from the props, or a vector icon by its name, in this order. */
export const IconSvgChar = (props: IconSvgCharProps) => (
  <View>
    <Content {...props} />
  </View>
);

const styles = StyleSheet.create({
  drawing: { width: 34, height: 34 },
  centred: { alignItems: 'center' },
});
