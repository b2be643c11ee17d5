import type { Action } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import type { AppState } from '@/app/core/AppState';
import type { Appliance } from '@/appliances/model/Appliance';
import type { GeoFenceServiceData } from '../geofence/model/geofence';

export interface NotificationManagerProps {
  appliances: Readonly<Record<string, Appliance>>;
  appliancesNumber: number;
  authLoading: boolean;
  translationsLoading: boolean;
}

interface MainViewSlots {
  /** Shows what the cloud tells. */
  NotificationCommon?: ComponentType<NotificationManagerProps>;
  Promo?: ComponentType;
  startBackgroundProactiveTemperature?: (data: GeoFenceServiceData) => Action;
  /** The last failed answer to an invitation into a family. */
  getUpdateMultiAccountInvitationError?: (state: AppState) => { code?: unknown } | null | undefined;
}

/** What other subsystems add to the main view. Each fills in its own, in its register. */
export const mainViewSlots: MainViewSlots = {};
