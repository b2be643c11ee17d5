/*
 * Chooses the single toast to show from flags that may be true at the same time. The first row of
 * a priority table whose flag is true wins, and a lower one appears only once those above it are
 * cleared.
 */
import type { GlyphName } from '@/media/icons/model/glyphs';

export type HoodToastName =
  | 'timerIsOver'
  | 'showTolviSyncToast'
  | 'showHobNotWorkingToast'
  | 'showTolviSyncWorkingToast'
  | 'showWatchdogToast';

export type HoodToastFlags = { readonly [Name in HoodToastName]?: boolean };

interface HoodToastRow {
  name: HoodToastName;
  /**
   * A translation key, not the text itself.
   */
  message: string;
  icon?: GlyphName;
  /** Closing this toast also closes that one, which has the same message. */
  covers?: HoodToastName;
}

/** In order of priority, highest first. */
const hoodToasts: readonly HoodToastRow[] = [
  { name: 'timerIsOver', message: 'HO.DASHBOARD.TIMER_IS_OVER' },
  {
    name: 'showTolviSyncToast',
    message: 'HO.DASHBOARD.TOLVI_SYNC_TOAST_MESSAGE',
    icon: 'exclamation-circle',
    covers: 'showTolviSyncWorkingToast',
  },
  {
    name: 'showHobNotWorkingToast',
    message: 'HO.DASHBOARD.TOLVI_SYNC_TOAST_HOB_NOT_WORKING',
    icon: 'exclamation-circle',
  },
  { name: 'showTolviSyncWorkingToast', message: 'HO.DASHBOARD.TOLVI_SYNC_IS_WORKING_TOAST' },
  { name: 'showWatchdogToast', message: 'HO.DASHBOARD.TOAST_WATCHDOG' },
];

/**
 * Undefined if no flag is true. A missing flag counts as false.
 */
export const toastOf = (flags: HoodToastFlags) => hoodToasts.find(({ name }) => flags[name]);
