import type { HomeRows } from '@/appliances/modules/modulePoints';
import { notificationsSlice } from './state/notificationsSlice';

const { storeServiceCommunications } = notificationsSlice.actions;

export const homeRows = {
  popupServiceComunication: {
    module: 'popupServiceCommunication',
    store: (communications: unknown[]) => storeServiceCommunications(communications),
  },
} satisfies HomeRows;
