/** A part of an SVG with its animation, in a form that browsers can play natively. */
export interface AnimationPart {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  /** The `transform-origin` for rotation and scaling. */
  origin?: string;
  /** Keyframes of CSS properties, each with its own easing. */
  frames?: PropertyIndexedKeyframes[];
}

/**
 * An animation file (Lottie), limited to what the app reads. The app's own files contain a version for browsers in
 * `meta`.
 */
export interface AnimationData {
  w: number;
  h: number;
  layers: readonly object[];
  meta?: { seconds?: number; parts?: AnimationPart[] };
}

export type AnimationSource = AnimationData | { uri: string };

/** The URL of a source, if it has one. */
export const addressOf = (source: object | undefined): string | undefined =>
  source && 'uri' in source && typeof source.uri === 'string' ? source.uri || undefined : undefined;
