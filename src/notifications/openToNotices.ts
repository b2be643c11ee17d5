import { definePoint } from '@/app/core/points';
import { isNamed, noticeActionTypes, type NotificationAction } from './model/NotificationAction';

/**
 * The types of the store actions that notices from the cloud may dispatch. All others are rejected, so only register
 * actions that are safe to be triggered from outside.
 */
export const openToNotices = definePoint<string>();

/** The type of the store action that a notice names; undefined if it isn't open to notices. */
export const openTypeOf = (action: NotificationAction): string | undefined =>
  [...Object.values(noticeActionTypes), ...openToNotices.all()].find((type) => isNamed(type, action));
