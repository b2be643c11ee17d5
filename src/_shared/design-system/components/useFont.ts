import { fontVariants, type FontStyle, type FontVariant } from '../model/fontVariants';
import { maxScaleOf, type ScaleLimits } from '../model/scaledFontSize';
import { useDesignSystem } from './DesignSystemProvider';
import { useSystemFontScale } from './useSystemFontScale';

export interface FontOptions {
  variant: FontVariant;
  /** In points, instead of the variant's. Both grow with the system's font too. */
  fontSize?: number;
  lineHeight?: number;
  disableSystemScaling?: boolean;
  fontLimits?: ScaleLimits;
}

/** The style of a text variant at the size that the system's setting asks for. */
export function useFont(options: FontOptions): FontStyle {
  const { semanticTkn } = useDesignSystem();
  const { scaledFontSize } = useSystemFontScale();
  const style = fontVariants(semanticTkn)[options.variant];
  const { fontSize = style.fontSize, lineHeight = style.lineHeight, disableSystemScaling, fontLimits } = options;
  const limits = { maxScaleFactor: maxScaleOf(fontSize), ...fontLimits };
  const scaled = (size: number) => (disableSystemScaling ? size : scaledFontSize(size, limits));
  return { ...style, fontSize: scaled(fontSize), lineHeight: scaled(lineHeight) };
}
