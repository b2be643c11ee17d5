import type { ReactNode } from 'react';

/** Draws its children only while something is true. */
export const RenderWhen = ({ isTrue, children }: { isTrue?: boolean; children?: ReactNode }) =>
  isTrue ? children : null;
