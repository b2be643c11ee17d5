import type { Notice } from './Notice';
import type { NotificationAction } from './NotificationAction';
import { readNotice } from './readNotice';

/** What a notification holds for the app. Services of phones carry texts only, so records come as JSON. */
export interface MessageContent {
  /** What the app itself shows of it. */
  notice?: Notice;
  /** What it does when it's pressed. */
  action?: NotificationAction;
  /** A link into the app, where there is no action. */
  link?: string;
  /** The person's answers to installers who want to monitor appliances, when one of them has changed. */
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
