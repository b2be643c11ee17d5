import { useIsFocused } from '@react-navigation/native';
import type { PayloadAction } from '@reduxjs/toolkit';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { questionOf } from './state/questionOf';
import { statisticsSlice } from './state/statisticsSlice';

const { isAnswered, hasFailed } = statisticsSlice.selectors;

/** The figures of this request, never those of an earlier one, or the status to show instead. */
export type Answer<Figures> = {
  /** `figures` is from the cache, as the latest request has failed or the phone is offline. */
  isOld: boolean;
  retry: () => void;
} & ({ figures: Figures; status?: undefined } | { figures?: undefined; status: 'loading' | 'failed' });

/** Dispatches a request of the statistics slice, and keeps its figures fresh. */
export function useStatistics<Figures>(
  request: PayloadAction<unknown>,
  select: (state: AppState) => Figures,
): Answer<Figures> {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOffline = useIsOffline();
  const question = useAppSelector((state) => questionOf(state, request.payload));
  const isThere = useAppSelector((state) => isAnswered(state, request.type, question));
  const isRefused = useAppSelector((state) => hasFailed(state, request.type, question));
  const figures = useAppSelector(select);

  const retry = () => void dispatch(request);
  // The store has one answer to each kind of request: another page may have replaced this one.
  useKeptFresh(retry, `${question} ${isFocused}`);

  if (isThere) return { figures, isOld: isRefused || isOffline, retry };
  return { status: isRefused ? 'failed' : 'loading', isOld: false, retry };
}
