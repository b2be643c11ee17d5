/*
 * Draws one of two endless movements: a block that crosses the bar, or slanted stripes that drift
 * to the right. Both are positioned absolutely and go beyond the bar's edges, so the parent has to
 * clip them.
 */
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { Path, Svg } from '@/media/icons/Svg';

interface MovingIndicatorProps {
  variant: 'travel' | 'stripes';
  color: string;
  height: number;
}

/** The distance between two stripes. */
const PERIOD = 16;

const move = (from: number | `${number}%`, to: number | `${number}%`): CSSAnimationKeyframes => ({
  from: { transform: [{ translateX: from }] },
  to: { transform: [{ translateX: to }] },
});
const endless = { position: 'absolute', animationDuration: 1200, animationIterationCount: 'infinite' } as const;
/**
 * Percentages of `translateX` refer to the block's own width. It starts at -100%, just left of the
 * bar, and ends at 250% of 40%, which is 100% of the bar, just past its right edge.
 */
const travel = {
  ...endless,
  width: '40%',
  animationName: move('-100%', '250%'),
  animationTimingFunction: 'ease-in-out',
} as const;
/**
 * Moving by exactly one period makes the last frame look like the first. Starting 16 to the left
 * keeps the left edge covered meanwhile.
 */
const stripes = {
  ...endless,
  left: -PERIOD,
  right: 0,
  animationName: move(0, PERIOD),
  animationTimingFunction: 'linear',
} as const;

/** The animated part of a progress bar. The animation runs outside the JavaScript thread, so it doesn't stutter. */
export function MovingIndicator({ variant, color, height }: MovingIndicatorProps) {
  if (variant === 'travel') {
    return <Animated.View style={[travel, { height, borderRadius: height, backgroundColor: color }]} />;
  }
  return (
    <Animated.View style={stripes}>
      <Svg width="100%" height={height}>
        <Path
          d={`M0 ${height / 2}h4000`}
          stroke={color}
          strokeWidth={height}
          strokeDasharray={PERIOD / 2}
          transform="skewX(-45)"
        />
      </Svg>
    </Animated.View>
  );
}
