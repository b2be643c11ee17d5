/*
 * Draws a round button with an icon, a value and a unit inside an SVG ring, and a title above or
 * below it. `share` sets how much of the ring has the full colour, over a faint ring of the same
 * colour. The title is positioned absolutely outside the button, so the parent must be a square of
 * `NODE_SIZE`.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Circle, Svg } from '@/media/icons/Svg';
import { NODE_SIZE } from '../model/flowMap';

const RING = 3;
const HALF = NODE_SIZE / 2;
/**
 * A stroke is centred on its path, so half its width is taken off: 40 - 1.5 = 38.5 puts the ring's
 * outer edge exactly on the disc's edge.
 */
const RADIUS = HALF - RING / 2;
/**
 * The ring's circumference, about 241.9. A share of 0.25 gives a dash of about 60.5, followed by a
 * gap of the full circumference, so the dash doesn't repeat.
 */
const ROUND = 2 * Math.PI * RADIUS;
/** Larger texts would push the icon onto the ring. */
const IN_RING = { maxScaleFactor: 1.2 };
/** The outer titles have half a ring's width to the edge. */
const BESIDE_RING = { maxScaleFactor: 1.6 };

interface CircleInverterProps {
  title: string;
  icon: AnyIcon;
  value: string;
  unit: string;
  color: string;
  /** The coloured part of the ring, from 0 to 1. */
  share?: number;
  isTitleAbove?: boolean;
  /** There are no current values. */
  isOffline?: boolean;
  onPress: () => void;
  testID: string;
}

/** A source or a consumer of energy, with its current value in a ring. */
export function CircleInverter(props: CircleInverterProps) {
  // Without a `share` the ring is full. At 0 the coloured circle is left out, since its round caps
  // would still paint a dot. The rotation by -90 degrees makes the arc start at the top, as a
  // circle's path starts on the right. Offline, both rings disappear and the icon turns grey, but
  // the button still works.
  const { title, icon, value, unit, color, share = 1, isTitleAbove, isOffline = false, onPress, testID } = props;
  return (
    <>
      <CustomPressable
        accessibilityLabel={`${title}, ${value} ${unit}`}
        onPress={onPress}
        style={styles.disc}
        pressableStyle={{ borderRadius: HALF, backgroundColor: colors.mercury2 }}
        testID={testID}
      >
        {!isOffline && (
          <Svg width={NODE_SIZE} height={NODE_SIZE} style={StyleSheet.absoluteFill}>
            <Circle cx={HALF} cy={HALF} r={RADIUS} fill="none" stroke={color} strokeOpacity={0.2} strokeWidth={RING} />
            {share > 0 && (
              <Circle
                cx={HALF}
                cy={HALF}
                r={RADIUS}
                fill="none"
                stroke={color}
                strokeWidth={RING}
                strokeLinecap="round"
                strokeDasharray={`${share * ROUND} ${ROUND}`}
                transform={`rotate(-90 ${HALF} ${HALF})`}
              />
            )}
          </Svg>
        )}
        <IconMonochrome name={icon} size="sm" color={isOffline ? colors.silverChalice : color} />
        <Typography variant="body_lg_bold" fontLimits={IN_RING}>
          {value}
        </Typography>
        <Typography variant="body_xs_regular" color={colors.doveGrey} fontLimits={IN_RING}>
          {unit}
        </Typography>
      </CustomPressable>
      <View style={[styles.title, isTitleAbove ? styles.above : styles.below]} aria-hidden>
        <Typography variant="body_sm_bold" textAlign="center" numberOfLines={1} fontLimits={BESIDE_RING}>
          {title}
        </Typography>
      </View>
    </>
  );
}

/** Wider than the ring, so that long titles fit into one line. */
const TITLE_WIDTH = 160;

/**
 * The title's `left` is (80 - 160) / 2 = -40, which centres it on the disc. As it's so wide, it
 * ignores touches, and it's hidden from screen readers because the button's label already contains
 * it.
 */
const styles = StyleSheet.create({
  disc: {
    width: NODE_SIZE,
    height: NODE_SIZE,
    borderRadius: HALF,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.solidWhite,
  },
  title: {
    position: 'absolute',
    width: TITLE_WIDTH,
    left: (NODE_SIZE - TITLE_WIDTH) / 2,
    pointerEvents: 'none',
  },
  above: { bottom: NODE_SIZE + 2 },
  below: { top: NODE_SIZE + 2 },
});
