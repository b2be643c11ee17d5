import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** What the root of a drawing takes. */
export interface SvgProps {
  width?: number | string | null;
  height?: number | string | null;
  viewBox?: string;
  preserveAspectRatio?: string;
  opacity?: number | string;
  fillOpacity?: number | string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** What only some icons read, and never their root. */
interface OwnProps {
  /** Width and height in one. */
  size?: number;
  /** As rows and buttons show it: a square of `size`, all in `color`. */
  isPlain?: boolean;
  color?: string | null;
  fill?: string | null;
  fillColor?: string;
  scale?: number;
  disabled?: boolean;
  reversed?: boolean;
  colored?: boolean;
  editMode?: boolean;
  showDot?: boolean;
  dot?: boolean;
  hideCircle?: boolean;
}

/** What callers may give an icon. What it doesn't read itself goes to the root of its drawing. */
export interface IconProps extends Omit<SvgProps, 'children' | 'style'>, OwnProps {
  /** Its `color` is the current colour of the icons that follow one. */
  style?: StyleProp<ViewStyle | TextStyle>;
}

/** Where a layer takes its colour from. A text is a colour itself, or "currentColor". */
export type Paint = string | PropertyPaint | FlagPaint;

/**
 * The colour that the caller gives. `or` stands in for a missing or empty one, `orAbsent` for a missing one only;
 * without either, nothing is painted.
 */
export interface PropertyPaint {
  from: 'color' | 'fill' | 'fillColor';
  or?: Paint;
  orAbsent?: string;
  /** The caller doesn't give colours but these names. */
  names?: Readonly<Record<string, string>>;
  /** The lighter the given colour, the more it gives way to this one, */
  over?: string;
  /** or the darker it is, to this one. */
  under?: string;
}

/** The colour of the first flag that is set. */
export interface FlagPaint {
  when: Partial<Record<keyof OwnProps, string>>;
  or: Paint;
}

/** Part of a drawing: an area, lines or both. */
export interface Layer {
  area?: string;
  lines?: string;
  lineWidth?: number;
  paint: Paint;
  /** The colour of the lines, where it differs from the area's. */
  linePaint?: Paint;
  /** "asGiven": the caller's, which the root has too. */
  opacity?: number | 'asGiven';
  /** The caller's `scale` enlarges it from the corner of the canvas. */
  grows?: boolean;
  transform?: string;
  strokeDasharray?: string;
  strokeLinecap?: 'butt' | 'square';
}

/** How a caller's properties set the size; by default each replaces the icon's own. */
export type Sizing =
  /** `width` sets the height too. */
  | 'square'
  /** The height is one more than `width`. */
  | 'onePointHigher'
  /** `size` sets both. */
  | 'size';

/** An icon as the generator makes it from its row. */
export interface IconData {
  /** Size and viewBox are absent where the root's own hold. */
  width?: number;
  height?: number;
  viewBox?: string;
  sizing?: Sizing;
  /** The only properties that reach the root; without it all do. */
  takes?: readonly (keyof IconProps)[];
  /** What callers can't change. */
  fixed?: Partial<IconProps>;
  layers: Layer[];
}

/** The kit's colour names: which one an icon takes instead of a missing or an absent one, or always. */
export interface KitColorRule {
  or?: string;
  orAbsent?: string;
  always?: string;
}
