import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { airToWaterSlice } from '../state/airToWaterSlice';

const { actions, selectors } = airToWaterSlice;

/** The active heat pump's schedules, and the page's status until they are loaded. */
export function useHeatPumpSchedules() {
  const dispatch = useAppDispatch();
  const schedules = useAppSelector(selectors.getSchedules);
  const haveCome = useAppSelector(selectors.getHaveSchedulesCome);
  const isLoading = useLoader('retrieveSchedulesLoader');

  const read = () => void dispatch(actions.retrieveAtwSchedule());
  // Another phone may have changed them, and a change sends the whole schedule.
  useKeptFresh(read);

  const status: PageStatusName | undefined = haveCome ? undefined : isLoading ? 'loading' : 'failed';
  return { schedules, page: { status, onRetry: read } };
}
