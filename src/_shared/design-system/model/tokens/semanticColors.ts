/*
 * Turns the palette's shades into colours named by their role, such as the surface, stroke or
 * state that they paint. The light table maps each role to a source, and semanticColors resolves
 * every source against the primitive colours of its caller, then prefixes the keys. The types
 * derive from the palette and the table, so a misspelt shade or a missing role fails at compile
 * time.
 */
import type { PrimitiveTokens } from './createPrimitiveTokens';
import { prefixed } from './prefixed';

export type ColorMode = 'light';

/**
 * Strips the prefix from the palette's keys, so kuv_pri_color_blue_60 gives 'blue_60'. The keys
 * are tested as one union: a single colour key without the prefix would turn Shade into never.
 */
type Shade = keyof PrimitiveTokens['colors'] extends `kuv_pri_color_${infer Name}` ? Name : never;
/** A shade of the palette, at times with its alpha in hexadecimal. */
type Source = Shade | `${Shade}/${string}` | 'transparent';

const light = {
  accent_primary: 'blue_60',
  onAccent_primary: 'white_100',
  applianceStatus_remoteControlOn: 'green_40',
  applianceStatus_remoteControlOff: 'grey_40',
  applianceStatus_offlineContainer: 'white_100',
  applianceStatus_offlineStroke: 'grey_90',
  applianceStatus_error: 'red_60',
  elevation_scrim: 'black_100/A6',
  elevation_shadowHigh: 'black_100',
  indicator_primary: 'blue_60',
  indicator_secondary: 'blue_30',
  indicator_tertiary: 'blue_10',
  onIndicator_tertiary: 'blue_70',
  onSurface_primary: 'grey_90',
  onSurface_secondary: 'grey_70',
  onSurface_muted: 'sand_30',
  onSurface_inverse: 'white_100',
  surface_low: 'sand_5',
  surface_mid: 'sand_15',
  surface_high: 'sand_20',
  surface_containerLow: 'white_100',
  surface_containerHigh: 'sand_10',
  surface_inverse: 'grey_90',
  stroke_divider_primary: 'sand_25',
  stroke_divider_secondary: 'sand_10',
  stroke_outline_primary: 'grey_40',
  stroke_outline_secondary: 'grey_20',
  state_disabled: 'grey_50',
  state_disabledContainer: 'sand_20',
  state_onDisabledContainer: 'grey_70',
  state_error: 'red_60',
  state_onError: 'white_100',
  state_errorContainer: 'red_5',
  state_onErrorContainer: 'red_80',
  state_warning: 'amber_60',
  state_warningContainer: 'amber_10',
  state_onWarningContainer: 'amber_80',
  state_successContainer: 'green_5',
  state_onSuccessContainer: 'green_60',
  state_hidden: 'transparent',
  stateLayer_indicator: 'blue_60/1F',
  stateLayer_neutral: 'grey_90/1A',
  stateLayer_dark: 'black_100/1F',
  stateLayer_light: 'white_100/66',
  stateLayer_danger: 'red_60/1F',
  sentiment_positive: 'green_50',
  sentiment_neutralPositive: 'lime_50',
  sentiment_neutralNegative: 'amber_40',
  sentiment_negative: 'red_60',
  temperature_cool: 'blue_50',
  temperature_coolContainer: 'blue_20',
  temperature_warm: 'orange_60',
  temperature_warmContainer: 'orange_5',
  theme_eco: 'green_50',
  theme_onEco: 'white_100',
  theme_favorite: 'pink_50',
  theme_onFavorite: 'white_100',
  theme_premium: 'gold_60',
  theme_onPremium: 'white_100',
  theme_premiumContainer: 'gold_10',
  theme_rapid: 'orange_50',
  theme_onRapid: 'white_100',
  statistics_general_emptyState: 'grey_20',
  statistics_water_primary: 'blue_40',
  widgets_1Light: 'pink_10',
  widgets_2Light: 'green_10',
  widgets_3Light: 'orange_10',
  widgets_4Light: 'blue_15',
  widgets_5Light: 'purple_10',
  widgets_6Light: 'red_10',
} as const satisfies Record<string, Source>;

/**
 * Keeps the role names but widens the values to string, since a resolved colour is no longer one
 * of the literal sources.
 */
type Roles = { readonly [Role in keyof typeof light]: string };

/**
 * Another ColorMode won't compile until it has a table here, with a source for each role of the
 * light one.
 */
const modes: Record<ColorMode, { readonly [Role in keyof Roles]: Source }> = { light };

export function semanticColors({ mode, primitiveTokens }: { mode: ColorMode; primitiveTokens: PrimitiveTokens }) {
  // Widened to plain string keys because colorOf builds its keys at run time.
  const palette: Readonly<Record<string, string>> = primitiveTokens.colors;
  const colorOf = (source: Source) => {
    // 'black_100/A6' splits into the shade 'black_100' and the alpha 'A6'. Without a slash the
    // alpha is an empty string, which leaves the colour as it is.
    const [shade, alpha = ''] = source.split('/');
    // 'transparent' is no shade, so it's returned before the palette is read; the lookup would
    // find nothing. The alpha is appended as text, which gives a valid colour only if the shade
    // has the form #RRGGBB.
    return source === 'transparent' ? source : palette[`kuv_pri_color_${shade}`] + alpha;
  };
  // Object.fromEntries forgets the names of the keys, so the cast to Roles below restores them for
  // prefixed.
  const roles = Object.fromEntries(Object.entries(modes[mode]).map(([role, source]) => [role, colorOf(source)]));
  return prefixed('kuv_sem_color_', roles as Roles);
}
