import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { InDemo } from '../model/InDemo';
import { demoSlice } from '../state/demoSlice';

const LATE_TOAST_MS = 400;

/** Wraps what a press does: in the demo a toast says that it isn't available there. */
export function useOutsideDemo(inDemo: InDemo = 'toast') {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const showToast = () => dispatch(demoSlice.actions.setShowToast(true));
  return (act: () => unknown): void => {
    if (!isDemoMode || inDemo === 'works') act();
    else if (inDemo === 'toast') showToast();
    else setTimeout(showToast, LATE_TOAST_MS);
  };
}
