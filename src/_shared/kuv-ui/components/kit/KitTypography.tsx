/*
 * Turns the text props of the kit into a React Native style and hands it to `TypedText` with the
 * remaining props. A prop that isn't given adds no style, which leaves that trait to `TypedText`.
 * Later entries win, so `uppercase` beats `capitalize`, and the caller's `style` beats them both.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { theme, type KitColor } from '@/_shared/design-system/model/kitTheme';
import { TypedText, type TypedTextProps } from '../visuals/TypedText';

/**
 * Pixels only, because `parseFloat` just drops the unit: "14px" becomes 14.
 */
type Pixels = `${number}px`;

interface KitTypographyProps extends Omit<TypedTextProps, 'color' | 'customStyle'> {
  size?: Pixels;
  lineHeight?: Pixels;
  weight?: 'normal' | 'bold' | 'extraBold';
  colorScheme?: KitColor;
  textAlign?: TextStyle['textAlign'];
  uppercase?: boolean;
  capitalize?: boolean;
  underline?: boolean;
}

const { regular, bold, bolder } = theme.fonts.families;
/**
 * A weight selects a font family and sets no `fontWeight`.
 */
const families = { normal: regular, bold, extraBold: bolder };

/** The text of the small kit: it takes pixel texts ("14px") and the kit's colour names ("black-100"). */
export function KitTypography(props: KitTypographyProps) {
  // `style` is taken out of `text`, so that it joins the end of the array instead of being passed
  // on separately.
  const { size, lineHeight, weight, colorScheme, textAlign, uppercase, capitalize, underline, style, ...text } = props;
  return (
    <TypedText
      {...text}
      style={[
        size && { fontSize: Number.parseFloat(size) },
        lineHeight && { lineHeight: Number.parseFloat(lineHeight) },
        weight && { fontFamily: families[weight] },
        colorScheme && { color: theme.colors[colorScheme] },
        textAlign && { textAlign },
        capitalize && styles.capitalized,
        uppercase && styles.uppercase,
        underline && styles.underlined,
        style,
      ]}
    />
  );
}

KitTypography.displayName = 'KitTypography';

const styles = StyleSheet.create({
  capitalized: { textTransform: 'capitalize' },
  uppercase: { textTransform: 'uppercase' },
  underlined: { textDecorationLine: 'underline' },
});
