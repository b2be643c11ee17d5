import { useIsFocused } from '@react-navigation/native';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { waterSlice, type ReportRequest } from '../state/waterSlice';

/**
 * Requests a report whenever its page gets focus, and keeps it fresh. `status` is undefined once the store has this report.
 * `isThere`: its figures are, even while they are read again.
 */
export function useWaterReport({ view, startDate, endDate }: ReportRequest) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const report = useAppSelector(waterSlice.selectors.getReport);
  const ask = () => void dispatch(waterSlice.actions.retrieveWaterTrackingReport({ view, startDate, endDate }));
  // The store has one report: the page above may have replaced this one.
  useKeptFresh(ask, `${view} ${startDate} ${endDate} ${isFocused}`);

  const isThisOne = report?.startDate === startDate && report.endDate === endDate;
  return {
    status: pageStatusOf(isThisOne ? report.progress : 'loading'),
    isThere: isThisOne && report.isThere,
    retry: ask,
  };
}
