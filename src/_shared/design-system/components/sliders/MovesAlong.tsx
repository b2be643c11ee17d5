import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface MovesAlongProps {
  /** The positions of the markers, from 0 to 1. */
  shares: SharedValue<number[]>;
  marker: number;
  /** The distance in points between 0 and 1. */
  travel: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Content that moves along a slider's track together with a marker. */
export function MovesAlong({ shares, marker, travel, style, children }: MovesAlongProps) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: (shares.get()[marker] ?? 0) * travel }],
  }));
  return <Animated.View style={[style, place]}>{children}</Animated.View>;
}
