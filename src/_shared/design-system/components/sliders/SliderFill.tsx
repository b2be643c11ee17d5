import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface SliderFillProps {
  /** Where the markers are, from 0 to 1. */
  shares: SharedValue<number[]>;
  travel: number;
  /** How far the track goes on beyond its first and last value. */
  cap: number;
  color: string;
}

/** The part of a track up to its marker, or between two. It only moves: nothing is laid out anew on the way. */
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
