/*
 * Draws a glass whose water is a plain rectangle behind an SVG. The SVG paints everything outside
 * the glass in the page colour, so the rectangle seems to have the glass's shape; the water must
 * therefore stay first in the tree. Its height and its lean are two animated values, which change
 * without rendering the component again.
 */
import { useEffect, useId, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { translate } from '@/app/core/translate';
import { useTilt } from './useTilt';

/**
 * The paths below are drawn in these same units, as the SVG has no `viewBox` to scale them.
 */
const [WIDTH, HEIGHT] = [234.5, 326];
/**
 * `FULL` is how far the water rises at 100%, `FOOT` how far its surface lies above the bottom at
 * 0%. The surface thus moves from 326 - 24 = 302, the floor of `inside`, up to 302 - 295 = 7.
 */
const [FULL, FOOT] = [295, 24];

/**
 * Combined in pairs with the even-odd rule, these leave only the area between two outlines:
 * `outside` with `inside` gives the wall, `around` with `outside` the mask.
 */
const outside = 'M10 3H224.5L200 303Q198 323 178 323H56.5Q36.5 323 34.5 303Z';
const inside = 'M18 3H216.5L193.5 288Q192 302 178 302H56.5Q42.5 302 41 288Z';
const around = `M-1 -1H${WIDTH + 1}V${HEIGHT + 1}H-1Z`;

/** A glass that fills, and whose water stays level when the phone leans. */
export function WaterGlass({ percentage }: { percentage: number }) {
  const page = useDesignSystem().semanticTkn.colors.kuv_sem_color_surface_low;
  const isStill = useReducedMotion();
  // The gradient is referred to by id, so two glasses on one page need different ones.
  const shine = useId();
  // 125% fills the glass like 100%.
  const share = Math.min(percentage, 100) / 100;
  // An empty glass, or a wish for less motion, leaves the sensor unused.
  const tilt = useTilt(!isStill && share > 0);
  const [level] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Negative, as up is towards smaller y: half full is -147.5.
    const rise = { toValue: -FULL * share, duration: isStill ? 0 : 600, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(level, rise).start();
  }, [level, share, isStill]);
  // The water turns against the lean: a tilt of 0.5 gives -10 degrees. Clamping holds it at 20
  // degrees if a reading or the spring goes past 1.
  const rotate = tilt.interpolate({ inputRange: [-1, 1], outputRange: ['20deg', '-20deg'], extrapolate: 'clamp' });

  return (
    <View
      role="progressbar"
      accessibilityLabel={translate('HUBS.WIDGET.DAILY_GOAL')}
      aria-valuenow={Math.round(share * 100)}
      style={styles.glass}
    >
      <Animated.View style={[styles.water, { transform: [{ translateY: level }, { rotate }] }]} />
      <View>
        <Svg width={WIDTH} height={HEIGHT}>
          <Defs>
            <LinearGradient id={shine} x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor={colors.solidWhite} stopOpacity={0.55} />
              <Stop offset="0.45" stopColor={colors.solidWhite} stopOpacity={0.1} />
              <Stop offset="1" stopColor={colors.veniceBlu} stopOpacity={0.1} />
            </LinearGradient>
          </Defs>
          <Path d={around + outside} fillRule="evenodd" fill={page} />
          <Path d={outside + inside} fillRule="evenodd" fill={colors.solidWhite} />
          <Path d={inside} fill={`url(#${shine})`} />
          <Path d={outside} fill="none" stroke={colors.botticelli} strokeWidth={3} strokeLinejoin="round" />
          <Path d="M42 44L56 226M58 250L59 264" stroke={colors.solidWhite} strokeWidth={7} strokeLinecap="round" />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  glass: { width: WIDTH, height: HEIGHT, overflow: 'hidden' },
  // Its surface begins at the foot of the glass. It's wider than the glass, so that no corner shows when it leans.
  water: {
    position: 'absolute',
    top: HEIGHT - FOOT,
    left: -WIDTH / 2,
    width: 2 * WIDTH,
    height: 2 * HEIGHT,
    transformOrigin: 'top',
    backgroundColor: colors.blueWater,
  },
});
