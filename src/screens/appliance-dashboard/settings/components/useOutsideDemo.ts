import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { InDemo } from '../model/SettingRow';

const LATE_TOAST_MS = 400;

/** Runs what a press stands for, unless the demo answers it with its toast. */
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
