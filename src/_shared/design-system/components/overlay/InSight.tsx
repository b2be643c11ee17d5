import type { ReactNode } from 'react';
import { useInSight } from './useInSight';

interface InSightProps {
  children: ReactNode;
  /** Rendered while the page is covered, or another tab open. */
  meanwhile?: ReactNode;
}

/**
 * Renders what lies over the window only while its own page is in sight: another one may be opened from outside, by a
 * link or a notice. A phone would show such a window empty, and give it every touch.
 */
export const InSight = ({ children, meanwhile }: InSightProps) => (useInSight() ? children : meanwhile);
