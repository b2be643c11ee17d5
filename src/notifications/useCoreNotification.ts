import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { noticeSlots } from './noticeSlots';
import { modalsSlice, setFunctionNotAvailable } from './state/modalsSlice';

/** The flags by which any code can show a toast, and the functions that reset them. */
export function useCoreNotification() {
  const dispatch = useAppDispatch();
  return {
    showOtaUpdateCompletedNotification: useAppSelector((state) => noticeSlots.getOtaUpdateCompletedToast?.(state)),
    showDemoToast: useAppSelector(demoSlice.selectors.getShowDemoToast),
    isFunctionNotAvailableVisible: useAppSelector(modalsSlice.selectors.getModalFunctionNotAvailable),
    hiddenOtaUpdateCompletedNotification: () => {
      const action = noticeSlots.setUpdateCompletedToast?.(false);
      if (action) dispatch(action);
    },
    setShowToast: () => void dispatch(demoSlice.actions.setShowToast(false)),
    setFunctionNotAvailable: () => void dispatch(setFunctionNotAvailable(false)),
  };
}
