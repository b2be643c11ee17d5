import { useLayoutEffect } from 'react';
import { useTrouble } from '@/_shared/blocks/page-status/useTrouble';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useForeground } from '@/app/core/useForeground';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { airToWaterSlice } from '../state/airToWaterSlice';

const { actions, selectors } = airToWaterSlice;

/**
 * The active heat pump's schedules, and the page's status until they are loaded. Each page reloads them, also when the
 * network or the app is back.
 */
export function useHeatPumpSchedules() {
  const dispatch = useAppDispatch();
  const schedules = useAppSelector(selectors.getSchedules);
  const haveCome = useAppSelector(selectors.getHaveSchedulesCome);
  const isLoading = useLoader('retrieveSchedulesLoader');
  const trouble = useTrouble();

  const read = () => void dispatch(actions.retrieveAtwSchedule());
  // A layout effect sets the loading state before the first paint, which would otherwise show an error.
  useLayoutEffect(() => void dispatch(actions.retrieveAtwSchedule()), [dispatch, trouble]);
  // Another phone may have changed them, and a change sends the whole schedule.
  useForeground(read);

  const status: PageStatusName | undefined = haveCome ? undefined : isLoading ? 'loading' : trouble;
  return { schedules, page: { status, onRetry: read } };
}
