/*
 * Connects a page to one reading of the purifier slice. `ask` dispatches the matching retrieve
 * action, both to keep the data fresh and for a retry, and the slice's status is then combined
 * with the connection and the demo mode.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { demoSlice } from '@/appliances/state/demoSlice';
import { airPurifierSlice, type Reading } from './state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;

/**
 * `satisfies` makes a missing entry a type error when a `Reading` is added.
 */
const retrievals = {
  airQuality: actions.retrieveAirQuality,
  scheduledPrograms: actions.retrieveScheduledDataAP,
  reminders: actions.retrieveReminders,
  phoneNumbers: actions.retrievePhoneNumbers,
  allPrefix: actions.retrievePrefixNumbers,
  agreement: actions.retrievePrivacyAgreement,
} satisfies Record<Reading, unknown>;

/** Reads it for the open appliance, and keeps it fresh. Returns `PageFrame` props. */
export function useReading(reading: Reading) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isOffline = useIsOffline();
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const status = useAppSelector((state) => selectors.getStatusOf(state, reading));
  const ask = () => void dispatch(retrievals[reading]());
  // The address is part of the key, so that the same reading counts as a different one for another
  // purifier.
  useKeptFresh(ask, `${reading} ${macAddress}`);
  // When offline, a reading without data is 'offline', whether it was loading or had failed. With
  // data, `status` stays undefined and `isStale` marks it instead.
  return {
    status: status && isOffline ? ('offline' as const) : status,
    /** Cached data is shown, as it can't be reloaded. */
    isStale: !status && isOffline && !isDemo,
    onRetry: ask,
  };
}
