import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { SwipeableRowProps } from './SwipeableRow';

/** A row with swipe actions. The row is rendered at once; the gesture code is loaded afterwards. */
export const SwipeableActionButton = lazyPart<SwipeableRowProps>(
  'SwipeableActionButton',
  async () => (await import('./SwipeableRow')).SwipeableRow,
  ({ children }) => children,
);
