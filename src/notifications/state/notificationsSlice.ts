import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { NotificationAction } from '../model/NotificationAction';

export interface NotificationSettingsRequest {
  macAddress: string;
  applianceTypeName: string;
  /** The unit of a laundry centre. */
  variant?: 'WM' | 'TD';
}

interface NotificationsState {
  serviceCommunications: readonly unknown[];
}

const initialState: NotificationsState = { serviceCommunications: [] };

/** What the cloud has to tell. */
export const notificationsSlice = defineSlice({
  name: 'notifications',
  initialState,
  reducers: {
    storeServiceCommunications(state, { payload }: PayloadAction<readonly unknown[]>) {
      state.serviceCommunications = payload;
    },
    retrieveNotifications: request<{ id?: string; noLoader?: boolean } | undefined>(),
    retrieveNotificationSettings: request<NotificationSettingsRequest | undefined>(),
    /** Does what a pressed notice asks for. */
    handleNotificationAction: request<NotificationAction | undefined>(),
  },
});
