import type { ComponentType } from 'react';
import type { AppState } from '@/app/core/AppState';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { Notice } from './model/Notice';
import type { NotificationRequest } from './model/notices';

export interface NoticeFinderInput {
  /** The notice whose turn it is. It ends with its popup, however that is left. */
  activeNotification: Notice;
  /** The appliance that it's about, which need not be the open one. */
  appliance: Appliance | undefined;
  applianceName: string;
  assets: Assets | undefined;
  state: AppState;
  dispatch: AppDispatch;
}

/** The popup or toast for a notice of one's own family; nothing for any other. */
export type NoticeFinder = (given: NoticeFinderInput) => NotificationRequest | undefined;

/** Each family brings a component for its types of appliance, which hands its finder to `useShownNotice`. */
export const noticeFinders = defineLazyPoint<ComponentType<{ notice: Notice }>>('noticeFinders');
