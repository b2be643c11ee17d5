/*
 * Cancels foreign infusion notices when the home page is shown; in demo mode it does nothing, so
 * the notices are left as they are.
 */
import { defineEpic, silently } from '@/app/core/defineEpic';
import type { Logic } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { cancelForeignNotices } from '../../cooking/epics/infusionNotices';

export const logic: Logic = {
  epics: [
    defineEpic('cancelForeignInfusions', sessionSlice.actions.homeShown, 'latest', (_, state) =>
      demoSlice.selectors.getIsDemoMode(state) ? [] : silently(cancelForeignNotices()),
    ),
  ],
};
