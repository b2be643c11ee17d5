import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { InDemo } from '../model/HeldRow';

const LATE_TOAST_MS = 400;

/** Wraps a press handler: in the demo it may show a toast instead. */
export function useOutsideDemo(inDemo: InDemo | undefined) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const showToast = () => dispatch(demoSlice.actions.setShowToast(true));
  return (act: () => void) => {
    if (!isDemoMode || !inDemo) act();
    else if (inDemo === 'toast') showToast();
    else setTimeout(showToast, LATE_TOAST_MS);
  };
}
