import type { ReactNode } from 'react';
import type { Motion } from './motions.ts';

export interface MovingProps {
  motion: Motion;
  /** Points to a unit of the canvas. */
  zoom: number;
  children: ReactNode;
}
