/*
 * Translates the older props into those of `Box`, which does the drawing. Pixel strings become
 * numbers, colour names are looked up in the kit's theme, and other values pass through unchanged.
 */
import { theme, type KitColor } from '../../model/kitTheme';
import { shadows } from '../../model/legacyTheme';
import { Box, type BoxProps } from '../Box';

type Pixels = `${number}px`;
type ColorName = 'backgroundColor' | 'borderColor';

type KitBoxProps = {
  /**
   * Only props that accept any number also take a pixel string.
   */
  [Name in Exclude<keyof BoxProps, ColorName | 'borderRadius'>]?: number extends BoxProps[Name]
    ? BoxProps[Name] | Pixels
    : BoxProps[Name];
} & {
  [Name in ColorName]?: KitColor;
} & {
  borderRadius?: Pixels | number | 'circle';
  /** A colour from external data. It takes precedence over `backgroundColor`. */
  backgroundColorFromExternalResource?: string;
  hasShadow?: boolean;
};

/**
 * Matches "12px" and "-4.5px", but not "50%" or "auto", which therefore stay strings.
 */
const isPixels = (value: unknown): value is Pixels => typeof value === 'string' && /^-?[\d.]+px$/.test(value);

/** The older box component: it takes sizes as strings ("12px") and named colours ("grey-300"). */
export function KitBox({
  hasShadow,
  backgroundColor,
  backgroundColorFromExternalResource,
  borderColor,
  borderRadius,
  style,
  ...props
}: KitBoxProps) {
  // A radius of "8px" becomes 8 here, while 'circle' passes through and is replaced by the later
  // spread below, so the order of the two matters.
  const lengths = Object.entries({ ...props, borderRadius }).map(([name, value]) => [
    name,
    isPixels(value) ? Number.parseFloat(value) : value,
  ]);
  return (
    <Box
      {...(Object.fromEntries(lengths) as BoxProps)}
      {...(borderRadius === 'circle' && { borderRadius: theme.borderRadius.circle })}
      backgroundColor={backgroundColorFromExternalResource || (backgroundColor && theme.colors[backgroundColor])}
      borderColor={borderColor && theme.colors[borderColor]}
      style={[hasShadow && shadows.little, style]}
    />
  );
}
