import type { BoxProps } from '../Box';
import { SkeletonBlock } from './SkeletonBlock';

/** Where a line of text will be. */
export const SkeletonLine = (props: BoxProps) => (
  <SkeletonBlock width="100%" marginTop={4} borderRadius={12} {...props} />
);
