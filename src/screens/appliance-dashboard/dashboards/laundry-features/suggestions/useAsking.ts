import type { Action } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** Requests the questions or the suggestion. `status` is the request's status until the response is there. */
export function useAsking(subject: 'questions' | 'suggestion', isThere: boolean) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => selectors.getFailedReading(state) === subject);
  const ask = useCallback(
    (...requests: Action[]) => [actions.setFailedReading(null), ...requests].forEach((action) => dispatch(action)),
    [dispatch],
  );
  const waiting = hasFailed ? 'failed' : 'loading';
  return { ask, status: isThere ? undefined : waiting } as const;
}
