import type { ReactNode } from 'react';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';

export interface SwipeActionRecord {
  /** Called after the row has been swiped out. */
  onSwipeComplete?: () => void;
  iconMonochromeName?: IconMonochromeName;
  label?: string;
}

export interface SwipeWrapperProps {
  /** By default it marks as read. */
  swipeToLeft?: SwipeActionRecord;
  /** By default it deletes. */
  swipeToRight?: SwipeActionRecord;
  disableAllSwipe?: boolean;
  disableToLeft?: boolean;
  disableToRight?: boolean;
  /** The row. */
  children?: ReactNode;
}
