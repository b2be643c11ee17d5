import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';
import { checkNotificationsEpics } from './checkNotificationsEpics';
import { noticeActionEpics } from './noticeActionEpics';
import { popupEpics } from './popupEpics';
import { modalsSlice } from './state/modalsSlice';
import { notificationsSlice } from './state/notificationsSlice';
import { popupsSlice } from './state/popupsSlice';

export const notifications: Subsystem = {
  name: 'notifications',
  slices: [modalsSlice, popupsSlice, notificationsSlice],
  epics: [...popupEpics, ...noticeActionEpics, ...checkNotificationsEpics],
  brings: [homeModules.with({ load: async () => (await import('./homeRows')).homeRows })],
};
