import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { useIsOffline } from '@/screens/support/useIsOffline';
import type { HolidayMode } from '@/services/model/records/schedules';

const { actions, selectors } = airConditionerSlice;
const NONE: HolidayMode = {};

/** The open unit's holiday, read anew, and while it isn't known, why. Nobody is on holiday in the demo. */
export function useHoliday(macAddress: string) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const stored = useAppSelector((state) => selectors.getHolidayMode(state, macAddress));
  const hasFailed = useAppSelector(selectors.hasHolidayFailed);
  const isOffline = useIsOffline();
  useEffect(() => {
    if (!isDemoMode) dispatch(actions.retrieveHolidayMode({ macAddress }));
  }, [dispatch, macAddress, isDemoMode, isOffline]);

  return {
    holiday: isDemoMode ? NONE : stored,
    status: isOffline ? 'offline' : hasFailed ? 'failed' : 'loading',
    retry: () => void dispatch(actions.retrieveHolidayMode({ macAddress })),
  } as const;
}
