import { defineSlice, request } from '@/app/core/defineSlice';
import type { NotificationAction } from '../model/NotificationAction';

/** What the cloud has to tell. */
export const notificationsSlice = defineSlice({
  name: 'notifications',
  initialState: {},
  reducers: {
    /** Does what a pressed notice asks for. */
    handleNotificationAction: request<NotificationAction | undefined>(),
  },
});
