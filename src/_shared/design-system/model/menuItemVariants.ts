import type { SemanticTokens } from './tokens/createSemanticTokens';

export type MenuItemVariant = 'standard' | 'destructive';

interface MenuItemColors {
  /** Of text and icon. */
  color: string;
  pressedBackground: string;
}

/** The colours of the rows of a menu, and those that a disabled row takes. */
export function menuItemVariants({
  colors,
}: Pick<SemanticTokens, 'colors'>): Readonly<Record<MenuItemVariant, MenuItemColors & { disabled: MenuItemColors }>> {
  const disabled = { color: colors.kuv_sem_color_state_disabled, pressedBackground: 'transparent' };
  return {
    standard: {
      color: colors.kuv_sem_color_onSurface_primary,
      pressedBackground: colors.kuv_sem_color_stateLayer_neutral,
      disabled,
    },
    destructive: {
      color: colors.kuv_sem_color_state_error,
      pressedBackground: colors.kuv_sem_color_stateLayer_danger,
      disabled,
    },
  };
}
