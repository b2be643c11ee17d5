import { createSelector } from '@reduxjs/toolkit';
import type { ZoneWish } from '../model/shownRow';
import { getOpenWishes } from './refrigeratorStatus';

/** The commands to the active appliance that are pending or have failed. */
export const getZoneWishes = createSelector([getOpenWishes], (wishes = {}): ZoneWish[] =>
  Object.values(wishes).flatMap((wish) =>
    wish?.request
      ? {
          zone: wish.request.REFZone,
          parameter: wish.name,
          isMode: wish.request.commandName !== 'setParameters',
          state: wish.stage === 'failed' ? 'failed' : 'waiting',
        }
      : [],
  ),
);
