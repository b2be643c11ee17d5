import type { Notice } from './Notice';
import type { NotificationAction } from './NotificationAction';
import { readNotice } from './readNotice';

/** The app's data in a push message. Push services only support strings, so records are encoded as JSON. */
export interface MessageContent {
  /** What the app itself shows of it. */
  notice?: Notice;
  /** What it does when it's pressed. */
  action?: NotificationAction;
  /** A link into the app, where there is no action. */
  link?: string;
  /** The current requests of installers for remote monitoring, after one of them has changed. */
  remoteMonitoring?: unknown;
}

function read(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

export function messageContent(data: Readonly<Record<string, unknown>> = {}): MessageContent {
  const action = read(data.action);
  return {
    notice: readNotice(read(data.notice)),
    action: typeof action === 'object' && action !== null ? (action as NotificationAction) : undefined,
    link: typeof data.link === 'string' ? data.link : undefined,
    remoteMonitoring: read(data.remoteMonitoring),
  };
}
