import type { SemanticTokens } from './tokens/createSemanticTokens';

interface Background {
  semanticColors: SemanticTokens['colors'];
  backgroundColor?: string;
  /** The key of a semantic colour. It may come from data, so it's a plain string. */
  backgroundColorKey?: string;
  fallback?: string;
}

/** The background of a row: a colour, else the one that a key names, else the fallback. */
export function fallbackBackgroundColor(background: Background): string | undefined {
  const { semanticColors, backgroundColor, backgroundColorKey, fallback = 'transparent' } = background;
  if (backgroundColor) return backgroundColor;
  const colors: Readonly<Record<string, string>> = semanticColors;
  return backgroundColorKey ? colors[backgroundColorKey] : fallback;
}
