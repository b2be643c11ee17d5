import type { ComponentType } from 'react';

/** What the design system hands every drawing of its maps: points, and the same colour twice. */
export interface IconDrawingProps {
  size?: number;
  color?: string;
  fill?: string;
  isPlain?: boolean;
}

export type IconDrawing = ComponentType<IconDrawingProps>;
