/*
 * Supplies a unit's holiday from the store and keeps it up to date by requesting it again. The
 * stored holiday and the state of the request are returned side by side, so callers check
 * `holiday` first and turn to `status` only if it's missing.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import type { HolidayMode } from '@/services/model/records/schedules';

const { actions, selectors } = airConditionerSlice;
/**
 * One shared object, so the demo returns the same reference on each render.
 */
const NONE: HolidayMode = {};

/** Reloads the active unit's holiday, and returns the request's status until it's loaded. The demo has no holiday. */
export function useHoliday(macAddress: string) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const stored = useAppSelector((state) => selectors.getHolidayMode(state, macAddress));
  const hasFailed = useAppSelector(selectors.hasHolidayFailed);
  const isOffline = useIsOffline();
  const retry = () => void dispatch(actions.retrieveHolidayMode({ macAddress }));
  // The demo sends no request from here, though `retry` itself doesn't check for it.
  useKeptFresh(() => !isDemoMode && retry(), macAddress);

  // Being offline takes precedence over a failure. 'loading' is also the status after a success.
  return {
    holiday: isDemoMode ? NONE : stored,
    status: isOffline ? 'offline' : hasFailed ? 'failed' : 'loading',
    retry,
  } as const;
}
