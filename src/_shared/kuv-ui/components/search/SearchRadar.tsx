/*
 * Draws a square of 270 points from layers that lie one above the other in the order they are
 * written: disc, rings or error picture, turning cone or arc, centre picture, check mark, cross.
 * `status` picks most of them, and the rest follow from single props. The component keeps no state
 * of its own, so a new `status` from the parent is all it takes to move from searching to a
 * result.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { ErrorRadarSvg } from '@/generated/icons/signs';
import { ConeSvg } from '@/media/icons/GradientPictures';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { arc, ring } from '@/media/icons/model/shapes';
import { Path, Svg } from '@/media/icons/Svg';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { CheckMark } from '../scan/CheckMark';
import { IconChar } from '../visuals/IconChar';
import { RadarDisc } from './RadarDisc';
import { Turning } from './Turning';
import { RadarType } from './model/RadarType';

interface SearchRadarProps extends ViewProps {
  /** What it shows; without one it's a round frame for a picture. */
  status?: RadarType;
  /**
   * Gives way to the colour in `doneColors` for FOUND and CONNECT, and has no effect for ERROR,
   * which draws no rings.
   */
  ringColor?: string;
  /**
   * Goes to the disc, so it counts only with `bgColor` or without a `status`.
   */
  gradientColor?: string;
  bgColor?: string;
  iconName?: GlyphName;
  iconColor?: string;
  iconSize?: number;
  /** A drawing in place of the glyph. */
  svgComponent?: ReactNode;
  crossed?: boolean;
  /**
   * Falls on the disc as well, and needs the same conditions as `gradientColor`.
   */
  shadow?: boolean;
}

const SIZE = 270;
const MIDDLE = SIZE / 2;
/**
 * One path string for all three circles, built once on loading. The largest radius, 133, ends 2
 * points before the edge at 135, so half of the 2-point stroke still fits inside the drawing.
 */
const rings = [45, 89, 133].map((radius) => ring(MIDDLE, MIDDLE, radius)).join('');

const Drawing = ({ d, color, width }: { d: string; color: string; width: number }) => (
  <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
    <Path d={d} fill="none" stroke={color} strokeWidth={width} strokeLinecap="round" />
  </Svg>
);

/**
 * An entry here does two things: it recolours the rings and brings up the check mark on the same
 * colour. States without an entry get `ringColor` and no mark.
 */
const doneColors: Partial<Record<RadarType, string>> = { FOUND: colors.easternBlu, CONNECT: colors.green };

/** Shows the search for an appliance and its result. Also used as a round frame for pictures of empty pages. */
export function SearchRadar(props: SearchRadarProps) {
  // Props have to be taken out in these two steps, since what is left in `view` is spread on the
  // outer View.
  const { status, ringColor = colors.iceT, gradientColor, bgColor, crossed, shadow, style, ...rest } = props;
  const { iconName, iconColor = colors.veniceBlu, iconSize = 72, svgComponent, ...view } = rest;
  // Only a definite `false` lets the cone or arc turn. With any other answer both are left out
  // entirely, not drawn at rest.
  const isCalm = useReducedMotion() !== false;
  const doneColor = status && doneColors[status];

  return (
    <View {...view} style={[styles.radar, style]}>
      {(bgColor || !status) && (
        <RadarDisc size={SIZE} color={bgColor} gradientColor={gradientColor} style={shadow && shadows.medium} />
      )}
      {status === RadarType.ERROR && <ErrorRadarSvg style={StyleSheet.absoluteFill} />}
      {status && status !== RadarType.ERROR && <Drawing d={rings} color={doneColor ?? ringColor} width={2} />}
      {status === RadarType.SEARCHING && !isCalm && (
        <Turning seconds={3}>
          <ConeSvg style={styles.cone} />
        </Turning>
      )}
      {status === RadarType.CONNECTING && !isCalm && (
        <Turning seconds={1.2}>
          <Drawing d={arc(MIDDLE, MIDDLE, 89, 0, 90)} color={colors.easternBlu} width={4} />
        </Turning>
      )}
      <View style={styles.centre}>
        {svgComponent ??
          (iconName && <IconChar iconName={iconName} style={{ fontSize: iconSize, color: iconColor }} />)}
      </View>
      {doneColor && (
        <View style={[styles.mark, { backgroundColor: doneColor }]}>
          <CheckMark color={colors.solidWhite} />
        </View>
      )}
      {crossed && <IconChar iconName="x-close" style={styles.cross} />}
    </View>
  );
}

/**
 * The mark sits at 45 degrees on the ring of radius 89, where both offsets are 89 × 0.707 ≈ 63.
 * Taking off 20 more centres a mark 40 points wide there: top 135 - 63 - 20 = 52, left 135 + 63 -
 * 20 = 178.
 */
const styles = StyleSheet.create({
  radar: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  cone: { position: 'absolute', top: 1, left: MIDDLE - 94 },
  centre: { alignItems: 'center', justifyContent: 'center' },
  // On the second ring, to the upper right.
  mark: { position: 'absolute', top: MIDDLE - 63 - 20, left: MIDDLE + 63 - 20, borderRadius: 20 },
  cross: { position: 'absolute', fontSize: 150, color: 'red' },
});
