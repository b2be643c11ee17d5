/*
 * Draws a unit square that is stretched to the container's size without keeping its proportions,
 * and fills it with the value's gradient.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/media/icons/Svg';
import type { AQEnums } from '../model/bands';
import { setGraphGradient } from '../model/setGraphGradient';

/** Fills its container with the gradient for a value. */
export function GradientBar({ kind, value }: { kind: AQEnums; value: number }) {
  // The id from `useId` keeps the gradients of several bars apart. `stops` become child elements,
  // while the rest are attributes of the gradient.
  const { stops, ...gradient } = setGraphGradient(value, useId(), kind);
  return (
    <Svg width="100%" height="100%" viewBox="0 0 1 1" preserveAspectRatio="none">
      <Defs>
        <LinearGradient {...gradient} x1={0} x2={0}>
          {stops.map((stop) => (
            <Stop key={stop.stopColor} {...stop} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d="M0 0h1v1H0z" fill={`url(#${gradient.id})`} />
    </Svg>
  );
}
