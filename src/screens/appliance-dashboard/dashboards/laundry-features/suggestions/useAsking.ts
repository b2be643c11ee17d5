import type { Action } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';

const { actions, selectors } = appliancesSlice;

/** Asks the cloud for the questions or for their outcome. `status` is what stands there until the answer has come. */
export function useAsking(subject: 'questions' | 'suggestion', isThere: boolean) {
  const dispatch = useAppDispatch();
  const trouble = useTrouble();
  const hasFailed = useAppSelector((state) => selectors.getFailedChange(state) === subject);
  const ask = useCallback(
    (...requests: Action[]) => [actions.setFailedChange(null), ...requests].forEach((action) => dispatch(action)),
    [dispatch],
  );
  const waiting: typeof trouble | 'loading' = hasFailed ? trouble : 'loading';
  return { ask, status: isThere ? undefined : waiting };
}
