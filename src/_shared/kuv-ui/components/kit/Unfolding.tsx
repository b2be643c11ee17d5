/*
 * Animates a height between 0 and that of the content. `isThere` decides whether the content is
 * mounted, `openness` runs from 0 to 1, and `height` is measured by the inner view. Opening mounts
 * first and then animates; closing animates first and then unmounts.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface UnfoldingProps {
  isOpen: boolean;
  children?: ReactNode;
}

/** Expands and collapses its content with an animation. Collapsed content is unmounted. */
export function Unfolding({ isOpen, children }: UnfoldingProps) {
  const [isThere, setIsThere] = useState(isOpen);
  // Set while rendering, so that the content is mounted before the effect starts the animation.
  if (isOpen && !isThere) setIsThere(true);
  // Starts at its target, so content that is open at first appears without an animation.
  const openness = useSharedValue(Number(isOpen));
  const height = useSharedValue(0);

  useEffect(() => {
    const leave = () => setIsThere(isOpen);
    openness.set(
      withTiming(Number(isOpen), { duration: 200 }, (finished) => {
        // An interrupted animation isn't `finished`, so reopening halfway doesn't unmount the
        // content. The callback runs on the UI thread and has to hand the state change to the
        // React Native one.
        if (finished) scheduleOnRN(leave);
      }),
    );
  }, [isOpen, openness]);

  // Once expanded the height is `auto`, so that it follows changes of the content.
  const fold = useAnimatedStyle(() => ({ height: openness.get() === 1 ? 'auto' : height.get() * openness.get() }));
  if (!isThere) return null;
  return (
    <Animated.View style={[styles.clip, fold]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * Without shrinking, the content keeps its full height inside the lower clip, and `onLayout`
 * measures that: 120 at an openness of 0.5 shows 60.
 */
const styles = StyleSheet.create({ clip: { overflow: 'hidden' }, content: { flexShrink: 0 } });
