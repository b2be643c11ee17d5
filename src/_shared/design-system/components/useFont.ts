import { fontVariants, type FontStyle, type FontVariant } from '../model/fontVariants';
import type { ScaleLimits } from '../model/scaledFontSize';
import { useDesignSystem } from './DesignSystemProvider';
import { useSystemFontScale } from './useSystemFontScale';

interface FontOptions {
  variant: FontVariant;
  disableSystemScaling?: boolean;
  fontLimits?: ScaleLimits;
}

/** The style of a text variant at the size that the system's setting asks for. */
export function useFont({ variant, disableSystemScaling = false, fontLimits }: FontOptions): FontStyle {
  const { semanticTkn } = useDesignSystem();
  const { scaledFontSize } = useSystemFontScale();
  const style = fontVariants(semanticTkn)[variant];
  if (disableSystemScaling) return style;
  return {
    ...style,
    fontSize: scaledFontSize(style.fontSize, fontLimits),
    lineHeight: scaledFontSize(style.lineHeight, fontLimits),
  };
}
