export interface ScaleLimits {
  /** The minimum scale factor, however small the system's setting is. */
  minScaleFactor?: number;
  maxScaleFactor?: number;
  /** In points; 0 means no limit. */
  maxFontSize?: number;
}

/** How far a text of this size grows. Headings are large already: a word of theirs has to fit on a line. */
export const maxScaleOf = (size: number) => Math.min(2, 1 + 18 / size);

/** A font size in whole points, scaled by the system's font scale within limits. */
export function scaledFontSize(
  size: number,
  fontScale: number,
  { minScaleFactor = 0.8, maxScaleFactor = 2, maxFontSize = 0 }: ScaleLimits,
) {
  const scaled = size * Math.max(minScaleFactor, Math.min(fontScale, maxScaleFactor));
  return Math.round(maxFontSize ? Math.min(scaled, maxFontSize) : scaled);
}
