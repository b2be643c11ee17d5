import type { ReactNode } from 'react';

/** Whether a child renders nothing, as the result of a condition does. 0 and an empty string count as content. */
export const checkEmptyChild = (child: ReactNode) => child == null || typeof child === 'boolean';
