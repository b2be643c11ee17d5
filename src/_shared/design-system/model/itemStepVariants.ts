/*
 * Looks up the background and foreground of a step's number for each variant, building the token
 * names from the variant's name.
 */
import type { ComponentTokens } from './tokens/createComponentTokens';

/**
 * These names are part of the token keys, so renaming one requires renaming its tokens.
 */
export type ItemStepVariant = 'basic' | 'error' | 'badge' | 'success';

interface Tokens {
  componentTokens: Pick<ComponentTokens, 'item'>;
}

/** The colours of a step's number. */
export function itemStepVariants({
  componentTokens: { item },
}: Tokens): Readonly<Record<ItemStepVariant, { backgroundColor: string; color: string }>> {
  // For 'error' it reads `kuv_comp_itemStepVariant_error_background` and the matching
  // `_foreground`. The compiler checks these names, as the parameter is a union and not a plain
  // string.
  const colorsOf = (variant: ItemStepVariant) => ({
    backgroundColor: item[`kuv_comp_itemStepVariant_${variant}_background`],
    color: item[`kuv_comp_itemStepVariant_${variant}_foreground`],
  });
  return {
    basic: colorsOf('basic'),
    error: colorsOf('error'),
    badge: colorsOf('badge'),
    success: colorsOf('success'),
  };
}
