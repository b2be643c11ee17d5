/*
 * Offers the font tokens under their short names, without the common prefix. The result is kept in
 * the module and made anew when another `fonts` object arrives.
 */
import type { SemanticTokens } from './tokens/createSemanticTokens';

/**
 * Does for types what `slice` does below for values.
 */
type VariantOf<Key> = Key extends `kuv_sem_font_${infer Name}` ? Name : never;

/**
 * Follows the token keys, so a new font token is a new variant.
 */
export type FontVariant = VariantOf<keyof SemanticTokens['fonts']>;

export interface FontStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
}

type FontVariants = Readonly<Record<FontVariant, FontStyle>>;

/**
 * The last result and the `fonts` it was made from; they must be set together.
 */
let variants: FontVariants | undefined;
let made: SemanticTokens['fonts'] | undefined;

/** The style of every text variant, by its name. */
export function fontVariants({ fonts }: Pick<SemanticTokens, 'fonts'>): FontVariants {
  // Compares by identity: a changed value within the same object goes unnoticed. There's room for
  // one result, so switching between two sets rebuilds it each time.
  if (!variants || made !== fonts) {
    const entries = Object.entries(fonts).map(([key, style]) => [key.slice('kuv_sem_font_'.length), style]);
    variants = Object.fromEntries(entries) as FontVariants;
    made = fonts;
  }
  return variants;
}
