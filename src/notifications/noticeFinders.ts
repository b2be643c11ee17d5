import type { AppState } from '@/app/core/AppState';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { NotificationRequest } from './model/notices';

export interface NoticeFinderInput {
  /** The notice whose turn it is. */
  activeNotification: { type: string; macAddress?: string };
  state: AppState;
  dispatch: AppDispatch;
  /** Closes the popup and ends the notice. */
  close(): void;
}

/** The popup or toast for a notice of one's own family; nothing for any other. */
export type NoticeFinder = (given: NoticeFinderInput) => NotificationRequest | undefined;

/** Each family brings its finder for its types of appliance. */
export const noticeFinders = defineLazyPoint<NoticeFinder>('noticeFinders');
