/*
 * Plays one browser animation on the view's element before it's first painted, from the first to
 * the second number of each value in `entering`.
 */
import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';
import type { EntranceProps } from '../model/scaleAnimation';

const QUADRATIC_OUT = 'cubic-bezier(0.5, 1, 0.89, 1)';

/** Animates its children when they mount, with a CSS animation. */
export function Entrance({ entering, style, children }: EntranceProps) {
  const box = useRef<ComponentRef<typeof View>>(null);

  // A new `entering` object cancels the animation and plays it again, so one that is made on each
  // render would restart it each time.
  useLayoutEffect(() => {
    if (!(box.current instanceof HTMLElement)) return;
    const { duration, delay = 0, opacity = [1, 1], offset = [0, 0], scale = [1, 1] } = entering;
    const frames = [0, 1].map((end) => ({
      opacity: opacity[end],
      transform: `translateY(${offset[end]}px) scale(${scale[end]})`,
    }));
    // Without a duration the animation takes no time, and `fill` holds its end values at once.
    const timing = matchMedia('(prefers-reduced-motion: reduce)').matches ? {} : { duration, delay };
    const animation = box.current.animate(frames, { ...timing, easing: QUADRATIC_OUT, fill: 'both' });
    return () => animation.cancel();
  }, [entering]);

  return (
    <View ref={box} style={style}>
      {children}
    </View>
  );
}
