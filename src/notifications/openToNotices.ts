import { definePoint } from '@/app/core/points';
import { noticeActionTypes } from './model/NotificationAction';

/**
 * The types of the store actions that notices from the cloud may dispatch. All others are rejected, so only register
 * actions that are safe to be triggered from outside.
 */
export const openToNotices = definePoint<string>();

export const isOpenToNotices = (type: string | undefined): type is string =>
  [...Object.values(noticeActionTypes), ...openToNotices.all()].some((open) => open === type);
