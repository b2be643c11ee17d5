/*
 * Draws each part as a path of one SVG and moves it with the Web Animations API. The effect
 * creates the animations after the paths are in the document, and the handle finds them again
 * through the SVG element.
 */
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { AnimationViewProps } from './AnimationViewProps';
import type { AnimationPart } from './model/AnimationData';

interface DrawnAnimationProps extends Omit<AnimationViewProps, 'source'> {
  parts: readonly AnimationPart[];
  viewBox: string;
  milliseconds: number;
}

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', overflow: 'visible' } as const;

/** For browsers: animates the parts of an SVG natively, independent of the main thread. */
export function DrawnAnimation({ parts, viewBox, milliseconds, ...props }: DrawnAnimationProps) {
  const { autoPlay = false, loop = true, isStill = false, onReady, ref } = props;
  const drawing = useRef<SVGSVGElement>(null);
  // Asked anew at each call, since the effect replaces the animations when its inputs change.
  const movements = () => drawing.current?.getAnimations({ subtree: true }) ?? [];

  useLayoutEffect(() => {
    // The forward fill keeps the last frame after a single pass, and keeps finished animations
    // among those getAnimations returns.
    const timing = { duration: milliseconds, iterations: loop ? Infinity : 1, fill: 'forwards' } as const;
    // Relies on the SVG having exactly one child per part, in the same order.
    const running = parts.flatMap(({ frames = [] }, index) =>
      frames.map((frame) => drawing.current!.children[index]!.animate(frame, timing)),
    );
    for (const movement of running) {
      // With 2000 milliseconds, the still frame is the one at 1000.
      if (isStill) movement.currentTime = milliseconds / 2;
      if (isStill || !autoPlay) movement.pause();
    }
    onReady?.();
    // Without this, old animations would run on beneath the new ones.
    return () => running.forEach((movement) => movement.cancel());
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [parts, milliseconds, loop, autoPlay, isStill]);

  useImperativeHandle(ref, () => ({
    play: () => movements().forEach((movement) => movement.play()),
    pause: () => movements().forEach((movement) => movement.pause()),
    reset: () => movements().forEach((movement) => (movement.currentTime = 0)),
  }));

  return (
    <svg
      ref={drawing}
      aria-hidden
      viewBox={viewBox}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      style={fill}
    >
      {parts.map(({ origin, frames, ...part }) => (
        <path key={`${part.d}${frames?.length}`} {...part} style={{ transformOrigin: origin }} />
      ))}
    </svg>
  );
}
