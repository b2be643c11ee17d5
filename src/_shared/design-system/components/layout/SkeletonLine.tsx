import type { BoxProps } from '../Box';
import { SkeletonBlock } from './SkeletonBlock';

/** The loading placeholder of a line of text. */
export const SkeletonLine = (props: BoxProps) => (
  <SkeletonBlock width="100%" marginTop={4} borderRadius={12} {...props} />
);
