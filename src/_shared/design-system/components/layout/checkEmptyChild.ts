import type { ReactNode } from 'react';

/** Whether a child is only the leftover of a condition. 0 and an empty text count as contents. */
export const checkEmptyChild = (child: ReactNode) => child == null || typeof child === 'boolean';
