import { useEffect } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useNotification } from '@/notifications/useNotification';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { hasBegun } from '../model/runningCommands';
import { getCookings } from '../state/hobFacts';

const { actions, selectors } = hobsSlice;

/**
 * Waiting for a start also ends after a timeout, so check whether the hob is really cooking. In the demo the waiting
 * ends before the hob has started.
 */
function getIsTakenUp(state: AppState, macAddress: string) {
  const sent = appliancesSlice.selectors.getLastRequestOf(state, macAddress)?.request.sendCommandPayload;
  return (
    demoSlice.selectors.getIsDemoMode(state) || hasBegun(getCookings(state), sent, selectors.getSelectedCoil(state))
  );
}

/**
 * Shows whether the hob is cooking, once waiting for the start has ended. Errors are shown by a separate note on the
 * dashboard.
 */
export function useStartNotice(macAddress: string, onStarted: () => void) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const { probeStatus } = useKuvRoute<'ApplianceDashboard'>().params;
  const isWanted = useAppSelector(selectors.getShowStartGuidedCookingNotification);
  const hasFailed = useAppSelector((state) => !!appliancesSlice.selectors.getCommandProblemOf(state, macAddress));
  const isTakenUp = useAppSelector((state) => isWanted && getIsTakenUp(state, macAddress));
  const isSending = useIsSending(macAddress);

  useWhen(isWanted && !isSending, () => {
    dispatch(actions.toggleShowStartGuidedCookingNotification(false));
    if (hasFailed) return;
    if (!isTakenUp) return toastMessageV2('', { text: translate('IH.START.NOT_BEGUN') });
    toastMessageV2('', { text: translate(probeStatus ? 'IH.START.SENT_WITH_PROBE' : 'IH.START.SENT') });
    onStarted();
  });
  // Resets the flag on unmount, so that an old message isn't shown at the next visit.
  useEffect(() => () => void dispatch(actions.toggleShowStartGuidedCookingNotification(false)), [dispatch]);
}
