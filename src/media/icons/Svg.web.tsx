import type { ReactNode } from 'react';
// @ts-expect-error Only the web version exports this function. It creates a DOM element that accepts native styles.
import { unstable_createElement } from 'react-native';
import type { SvgProps } from './model/IconData';

// Browsers render SVG natively, so the library for phones isn't needed.
export const Circle = 'circle';
export const ClipPath = 'clipPath';
export const Defs = 'defs';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const RadialGradient = 'radialGradient';
export const Stop = 'stop';
export const Text = 'text';

const keepsItsSize = { flexShrink: 0 };

export function Svg({ style, ...props }: SvgProps) {
  return unstable_createElement('svg', {
    'aria-hidden': !props.accessibilityLabel,
    ...props,
    style: [keepsItsSize, style],
  }) as ReactNode;
}
