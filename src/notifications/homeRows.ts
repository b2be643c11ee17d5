/*
 * Maps one home module to the notifications store and lets through just the messages whose title
 * is a string, since the title is later translated and may serve as a key.
 */
import type { HomeRows } from '@/appliances/modules/modulePoints';
import type { ServiceCommunication } from './model/notificationRecords';
import { notificationsSlice } from './state/notificationsSlice';

const { storeServiceCommunications } = notificationsSlice.actions;

export const homeRows = {
  popupServiceComunication: {
    module: 'popupServiceCommunication',
    store: (communications: ServiceCommunication[]) =>
      storeServiceCommunications(communications.filter((message) => typeof message?.title === 'string')),
  },
} satisfies HomeRows;
