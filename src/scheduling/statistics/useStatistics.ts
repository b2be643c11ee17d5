import type { PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useIsOffline } from '@/screens/support/useIsOffline';
import { questionOf } from './state/questionOf';
import { statisticsSlice } from './state/statisticsSlice';

const { isAnswered, hasFailed } = statisticsSlice.selectors;

export interface Answer<Figures> {
  /** Only ever those of this very request. */
  figures: Figures | undefined;
  /** What stands in their place until they are there. */
  status: 'loading' | 'failed' | 'offline' | undefined;
  /** They are there, but could not be read anew. */
  isOld: boolean;
  retry: () => void;
}

/** Sends a request of the statistics slice, and again whenever it changes or the network is back. */
export function useStatistics<Figures>(
  request: PayloadAction<unknown>,
  select: (state: AppState) => Figures,
): Answer<Figures> {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const question = useAppSelector((state) => questionOf(state, request.payload));
  const isThere = useAppSelector((state) => isAnswered(state, request.type, question));
  const isRefused = useAppSelector((state) => hasFailed(state, request.type, question));
  const figures = useAppSelector(select);

  const retry = () => void dispatch(request);
  const ask = useEffectEvent(retry);
  useEffect(() => ask(), [question, isOffline]);

  if (isThere) return { figures, status: undefined, isOld: isRefused || isOffline, retry };
  const trouble = isOffline ? 'offline' : 'failed';
  return { figures: undefined, status: isRefused ? trouble : 'loading', isOld: false, retry };
}
