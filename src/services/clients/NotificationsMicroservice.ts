/*
 * Builds the client for the notifications service and joins its two retrieve calls into one, which
 * chooses the endpoint by whether an id is given.
 */
import { defineMicroservice } from '../defineMicroservice';
import type { QueryParams } from '../model/endpoint';
import { notificationsEndpoints } from '../model/notificationsEndpoints';

const client = defineMicroservice({
  service: 'notifications',
  contentType: 'application/json;charset=utf-8',
  endpoints: notificationsEndpoints,
  demo: async () => (await import('./NotificationsDemoAnswers')).notificationsDemoAnswers,
});

/**
 * An empty id counts as none and so requests the whole history.
 */
export const NotificationsMicroservice = {
  ...client,

  /** The whole history, or one entry. */
  retrieveNotifications: (id?: string, params?: QueryParams) =>
    id ? client.retrieveNotification(id, params) : client.retrieveNotifications(params),
};
