import type { SwipeWrapperProps } from '../../model/SwipeWrapperProps';
import { lazyPart } from '../lazyPart';

/** Makes a row swipeable. The row is rendered at once; the gesture code is loaded afterwards. */
export const SwipeWrapper = lazyPart<SwipeWrapperProps>(
  'SwipeWrapper',
  async () => (await import('./SwipeRow')).SwipeRow,
  ({ children }) => children,
);
