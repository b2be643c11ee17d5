/*
 * Derives the semantic layer from the primitive one, grouped by kind of value. Only the colours
 * depend on the colour mode. The other groups take just the primitives, and the types below follow
 * from what the function returns.
 */
import type { PrimitiveTokens } from './createPrimitiveTokens';
import { semanticColors, type ColorMode } from './semanticColors';
import {
  semanticBorders,
  semanticGrid,
  semanticIcon,
  semanticIllustration,
  semanticSize,
  semanticSpacing,
} from './semanticDimensions';
import { semanticFonts } from './semanticFonts';

export function createSemanticTokens({ mode, primitiveTokens }: { mode: ColorMode; primitiveTokens: PrimitiveTokens }) {
  // Builds a new object on each call, so callers that compare references have to keep the result.
  return {
    colors: semanticColors({ mode, primitiveTokens }),
    borders: semanticBorders({ primitiveTokens }),
    fonts: semanticFonts({ primitiveTokens }),
    spacing: semanticSpacing({ primitiveTokens }),
    icons: semanticIcon({ primitiveTokens }),
    illustrations: semanticIllustration({ primitiveTokens }),
    sizes: semanticSize({ primitiveTokens }),
    grid: semanticGrid({ primitiveTokens }),
  };
}

export type SemanticTokens = ReturnType<typeof createSemanticTokens>;
/** The full key of a semantic colour. Some keys come from data. */
export type SemanticColorKey = keyof SemanticTokens['colors'];
/**
 * Picks the radii out of the borders, which also hold weights such as `kuv_sem_border_weight_1`.
 */
export type SemanticRadiusKey = Extract<keyof SemanticTokens['borders'], `kuv_sem_border_radius_${string}`>;
