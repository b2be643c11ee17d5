import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { patience } from '@/app/core/patience';
import { EppState } from '../model/enrollmentEnums';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

const EPP_SECONDS = 600;

/** The countdown for the second download. Based on the clock, so it's right after the app was in the background. */
export function useEppTimer() {
  const dispatch = useAppDispatch();
  const secondsLeft = useAppSelector(selectors.getTimerEPPvalue) ?? EPP_SECONDS;
  const isOver = useAppSelector(selectors.getTimeOutEPPDownload);
  const isRunning = useAppSelector(selectors.getEppState) === EppState.DOWNLOADING;

  useEffect(() => {
    if (!isRunning) return;
    const end = Date.now() + EPP_SECONDS * 1000;
    const tick = setInterval(
      () => dispatch(actions.setTimerEPP(Math.max(0, Math.round((end - Date.now()) / 1000)))),
      1000,
    );
    // After a return to the app the cloud is asked once more before the download counts as failed.
    const waiting = patience(EPP_SECONDS * 1000).subscribe(() => {
      dispatch(actions.setTimeOutEPPDownload(true));
      dispatch(actions.setEppState(EppState.FAILED));
    });
    return () => {
      clearInterval(tick);
      waiting.unsubscribe();
    };
  }, [dispatch, isRunning]);

  function waitAgain() {
    dispatch(actions.setTimerEPP(EPP_SECONDS));
    dispatch(actions.setTimeOutEPPDownload(false));
    dispatch(actions.setEppState(EppState.DOWNLOADING));
  }
  return { left: { minutes: Math.floor(secondsLeft / 60), seconds: secondsLeft % 60 }, isOver, waitAgain };
}
