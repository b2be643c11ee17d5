import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How a part of the wheel comes in: each value from its first number to its second, slowing down. */
export interface Entering {
  duration: number;
  delay?: number;
  opacity?: readonly [number, number];
  offset?: readonly [number, number];
  scale?: readonly [number, number];
}

export interface EntranceProps {
  entering: Entering;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const STEP_MS = 200;
const group = (delay: number): Entering => ({ duration: STEP_MS, delay, opacity: [0, 1], offset: [24, 0] });

/** The opening of the wheel. All of it starts together. */
export const scaleAnimation = {
  wheel: { duration: 100, opacity: [0, 1] },
  disc: { duration: STEP_MS, scale: [1, 20], offset: [-30, 7] },
  close: group(100),
  outer: group(200),
  inner: group(300),
  title: group(400),
} satisfies Record<string, Entering>;
