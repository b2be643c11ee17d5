import type { ComponentType } from 'react';
import type { AppState } from '@/app/core/AppState';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { Notice } from './model/Notice';
import type { NotificationRequest } from './model/NotificationRequest';

export interface NoticeFinderInput {
  /** The first notice in the queue. It's removed when its popup closes. */
  activeNotification: Notice;
  /** The appliance that it's about, which need not be the open one. */
  appliance: Appliance | undefined;
  applianceName: string;
  assets: Assets | undefined;
  state: AppState;
  dispatch: AppDispatch;
}

/** Returns the popup or toast for a notice of the family; undefined for any other. */
export type NoticeFinder = (given: NoticeFinderInput) => NotificationRequest | undefined;

/** Each family registers a component for its appliance types, which passes its finder to `useShownNotice`. */
export const noticeFinders = defineLazyPoint<ComponentType<{ notice: Notice }>>('noticeFinders');
