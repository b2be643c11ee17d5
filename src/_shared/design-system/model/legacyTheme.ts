/*
 * Holds fixed styles and measures for the older screens: shadows, spacing, font sizes and a few
 * ready-made text and box styles. The later tables build on the earlier ones, for instance
 * `globalStyle` on `sizes` and `spacing`, so a changed number there also reaches the styles made
 * from it. The values are constants and don't follow the design tokens. The font names are passed
 * on from `families`, so that the older screens find them here too.
 */
import { families } from './families';
import { colors } from './legacyColors';

// The constants of the older screens. New ones read the tokens through useDesignSystem.
export { families };

/**
 * Describes one shadow for both platforms: iOS draws it from the colour, offset, opacity and
 * radius, Android from `elevation`. The two have to be tuned together. The shadow falls straight
 * down, as the width of the offset is 0.
 */
const shadow = (height: number, shadowOpacity: number, shadowRadius: number, elevation: number) => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
  elevation,
});

/**
 * From flat to strongly raised. `medium` and `large` have the same offset and differ in opacity,
 * blur and elevation. `none` sets the elevation to 0 explicitly, so it can also override another
 * shadow on Android.
 */
export const shadows = {
  none: { shadowColor: colors.transparent, elevation: 0 },
  little: shadow(1, 0.2, 1.41, 2),
  medium: shadow(2, 0.25, 3.84, 5),
  large: shadow(2, 0.34, 6.27, 10),
} as const;

/**
 * Distances in points, not strings with "px" as in the kit theme.
 */
export const spacing = { xs: 3, s: 4, m: 8, l: 16, xl: 24, xxl: 32 } as const;

/** The dot that tells whether an appliance is connected; size and shape are its user's. */
export const statusDotsStyle = {
  RCOn: { backgroundColor: colors.madang },
  RCOff: { backgroundColor: colors.silverChalice },
  offline: { borderWidth: 1, borderColor: colors.mineShaft, backgroundColor: colors.solidWhite },
  error: { backgroundColor: colors.monaLisa },
} as const;

/** Font and icon sizes. */
export const sizes = {
  extraTiny: 6,
  tiny: 8,
  extraSmall: 10,
  small: 12,
  smallish: 14,
  littleMedium: 16,
  medium: 18,
  articleTitle: 22,
  cardTitle: 20,
  medLarge: 24,
  large: 26,
  larger: 28,
  huge: 30,
  extraHuge: 32,
  smallIcon: 36,
  mediumIcon: 40,
  giant: 48,
  bigIcon: 80,
} as const;

/** @public */
export const weights = {
  lighter: '300',
  normal: '400',
  lightBold: '500',
  medium: '600',
  bold: '700',
  bolder: '800',
  extraBold: '900',
} as const;

/**
 * `as const` is needed here: without it 'center' and 'row' would widen to `string`, which the
 * style types of React Native don't accept. Bold text is made with the bold font family and not
 * with `fontWeight`.
 */
export const globalStyle = {
  sectionTitle: { fontFamily: families.bold, fontSize: sizes.littleMedium, lineHeight: 20, color: colors.mineShaft },
  boldText: { fontFamily: families.bold, fontSize: sizes.smallish, color: colors.mineShaft },
  bold: { fontFamily: families.bold },
  buttonText: {
    fontFamily: families.bold,
    fontSize: sizes.littleMedium,
    textAlign: 'center',
    paddingHorizontal: 12,
  },
  confirmButton: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.veniceBlu,
  },
  boxTitlePets: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.m,
  },
  webview: { flex: 1, backgroundColor: colors.transparent },
} as const;
