/*
 * Answers the app's requests about a person's notices and their settings, and remembers which
 * phones would get push messages. Notices live in the person's own records, and `historyOf` is the
 * common way to read them. Marking and deleting first write to the records and then answer with
 * the list read afresh. Phones are kept in a map of the running feature instead, and a control
 * request joins them with the latest notice of their person.
 */
import type { Notice } from '@/notifications/model/Notice';
import {
  MultipleModeSelection,
  type NotificationEntry,
  type NotificationSettings,
} from '@/notifications/model/notificationRecords';
import { notificationsDemoAnswers as demo } from '@/services/clients/NotificationsDemoAnswers';
import { sampleHistory } from '@/services/clients/sampleNotices';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import type { Person } from '../accounts/Person';
import { kept, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';
import { HISTORY, settingsAddress, settingsOf } from '../notices/sendNotice';

/**
 * Turns the stored order round, so that the last stored notice comes first. `pushMessage` relies
 * on this when it takes entry 0 as the latest. `toReversed` makes a copy, so the stored order
 * isn't touched.
 */
const historyOf = ({ records }: Person) => ({
  payload: { history: (records.list(HISTORY) as NotificationEntry[]).toReversed() },
});

function markAsRead(person: Person, ids: readonly string[]) {
  // Goes through the stored notices instead of `ids`, so an id without a notice is ignored and
  // nothing is merged at its address.
  for (const { id = '' } of historyOf(person).payload.history)
    if (ids.includes(id)) person.records.merge(`${HISTORY}/${id}`, { readed: true });
  return historyOf(person);
}
function takeOut(person: Person, ids: readonly string[]) {
  for (const id of ids) person.records.remove(`${HISTORY}/${id}`);
  return historyOf(person);
}

const handlers: Handlers<typeof notificationsEndpoints> = {
  retrieveNotifications: ({ person }) => historyOf(person),
  // The id in the path may also name a cluster, which can return several notices. Without a match
  // the history is empty.
  retrieveNotification: ({ person, path }) => ({
    payload: {
      history: historyOf(person).payload.history.filter(({ id, cluster }) => [id, cluster].includes(path.id)),
    },
  }),
  setAsReadNotification: ({ person, path }) => markAsRead(person, [path.id!]),
  setNotificationsAsRead: ({ person, body }) => markAsRead(person, body.ids),
  setAllNotificationsAsRead: ({ person }) =>
    markAsRead(
      person,
      historyOf(person).payload.history.map(({ id = '' }) => id),
    ),
  // An action other than DELETE marks the notices as read.
  updateNotificationList: ({ person, body: { actionType, ids } }) =>
    (actionType === MultipleModeSelection.DELETE ? takeOut : markAsRead)(person, ids),
  deleteNotification: ({ person, body }) => takeOut(person, body.ids),
  retrieveNotificationSettings: ({ person, query }) => ({
    payload: person.records.read(settingsAddress(query.macAddress, query.variant)) as NotificationSettings,
  }),
  setNotificationSetting({ person, query: { macAddress, variant }, body }) {
    person.records.merge(settingsAddress(macAddress, variant), body);
    return { payload: settingsOf(person, macAddress, variant) };
  },
  retrieveAutodoseStatus: saved('', { enabled: true }),
  updateAutodoseStatus: kept(),
};

/** What the push services would deliver of a person's latest notice. They carry texts only. */
function pushMessage(person: Person | undefined) {
  // There is no message if the account isn't found or has no notices.
  const notice = person && historyOf(person).payload.history[0];
  if (!notice) return undefined;
  const { title, message, confirmAction } = notice as Notice;
  const data = { notice: JSON.stringify(notice), ...(confirmAction && { action: JSON.stringify(confirmAction) }) };
  return { title, message, data };
}

export const feature: Feature = ({ people }) => {
  /** The phones that would get a notice while the app is closed. A phone belongs to the last person who has sent it. */
  const phones = new Map<string, { email: string; kind: string }>();
  // These handlers stand inside the feature because they share `phones`. The others need just the
  // person's records.
  const phoneHandlers: Handlers<typeof notificationsEndpoints> = {
    registerPushToken({ person, body: { token, kind } }) {
      phones.set(token, { email: person.email, kind });
      return { payload: {} };
    },
    removePushToken({ person, body: { token } }) {
      // If Ann and then Ben register the same phone, a late removal by Ann is ignored, and Ben's
      // registration stays.
      if (phones.get(token)?.email === person.email) phones.delete(token);
      return { payload: {} };
    },
  };
  return {
    clients: [serve('notifications', notificationsEndpoints, { ...handlers, ...phoneHandlers }, demo)],
    controls: {
      'GET push-tokens': () =>
        Array.from(phones, ([token, phone]) => ({ token, ...phone, latest: pushMessage(people.find(phone.email)) })),
    },
    furnishHome({ person, isLivedIn }, appliances) {
      if (!isLivedIn) return;
      const addressOf = (type: string) =>
        appliances.find(({ record }) => record.applianceTypeName === type)?.macAddress;
      // Reversed here and again in `historyOf`, the samples are returned in their own order.
      person.records.addAll(HISTORY, sampleHistory(addressOf).toReversed());
    },
  };
};
