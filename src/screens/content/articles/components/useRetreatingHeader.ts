/*
 * Compares each scroll position with the last one kept, and starts an animation only when the
 * header's visibility flips. Both are held in a ref, so scrolling itself causes no render.
 */
import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { HEADER_SHOWN, hideHeaderAnimation, showHeaderAnimation } from './headerAnimations';
import { TITLE_BACK_HEADER_HEIGHT } from './TitleBackHeader';

/** Smaller changes of direction are ignored. */
const TURN = 8;

/** A header that hides while scrolling down, and reappears when scrolling up. */
export function useRetreatingHeader() {
  const [[offset, second]] = useState(
    () => [new Animated.Value(HEADER_SHOWN), new Animated.Value(HEADER_SHOWN)] as const,
  );
  // At rest the offset equals HEADER_SHOWN, which gives a shift of 0. Hidden on iOS it is -100 -
  // 13 = -113.
  const [style] = useState(() => ({ transform: [{ translateY: Animated.subtract(offset, HEADER_SHOWN) }] }));
  const last = useRef({ y: 0, isShown: true });

  function onScroll({
    nativeEvent: { contentOffset, contentSize, layoutMeasurement },
  }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = contentOffset;
    // The kept position stays as it was here, so slow steps of 3 add up and count at 9.
    if (Math.abs(y - last.current.y) < TURN) return;
    const isAtEnd = y + layoutMeasurement.height >= contentSize.height - TURN;
    const isShown = y < TITLE_BACK_HEADER_HEIGHT || y < last.current.y || isAtEnd;
    if (isShown !== last.current.isShown) (isShown ? showHeaderAnimation : hideHeaderAnimation)(offset, second);
    last.current = { y, isShown };
  }
  return { style, onScroll };
}
