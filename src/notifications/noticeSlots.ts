import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';

interface NoticeSlots {
  getActiveProbe?: (state: AppState) => { id: string; applianceTypeName: string } | undefined;
  getOtaUpdateCompletedToast?: (state: AppState) => boolean;
  setUpdateCompletedToast?: (isShown: boolean) => Action;
}

/** Functions that notices need from other features, which implement them. */
export const noticeSlots = defineSlot<NoticeSlots>({});
