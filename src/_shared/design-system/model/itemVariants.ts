import type { ComponentTokens } from './tokens/createComponentTokens';

export type ItemVariant = 'standard' | 'destructive' | 'warning' | 'success';

export interface ItemColors {
  backgroundColor: string;
  /** The colour of texts and icons. */
  color: string;
  /** The colour of the overlay while it's pressed. */
  pressedBackground: string;
}

interface Tokens {
  componentTokens: Pick<ComponentTokens, 'item'>;
}

/** The colours of rows. A disabled row has the same ones for every variant. */
export function itemVariants({
  componentTokens: { item },
}: Tokens): Readonly<Record<ItemVariant, ItemColors & { disabled: ItemColors }>> {
  const colorsOf = (variant: ItemVariant | 'disabled'): ItemColors => ({
    backgroundColor: item[`kuv_comp_itemVariant_${variant}_background`],
    color: item[`kuv_comp_itemVariant_${variant}_foreground`],
    pressedBackground: item[`kuv_comp_itemVariant_${variant}_pressedStateLayer`],
  });
  const disabled = colorsOf('disabled');
  return {
    standard: { ...colorsOf('standard'), disabled },
    destructive: { ...colorsOf('destructive'), disabled },
    warning: { ...colorsOf('warning'), disabled },
    success: { ...colorsOf('success'), disabled },
  };
}
