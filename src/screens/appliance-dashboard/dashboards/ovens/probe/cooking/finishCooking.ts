import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { probeSelectors } from '../state/accessoriesSlice';
import { stopCooking } from '../state/cookings';

/** Ends a cooking. If the probe's dashboard is open, it also opens the report. */
export const finishCooking =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const cooking = probeSelectors.getCookingOf(getState(), id);
    dispatch(stopCooking(id));
    if (cooking && probeSelectors.getActiveProbeId(getState()) === id)
      NavigationService.navigate('ProbeCookingReport', { startTimeStamp: cooking.startTimeStamp });
  };
