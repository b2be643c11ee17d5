/*
 * Assigns a set of colours to each kind of button. The table is built from the semantic colours on
 * each call, and the return type demands an entry for every member of `ButtonVariant`, so a new
 * kind doesn't compile until it has colours. Being disabled is a variant of its own here, not a
 * flag on the others: a disabled button loses the colours of its kind.
 */
import type { SemanticTokens } from './tokens/createSemanticTokens';

/**
 * Three of these names, `primaryBrand`, `primaryNeutral` and `primary`, lead to the same colours.
 */
export type ButtonVariant =
  | 'primaryBrand'
  /** Blue as well: the main action looks the same on every screen. */
  | 'primaryNeutral'
  | 'secondary'
  | 'ghost'
  | 'outlined'
  | 'dangerPrimary'
  | 'dangerGhost'
  | 'dark'
  | 'disabled'
  /** The same as "primaryNeutral". */
  | 'primary';

/**
 * The colours for one variant, both at rest and while pressed.
 */
export interface ButtonColors {
  /**
   * May be 'transparent', as for the ghost and outlined variants, where the page shows through.
   */
  backgroundColor: string;
  /** The colour of label and icon. */
  color: string;
  /** The colour of the overlay while it's pressed. */
  pressedBackground: string;
  /**
   * Set for `secondary` and `outlined`; the other variants have no such key.
   */
  borderColor?: string;
}

/** The colours of every kind of button. */
export function buttonVariants({
  colors,
}: Pick<SemanticTokens, 'colors'>): Readonly<Record<ButtonVariant, ButtonColors>> {
  // One object that three variants share, so it mustn't be changed in place. `dark` copies it and
  // replaces only the background.
  const primary = {
    backgroundColor: colors.kuv_sem_color_accent_primary,
    color: colors.kuv_sem_color_onAccent_primary,
    pressedBackground: colors.kuv_sem_color_stateLayer_light,
  };
  // The overlay suits what lies below it: the light one goes on filled buttons such as
  // `dangerPrimary`, the neutral or indicator one on transparent ones. `disabled` takes a hidden
  // colour, because its type demands some value.
  return {
    primaryBrand: primary,
    primaryNeutral: primary,
    primary,
    secondary: {
      backgroundColor: colors.kuv_sem_color_surface_containerLow,
      color: colors.kuv_sem_color_accent_primary,
      pressedBackground: colors.kuv_sem_color_stateLayer_indicator,
      borderColor: colors.kuv_sem_color_indicator_secondary,
    },
    ghost: {
      backgroundColor: 'transparent',
      color: colors.kuv_sem_color_accent_primary,
      pressedBackground: colors.kuv_sem_color_stateLayer_indicator,
    },
    outlined: {
      backgroundColor: 'transparent',
      color: colors.kuv_sem_color_onSurface_primary,
      pressedBackground: colors.kuv_sem_color_stateLayer_neutral,
      borderColor: colors.kuv_sem_color_stroke_outline_primary,
    },
    dangerPrimary: {
      backgroundColor: colors.kuv_sem_color_state_error,
      color: colors.kuv_sem_color_state_onError,
      pressedBackground: colors.kuv_sem_color_stateLayer_light,
    },
    dangerGhost: {
      backgroundColor: 'transparent',
      color: colors.kuv_sem_color_state_error,
      pressedBackground: colors.kuv_sem_color_stateLayer_neutral,
    },
    dark: { ...primary, backgroundColor: colors.kuv_sem_color_onSurface_primary },
    disabled: {
      backgroundColor: colors.kuv_sem_color_state_disabledContainer,
      color: colors.kuv_sem_color_state_onDisabledContainer,
      pressedBackground: colors.kuv_sem_color_state_hidden,
    },
  };
}
