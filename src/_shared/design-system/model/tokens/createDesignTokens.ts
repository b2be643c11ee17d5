import { createComponentTokens } from './createComponentTokens';
import { createPrimitiveTokens } from './createPrimitiveTokens';
import { createSemanticTokens } from './createSemanticTokens';
import type { ColorMode } from './semanticColors';

/** The three layers of tokens. Components memoise on their reference, so create them only once per colour mode. */
export function createDesignTokens(mode: ColorMode) {
  const primitiveTkn = createPrimitiveTokens();
  const semanticTkn = createSemanticTokens({ mode, primitiveTokens: primitiveTkn });
  return { primitiveTkn, semanticTkn, componentTkn: createComponentTokens(semanticTkn) };
}
