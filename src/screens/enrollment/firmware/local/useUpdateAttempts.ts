import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { keepAwake } from '@/platform/keep-awake/keepAwake';
import { troubleHint } from '@/services/state/troubleHint';
import { useQuitQuestion } from '../../help/headers/useQuitQuestion';
import { FWVersionStatus } from './model/firmwareRecords';
import { failureOf } from './model/updateSteps';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';
import { getMayBeInstalling } from './state/getMayBeInstalling';

const { actions, selectors } = firmwareUpdateSlice;

/** Starts and counts the update attempts, and cancels a running one on unmount. The page draws the `question` before. */
export function useUpdateAttempts(start: () => Action) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectors.getFWStatus);
  const attempts = useAppSelector(selectors.getNumberAttempts);
  const failure = failureOf(
    status,
    useAppSelector(selectors.getActionList),
    useAppSelector(getMayBeInstalling),
    useAppSelector(troubleHint),
  );
  useEffect(() => () => void dispatch(actions.cleanBle()), [dispatch]);
  // A phone that falls asleep breaks off the update. Its details may lie above the page meanwhile.
  const isRunning = status === FWVersionStatus.LOADING;
  useEffect(() => (isRunning ? keepAwake() : undefined), [isRunning]);
  const { question, ask } = useQuitQuestion({ route: useKuvRoute() });
  useLeaveGuard(isRunning, ask);

  function attempt() {
    dispatch(actions.resetActionList());
    dispatch(actions.setNumberAttempts(attempts + 1));
    dispatch(start());
  }
  return {
    status,
    attempts,
    attempt,
    question,
    failureTexts: { title: translate(failure.title), description: translate(failure.description) },
  };
}
