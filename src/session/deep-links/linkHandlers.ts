import type { Action } from '@reduxjs/toolkit';
import { defineSlot } from '@/app/core/points';

interface LinkHandlers {
  /** Opens a link that came while the app runs. */
  open(url: string): void;
  /** The actions to dispatch for the link that has launched the app. */
  launch(url: string): readonly Action[];
}

/** The handlers are loaded with the subsystems, after the first screen. Until then links are ignored. */
export const linkHandlers = defineSlot<LinkHandlers>({ open: () => {}, launch: () => [] });
