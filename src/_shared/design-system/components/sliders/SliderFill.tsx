import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface SliderFillProps {
  /** The positions of the markers, from 0 to 1. */
  shares: SharedValue<number[]>;
  travel: number;
  /** How far the track extends beyond its first and last value. */
  cap: number;
  color: string;
}

/**
 * The filled part of a track, up to its marker or between two. Only its transform is animated, which needs no layout.
 */
export function SliderFill({ shares, travel, cap, color }: SliderFillProps) {
  const width = travel + 2 * cap;
  const window = useAnimatedStyle(() => {
    const [low = 0, high] = shares.get();
    return { transform: [{ translateX: high === undefined ? 0 : cap + low * travel }] };
  });
  const filling = useAnimatedStyle(() => {
    const [low = 0, high] = shares.get();
    const end = high === undefined ? cap + low * travel : (high - low) * travel;
    return { transform: [{ translateX: end - width }] };
  });
  return (
    <Animated.View style={[styles.fill, styles.window, window]}>
      <Animated.View style={[styles.fill, { backgroundColor: color }, filling]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', width: '100%', height: '100%' },
  window: { overflow: 'hidden' },
});
