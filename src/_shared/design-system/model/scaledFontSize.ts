export interface ScaleLimits {
  /** The lowest factor that a size takes, however small the system's setting. */
  minScaleFactor?: number;
  maxScaleFactor?: number;
  /** In points; 0 means no bound. */
  maxFontSize?: number;
}

/** A size in whole points under the system's font scale, within limits. */
export function scaledFontSize(
  size: number,
  fontScale: number,
  { minScaleFactor = 0.8, maxScaleFactor = 2, maxFontSize = 0 }: ScaleLimits,
) {
  const scaled = size * Math.max(minScaleFactor, Math.min(fontScale, maxScaleFactor));
  return Math.round(maxFontSize ? Math.min(scaled, maxFontSize) : scaled);
}
