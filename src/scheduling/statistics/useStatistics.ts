import type { PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { questionOf } from './state/questionOf';
import { statisticsSlice } from './state/statisticsSlice';

const { isAnswered, hasFailed } = statisticsSlice.selectors;

export interface Answer<Figures> {
  /** Undefined until this request is answered; never the data of an earlier request. */
  figures: Figures | undefined;
  /** The status to show instead while `figures` is undefined. */
  status: 'loading' | 'failed' | 'offline' | undefined;
  /** `figures` is from the cache, as the latest request has failed or the phone is offline. */
  isOld: boolean;
  retry: () => void;
}

/** Dispatches a request of the statistics slice, and again when the request changes or the network is back. */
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
