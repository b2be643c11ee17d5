import { Screen } from '@/app/core/Screen';
import { inOurWords } from '@/services/model/makerWords';
import { isRecord } from '@/services/model/shape';
import type { Notice } from './Notice';
import { opensPage, type NotificationAction } from './NotificationAction';
import { readNotice } from './readNotice';

/** The app's data in a push message. Push services may only support strings, so records can be encoded as JSON. */
export interface MessageContent {
  /** What the app itself shows of it. */
  notice?: Notice;
  /** The page that a press on it opens. */
  page?: NotificationAction;
  /** A link into the app, where there is no action. */
  link?: string;
  /** The current requests of installers for remote monitoring, after one of them has changed. */
  remoteMonitoring?: unknown;
}

function read(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(inOurWords(value));
  } catch {
    return undefined;
  }
}

const readRecord = (value: unknown) => {
  const record = read(value);
  return isRecord(record) ? record : undefined;
};

/** The message may contain an action, or be one itself. */
function readAction(data: Readonly<Record<string, unknown>>, notice: Notice | undefined) {
  const isItself = data.type === 'REDUX_ACTION' || data.type === 'IN_APP_SCREEN';
  const action = isItself ? data : readRecord(data.action);
  if (!action) return undefined;
  const { type, actionName, actionData, screen, navParams, macAddress, unit } = action;
  return {
    type,
    actionName,
    actionData: readRecord(actionData) ?? actionData,
    screen,
    navParams: readRecord(navParams),
    macAddress: macAddress ?? notice?.macAddress,
    unit: unit ?? notice?.unit,
  } as NotificationAction;
}

/**
 * A press on a message is only meant to read it: what does more than open a page waits for the notice's button. Without
 * a notice the appliance itself is shown.
 */
function pageOf(action: NotificationAction | undefined, notice: Notice | undefined): NotificationAction | undefined {
  if (!action || opensPage(action)) return action;
  const { actionData, unit } = action;
  const macAddress = action.macAddress ?? (isRecord(actionData) ? actionData.applianceId : undefined);
  return notice || !macAddress
    ? undefined
    : { type: 'IN_APP_SCREEN', screen: Screen.ApplianceDashboardWithTab, macAddress, unit };
}

export function messageContent(message: Readonly<Record<string, unknown>> = {}): MessageContent {
  const data = JSON.parse(inOurWords(JSON.stringify(message))) as typeof message;
  const notice = readNotice(read(data.notice));
  const action = readAction(data, notice);
  return {
    notice,
    page: pageOf(action, notice),
    link: !action && typeof data.link === 'string' ? data.link : undefined,
    remoteMonitoring: read(data.remoteMonitoring),
  };
}
