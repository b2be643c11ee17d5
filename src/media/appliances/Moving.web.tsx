import { useLayoutEffect, useRef } from 'react';
import type { MovingProps } from './model/MovingProps';

/**
 * Animates a layer of a drawing. It's an element of its own, so that the browser can animate it on the compositor,
 * without the main thread and without repaints.
 */
export function Moving({ motion, zoom, children }: MovingProps) {
  const layer = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const box = layer.current;
    if (!box) return;
    const frames = motion.poses.map(({ x, y, degrees, scaleX, scaleY, opacity }) => ({
      opacity,
      transform: `translate(${x * zoom}px, ${y * zoom}px) rotate(${degrees}deg) scale(${scaleX}, ${scaleY})`,
    }));
    const timing = { duration: motion.seconds * 1000, iterationStart: motion.lead, iterations: Infinity };
    const animation = box.animate(frames, timing);
    // On a page below the open one, or scrolled out of view, a running animation still costs main-thread time in every
    // frame, so it's paused.
    const sight = new IntersectionObserver((changes) =>
      changes.at(-1)?.isIntersecting ? animation.play() : animation.pause(),
    );
    // The parent, since the layer itself may move out of view and would then never come back.
    sight.observe(box.parentElement!);
    return () => {
      sight.disconnect();
      animation.cancel();
    };
  }, [motion, zoom]);

  const transformOrigin = motion.origin.map((units) => `${units * zoom}px`).join(' ');
  return (
    <div ref={layer} style={{ position: 'absolute', inset: 0, transformOrigin }}>
      {children}
    </div>
  );
}
