import type { ComponentTokens } from './tokens/createComponentTokens';

export type ItemVariant = 'standard' | 'destructive' | 'warning' | 'success';

export interface ItemColors {
  backgroundColor: string;
  /** Of texts and icons. */
  color: string;
  /** Of the layer that lies over the row while it's pressed. */
  pressedBackground: string;
}

interface Tokens {
  componentTokens: Pick<ComponentTokens, 'item'>;
}

/** The colours of rows, and those that a disabled one takes whatever its variant. */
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
