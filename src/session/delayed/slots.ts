import type { Action } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import { defineSlot } from '@/app/core/points';
import type { GeoFenceServiceData } from '../geofence/model/geofence';

export interface NotificationManagerProps {
  authLoading: boolean;
  translationsLoading: boolean;
}

interface MainViewSlots {
  /** Shows the notices from the cloud. */
  NotificationCommon?: ComponentType<NotificationManagerProps>;
  /** Tells that a drink is cold. */
  DrinkAlarm?: ComponentType;
  /** Counts down while a drink steeps, and takes its place below the screens. */
  InfusionReminder?: ComponentType;
  Promo?: ComponentType;
  StoreFeedbackModal?: ComponentType;
  startBackgroundProactiveTemperature?: (data: GeoFenceServiceData) => Action;
}

/** Components that other subsystems add to the main view. */
export const mainViewSlots = defineSlot<MainViewSlots>({});
