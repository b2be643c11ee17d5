/*
 * Starts a smart check-up and tracks it as idle, running or finished. The start stores the former
 * check-up time and dispatches the request. From then on a timer looks once a second whether the
 * loader has ended, and compares the times to tell success from failure.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { mixpanelMaintenanceInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { refrigeratorSlice } from '@/screens/appliance-dashboard/dashboards/refrigerators/state/refrigeratorSlice';

const READ_EVERY_MS = 1000;

/**
 * The former time exists just while running. It may be undefined, for an appliance that has had no
 * check-up, and any time that arrives then counts as new.
 */
type Run = { stage: 'idle' | 'finished' } | { stage: 'running'; formerCheckUp: string | undefined };

/** A check-up has finished when the appliance has a new time for its last one. The loader ends after a failure too. */
export function useCheckUpRun(lastCheckUp: string | undefined) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const smartCheckUpLoader = useAppSelector(refrigeratorSlice.selectors.getSmartCheckUpLoader);
  const [run, setRun] = useState<Run>({ stage: 'idle' });

  // An effect event, so that each tick sees the current loader and check-up time without the timer
  // being set up anew when they change.
  const read = useEffectEvent(() => {
    if (run.stage !== 'running' || smartCheckUpLoader) return;
    // The loader's end alone doesn't tell success. An unchanged time means failure: the stage
    // returns to idle, so that the user can try again, and a message appears.
    const hasFailed = lastCheckUp === run.formerCheckUp;
    setRun({ stage: hasFailed ? 'idle' : 'finished' });
    if (hasFailed)
      toastMessageV2(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, { text: translate('SMART_CHECK_UP.FAILED') });
  });

  // Depends on `run` alone. Leaving the running stage or unmounting clears the interval. The first
  // look comes a full second after the start, which gives the loader that long to turn on. If it
  // were still off, an unchanged time would count as a failure.
  useEffect(() => {
    if (run.stage !== 'running') return undefined;
    const timer = setInterval(() => read(), READ_EVERY_MS);
    return () => clearInterval(timer);
  }, [run]);

  function start() {
    // Remembers the time before the request goes out, as the comparison needs the value from
    // before the check.
    setRun({ stage: 'running', formerCheckUp: lastCheckUp });
    dispatch(refrigeratorSlice.actions.startSmartCheckUp());
    mixpanelMaintenanceInteraction({ ctaType: MixpanelCtaTypes.START_CHECK_UP });
  }

  return { stage: run.stage, start };
}
