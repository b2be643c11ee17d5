import { useLayoutEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';
import { airToWaterSlice } from '../state/airToWaterSlice';

const { actions, selectors } = airToWaterSlice;

/** The schedules of the open heat pump, which every page reads anew, and the page's status until they have come. */
export function useHeatPumpSchedules() {
  const dispatch = useAppDispatch();
  const schedules = useAppSelector(selectors.getSchedules);
  const haveCome = useAppSelector(selectors.getHaveSchedulesCome);
  const isLoading = useLoader('retrieveSchedulesLoader');
  const trouble = useTrouble();

  const read = () => void dispatch(actions.retrieveAtwSchedule());
  // Before the first paint, which would tell of a failure.
  useLayoutEffect(() => void dispatch(actions.retrieveAtwSchedule()), [dispatch]);

  const status: PageStatusName | undefined = haveCome ? undefined : isLoading ? 'loading' : trouble;
  return { schedules, page: { status, onRetry: read } };
}
