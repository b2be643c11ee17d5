/*
 * Derives the sizes of icons and the looks of icon tiles from the design tokens. There are two
 * families of tiles: one whose colours express a state and one whose colours and icon stand for a
 * theme. Both share the shape `IconTileStyle`, but they differ in how size and corners come about,
 * so their local `tile` helpers aren't interchangeable. The functions keep no state; their results
 * depend on the tokens alone.
 */
import type { ComponentTokens } from './tokens/createComponentTokens';
import type { SemanticTokens } from './tokens/createSemanticTokens';

/**
 * Names for the sizes in `iconStyle`, whose result is nested: the number for 'md' is at
 * `size.md.size`.
 */
export type IconSize = 'xs' | 'sm' | 'md' | 'lg' | 'power';

/** The size in points of every icon size name. */
export const iconStyle = ({
  icons,
}: Pick<SemanticTokens, 'icons'>): { size: Readonly<Record<IconSize, { size: number }>> } => ({
  size: {
    xs: { size: icons.kuv_sem_icon_xs },
    sm: { size: icons.kuv_sem_icon_sm },
    md: { size: icons.kuv_sem_icon_md },
    lg: { size: icons.kuv_sem_icon_lg },
    power: { size: icons.kuv_sem_icon_power },
  },
});

/**
 * What a tile needs to be drawn. The `color` is that of the icon, and `size` is a single number
 * because width and height are equal.
 */
export interface IconTileStyle {
  color: string;
  backgroundColor: string;
  size: number;
  borderRadius: number;
}

/**
 * The state comes without an icon, so whoever draws the tile has to choose one.
 */
export type IconStateVariant = 'default' | 'active' | 'warning' | 'danger' | 'success' | 'disabled';

/** Square tiles whose colour shows a state. */
export function iconStateVariants(
  { colors, icons }: Pick<SemanticTokens, 'colors' | 'icons'>,
  { semanticIcon }: Pick<ComponentTokens, 'semanticIcon'>,
): Readonly<Record<IconStateVariant, IconTileStyle>> {
  // Size and corners are the same for all states, so a change of state never moves the layout. The
  // padding token is added once to the icon size, not once per side: an icon of 24 with a token of
  // 8 would give 32.
  const tile = (color: string, backgroundColor: string): IconTileStyle => ({
    color,
    backgroundColor,
    size: icons.kuv_sem_icon_md + semanticIcon.kuv_comp_semanticIcon_padding,
    borderRadius: semanticIcon.kuv_comp_semanticIcon_cornerRadius,
  });
  // Each entry pairs a foreground with the container colour made for it; mixing pairs could cost
  // contrast.
  return {
    default: tile(colors.kuv_sem_color_onSurface_primary, colors.kuv_sem_color_surface_high),
    active: tile(colors.kuv_sem_color_onIndicator_tertiary, colors.kuv_sem_color_indicator_tertiary),
    warning: tile(colors.kuv_sem_color_state_onWarningContainer, colors.kuv_sem_color_state_warningContainer),
    danger: tile(colors.kuv_sem_color_state_onErrorContainer, colors.kuv_sem_color_state_errorContainer),
    success: tile(colors.kuv_sem_color_state_onSuccessContainer, colors.kuv_sem_color_state_successContainer),
    disabled: tile(colors.kuv_sem_color_state_onDisabledContainer, colors.kuv_sem_color_state_disabledContainer),
  };
}

/**
 * Each name needs an entry in `iconThemeVariants`, which the `satisfies` at its end checks.
 */
export type IconThemeVariant = 'filter' | 'neutral' | 'eco' | 'favorite' | 'premium' | 'rapid' | 'ai';

/** Round tiles that tell the theme of a program, and the icon of each. */
export function iconThemeVariants({ colors, icons, borders }: Pick<SemanticTokens, 'colors' | 'icons' | 'borders'>) {
  // The type parameter keeps the exact icon name, such as 'icon.cross.eco', where a plain `string`
  // would lose it and could no longer be passed as an icon's name. Unlike the state tiles, the
  // size is that of a small icon without padding.
  const tile = <Name extends string>(
    color: string,
    backgroundColor: string,
    name: Name,
  ): IconTileStyle & { name: Name } => ({
    color,
    backgroundColor,
    size: icons.kuv_sem_icon_sm,
    borderRadius: borders.kuv_sem_border_radius_round,
    name,
  });
  // Shared by `filter` and `neutral`, which have no foreground colour of their own.
  const dark = colors.kuv_sem_color_onSurface_primary;
  // No return type is given, as that would widen the icon names; `satisfies` checks that no
  // variant is absent or superfluous and leaves the types as they are. `ai` borrows the foreground
  // of `rapid`, so changing that token affects both.
  return {
    filter: tile(dark, colors.kuv_sem_color_surface_high, 'icon.cross.filter'),
    neutral: tile(dark, colors.kuv_sem_color_surface_containerHigh, 'icon.cross.placeholder'),
    eco: tile(colors.kuv_sem_color_theme_onEco, colors.kuv_sem_color_theme_eco, 'icon.cross.eco'),
    favorite: tile(
      colors.kuv_sem_color_theme_onFavorite,
      colors.kuv_sem_color_theme_favorite,
      'icon.common.favorite-fill',
    ),
    premium: tile(colors.kuv_sem_color_theme_onPremium, colors.kuv_sem_color_theme_premium, 'icon.cross.diamond'),
    rapid: tile(colors.kuv_sem_color_theme_onRapid, colors.kuv_sem_color_theme_rapid, 'icon.cross.rapid'),
    ai: tile(colors.kuv_sem_color_theme_onRapid, colors.kuv_sem_color_indicator_primary, 'icon.cross.ai'),
  } satisfies Record<IconThemeVariant, unknown>;
}
