import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { usePageStatus } from '../../components/usePageStatus';
import { waterSlice, type ReportRequest } from '../state/waterSlice';

/** Asks for a report whenever its page comes to the front. There is no `status` once the stored one is this one. */
export function useWaterReport({ view, startDate, endDate }: ReportRequest) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const report = useAppSelector(waterSlice.selectors.getReport);
  const ask = useCallback(
    () => void dispatch(waterSlice.actions.retrieveWaterTrackingReport({ view, startDate, endDate })),
    [dispatch, view, startDate, endDate],
  );
  useEffect(() => {
    if (isFocused) ask();
  }, [isFocused, ask]);

  const isThisOne = report?.startDate === startDate && report.endDate === endDate;
  return { status: usePageStatus(isThisOne ? report.progress : 'loading'), retry: ask };
}
