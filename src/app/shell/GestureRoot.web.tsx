import type { ReactNode } from 'react';

/** A browser needs no root for gestures, so their library loads with the first component that follows one. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
