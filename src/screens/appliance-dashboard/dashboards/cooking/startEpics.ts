/*
 * Cancels foreign infusion notices when the home is shown, except in demo mode; their module is
 * imported only when that happens.
 */
import { defineEpic, silently } from '@/app/core/defineEpic';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

const cancelForeignNotices = async () => (await import('./epics/infusionNotices')).cancelForeignNotices();

export const startEpics = [
  defineEpic('cancelForeignInfusions', sessionSlice.actions.homeShown, 'latest', (_, state) =>
    demoSlice.selectors.getIsDemoMode(state) ? [] : silently(cancelForeignNotices()),
  ),
];
