import type { ComponentType } from 'react';

/** The props that the design system passes to the icons of its maps. The colour is passed twice. */
export interface IconDrawingProps {
  size?: number;
  color?: string;
  fill?: string;
  isPlain?: boolean;
}

export type IconDrawing = ComponentType<IconDrawingProps>;
