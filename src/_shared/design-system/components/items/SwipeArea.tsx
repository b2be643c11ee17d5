import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { GestureArea } from '../sliders/GestureArea';
import { dropClickAfterDrag } from './dropClickAfterDrag';

interface SwipeAreaProps {
  gesture: PanGesture;
  /** The row's horizontal offset. */
  x: SharedValue<number>;
  /** Rendered behind the row, and uncovered by a swipe to the right and to the left. */
  toRight?: ReactNode;
  toLeft?: ReactNode;
  /**
   * Called when a button behind the row gets or loses the focus, to move the row aside: 1 to the right, -1 to the left,
   * 0 back.
   */
  onPeek: (direction: 1 | -1 | 0) => void;
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
}

/** A row that can be moved sideways, with the content behind it. */
export function SwipeArea({ gesture, x, toRight, toLeft, onPeek, onLayout, children }: SwipeAreaProps) {
  const row = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  // Screen readers skip what is fully transparent, and an iPhone everything below 0.01.
  const right = useAnimatedStyle(() => ({ opacity: x.get() > 0.5 ? 1 : 0.02 }));
  const left = useAnimatedStyle(() => ({ opacity: x.get() < -0.5 ? 1 : 0.02 }));
  const rest = () => onPeek(0);

  return (
    // A row that can't be moved keeps its focus ring, which is drawn around it.
    <GestureArea
      gesture={gesture}
      touchAction="pan-y"
      onLayout={onLayout}
      style={toRight || toLeft ? styles.area : undefined}
    >
      <Animated.View style={[styles.row, row]}>
        <View ref={dropClickAfterDrag}>{children}</View>
      </Animated.View>
      {toRight && (
        <Animated.View style={[ground, right]} onFocus={() => onPeek(1)} onBlur={rest}>
          {toRight}
        </Animated.View>
      )}
      {toLeft && (
        <Animated.View style={[ground, left]} onFocus={() => onPeek(-1)} onBlur={rest}>
          {toLeft}
        </Animated.View>
      )}
    </GestureArea>
  );
}

/** Always left to right: a swipe to the right uncovers the left edge in every language. */
const ground = { ...StyleSheet.absoluteFill, direction: 'ltr' } as const;

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  row: { zIndex: 1 },
});
