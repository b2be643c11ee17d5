import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useIsOffline } from '@/screens/support/useIsOffline';
import { airPurifierSlice, type Reading } from './state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;

const retrievals = {
  airQuality: actions.retrieveAirQuality,
  scheduledPrograms: actions.retrieveScheduledDataAP,
  reminders: actions.retrieveReminders,
  phoneNumbers: actions.retrievePhoneNumbers,
  allPrefix: actions.retrievePrefixNumbers,
} satisfies Record<Reading, unknown>;

/** Reads anew on opening, for another appliance and with the network. Gives what a `PageFrame` needs until then. */
export function useReading(reading: Reading) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isOffline = useIsOffline();
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const status = useAppSelector((state) => selectors.getStatusOf(state, reading));
  useEffect(() => void dispatch(retrievals[reading]()), [dispatch, reading, macAddress, isOffline]);
  return {
    status: status && isOffline ? ('offline' as const) : status,
    /** What was read earlier is shown, and can't be read anew. */
    isStale: !status && isOffline && !isDemo,
    onRetry: () => void dispatch(retrievals[reading]()),
  };
}
