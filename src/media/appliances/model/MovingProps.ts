import type { ReactNode } from 'react';
import type { Motion } from './motions.ts';

export interface MovingProps {
  motion: Motion;
  /** Points per unit of the canvas. */
  zoom: number;
  children: ReactNode;
}
