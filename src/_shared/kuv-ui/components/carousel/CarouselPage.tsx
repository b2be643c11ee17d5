import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface CarouselPageProps {
  index: number;
  /** The scroll position, in pages. */
  progress: SharedValue<number>;
  /** The scale of the current page, and of the pages beside it. */
  scales: readonly [current: number, beside: number];
  /** How much closer the neighbouring pages move. */
  pull: number;
  vertical: boolean;
  style: ViewStyle;
  children?: ReactNode;
}

export function CarouselPage({ index, progress, scales, pull, vertical, style, children }: CarouselPageProps) {
  const [current, beside] = scales;
  const place = useAnimatedStyle(() => {
    const distance = index - progress.get();
    const scale = interpolate(Math.abs(distance), [0, 1], [current, beside], Extrapolation.CLAMP);
    const shift = -distance * pull;
    return { transform: [vertical ? { translateY: shift } : { translateX: shift }, { scale }] };
  });
  return <Animated.View style={[style, place]}>{children}</Animated.View>;
}
