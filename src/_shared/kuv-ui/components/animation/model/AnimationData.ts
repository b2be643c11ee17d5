/** A part of a drawing as a browser draws and moves it by itself. */
export interface AnimationPart {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  /** What it turns and grows around. */
  origin?: string;
  /** Keyframes of CSS properties, each with its own easing. */
  frames?: PropertyIndexedKeyframes[];
}

/** An animation file (Lottie), as far as the app reads it. Those of its own say in `meta` how a browser draws them. */
export interface AnimationData {
  w: number;
  h: number;
  layers: readonly object[];
  meta?: { seconds?: number; parts?: AnimationPart[] };
}

export type AnimationSource = AnimationData | { uri: string };

/** The address to load from, where there is one. */
export const addressOf = (source: object | undefined): string | undefined =>
  source && 'uri' in source && typeof source.uri === 'string' ? source.uri || undefined : undefined;
