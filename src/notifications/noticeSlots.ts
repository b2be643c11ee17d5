import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';

interface NoticeSlots {
  getActiveProbe?: (state: AppState) => { id: string; applianceTypeName: string } | undefined;
  /** The MAC address of the updated appliance. */
  getOtaUpdateCompletedToast?: (state: AppState) => string | false;
  setUpdateCompletedToast?: (updated: false) => Action;
}

/** Functions that notices need from other features, which implement them. */
export const noticeSlots = defineSlot<NoticeSlots>({});
