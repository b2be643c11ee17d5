import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { usePageStatus } from '@/_shared/blocks/page-status/usePageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useForeground } from '@/app/core/useForeground';
import { waterSlice, type ReportRequest } from '../state/waterSlice';

/** Requests a report whenever its page gets focus, or the app with it. `status` is undefined once the store has this report. */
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
  // Another phone may have added drinks.
  useForeground(() => isFocused && ask());

  const isThisOne = report?.startDate === startDate && report.endDate === endDate;
  return { status: usePageStatus(isThisOne ? report.progress : 'loading'), retry: ask };
}
