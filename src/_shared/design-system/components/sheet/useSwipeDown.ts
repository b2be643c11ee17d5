import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

/** The drag distance that counts as a swipe; a fast one counts earlier. */
const FAR = 96;
const QUICK = 0.6;

function createSwipe() {
  let onSwipe: (() => void) | undefined;
  const offset = new Animated.Value(0);
  const settle = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: true }).start();
  const swipe = () => {
    onSwipe?.();
    // If the parent doesn't close the sheet, it moves back to its position.
    setTimeout(() => onSwipe && settle(), 300);
  };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => !!onSwipe && dy > 4 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => (dy > FAR || vy > QUICK ? swipe() : settle()),
    onPanResponderTerminate: settle,
  });
  const setOnSwipe = (handler?: () => void) => {
    onSwipe = handler;
  };
  return { offset, panHandlers, setOnSwipe };
}

/** Lets an element be dragged down, and calls back when that was far or fast enough. */
export function useSwipeDown(onSwipe?: () => void) {
  const [{ offset, panHandlers, setOnSwipe }] = useState(createSwipe);
  useEffect(() => setOnSwipe(onSwipe), [onSwipe, setOnSwipe]);
  return { offset, panHandlers };
}
