import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { SwipeableRowProps } from './SwipeableRow';

/** A row that does something when it's swiped. It's there at once, and follows the finger as soon as what moves it is loaded. */
export const SwipeableActionButton = lazyPart<SwipeableRowProps>(
  'SwipeableActionButton',
  async () => (await import('./SwipeableRow')).SwipeableRow,
  ({ children }) => children,
);
