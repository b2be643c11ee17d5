import type { Action } from '@reduxjs/toolkit';
import { defineSlot } from '@/app/core/points';

interface LinkHandlers {
  /** Opens a link that came while the app runs. */
  open(url: string): void;
  /** The actions that open the one that has launched the app. */
  launch(url: string): readonly Action[];
}

/** What handles links comes with the subsystems, after the first screen. */
export const linkHandlers = defineSlot<LinkHandlers>({ open: () => {}, launch: () => [] });
