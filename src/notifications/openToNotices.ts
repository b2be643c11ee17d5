import { noticeActionTypes } from './model/NotificationAction';

const open = new Set<string>(Object.values(noticeActionTypes));

/**
 * Lets notices from the cloud trigger these store actions. Everything else is closed to them, so call it, in a
 * subsystem's register, only for actions that may come from outside.
 */
export const openToNotices = (...actions: readonly { type: string }[]) => actions.forEach(({ type }) => open.add(type));

export const isOpenToNotices = (type: string | undefined): type is string => type !== undefined && open.has(type);
