import type { ReactNode } from 'react';

/** Browsers need no root for gestures, so the gesture library is only loaded with the first component that uses it. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
