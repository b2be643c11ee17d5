import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** The props of a drawing's root element. */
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

/** Props that some icons use, and that are never passed to the root element. */
interface OwnProps {
  /** Width and height in one. */
  size?: number;
  /** The variant for rows and buttons: a square of `size` in a single `color`. */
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

/** The props of an icon. Those that it doesn't use are passed to the root element. */
export interface IconProps extends Omit<SvgProps, 'children' | 'style'>, OwnProps {
  /** `color` also sets the value of "currentColor". */
  style?: StyleProp<ViewStyle | TextStyle>;
}

/** The source of a layer's colour. A string is a colour itself, or "currentColor". */
export type Paint = string | PropertyPaint | FlagPaint;

/**
 * The colour that the caller passes. `or` replaces a missing or empty one, `orAbsent` only a missing one; without
 * either, nothing is painted.
 */
export interface PropertyPaint {
  from: 'color' | 'fill' | 'fillColor';
  or?: Paint;
  orAbsent?: string;
  /** The caller passes these names instead of colours. */
  names?: Readonly<Record<string, string>>;
  /** With `under`: the colour becomes a mix of these two. The lighter it is, the nearer the mix is to `over`; */
  over?: string;
  /** the darker it is, the nearer to `under`. */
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
  /** "asGiven": the caller's value, which is also set on the root element. */
  opacity?: number | 'asGiven';
  /** Whether the caller's `scale` is applied, from the corner of the canvas. */
  grows?: boolean;
  transform?: string;
  strokeDasharray?: string;
  strokeLinecap?: 'butt' | 'square';
}

/** How the props determine the size; by default each overwrites the icon's own. */
export type Sizing =
  /** `width` sets the height too. */
  | 'square'
  /** The height is one more than `width`. */
  | 'onePointHigher'
  /** `size` sets both. */
  | 'size';

/** An icon as the generator creates it from its row. */
export interface IconData {
  /** Undefined values mean the defaults of the root component. */
  width?: number;
  height?: number;
  viewBox?: string;
  sizing?: Sizing;
  /** The only props that are passed to the root element; without it all are. */
  takes?: readonly (keyof IconProps)[];
  /** Props that callers can't overwrite. */
  fixed?: Partial<IconProps>;
  layers: Layer[];
}

/** Rules for the kit's colour names: the one for a missing colour, for an absent one, or for all. */
export interface KitColorRule {
  or?: string;
  orAbsent?: string;
  always?: string;
}
