/*
 * Runs one endless linear clock from 0 to 1 and derives the opacity and every transform from it.
 * All of them therefore stay in step, and no render is needed while the layer moves.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { Pose } from './model/motions';
import type { MovingProps } from './model/MovingProps';

/**
 * Animates a layer of a drawing. The whole animation is passed to the native side once, so it doesn't need the
 * JavaScript thread.
 */
export function Moving({ motion, zoom, children }: MovingProps) {
  const { seconds, poses, origin, lead } = motion;
  // Kept in state so that renders reuse the same value; a new one would cut the style off from the
  // running loop.
  const [clock] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const round = { toValue: 1, duration: seconds * 1000, easing: Easing.linear, useNativeDriver: true };
    const loop = Animated.loop(Animated.timing(clock, round));
    loop.start();
    return () => loop.stop();
  }, [clock, seconds]);

  // Shifts the start within the round: with a lead of 0.25, a clock at 0.9 gives 0.15.
  const share = Animated.modulo(Animated.add(clock, lead), 1);
  // Spaces the poses evenly: five give 0, 0.25, 0.5, 0.75 and 1. At least two are needed, as one
  // would divide zero by zero.
  const inputRange = poses.map((_, step) => step / (poses.length - 1));
  const along = (read: (pose: Pose) => number) => share.interpolate({ inputRange, outputRange: poses.map(read) });
  const style = {
    opacity: along((pose) => pose.opacity),
    transformOrigin: [origin[0] * zoom, origin[1] * zoom, 0],
    transform: [
      { translateX: along((pose) => pose.x * zoom) },
      { translateY: along((pose) => pose.y * zoom) },
      { rotate: share.interpolate({ inputRange, outputRange: poses.map((pose) => `${pose.degrees}deg`) }) },
      { scaleX: along((pose) => pose.scaleX) },
      { scaleY: along((pose) => pose.scaleY) },
    ],
  };
  return <Animated.View style={[StyleSheet.absoluteFill, style]}>{children}</Animated.View>;
}
