import type { SwipeWrapperProps } from '../../model/SwipeWrapperProps';
import { lazyPart } from '../lazyPart';

/** Makes a row swipeable. The row is there at once, and follows the finger as soon as what moves it is loaded. */
export const SwipeWrapper = lazyPart<SwipeWrapperProps>(
  'SwipeWrapper',
  async () => (await import('./SwipeRow')).SwipeRow,
  ({ children }) => children,
);
