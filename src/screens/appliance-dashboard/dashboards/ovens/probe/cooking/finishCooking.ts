import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { probeSelectors } from '../state/accessoriesSlice';
import { planOf } from '../model/plans';
import { startCooking, stopCooking } from '../state/cookings';

/** Ends a cooking, unless it has ended by itself. If the probe's dashboard is open, it also opens the report. */
export const finishCooking =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(stopCooking(id));
    const [report] = probeSelectors.getReportsOf(getState(), id);
    if (report && probeSelectors.getActiveProbeId(getState()) === id)
      NavigationService.navigate('ProbeCookingReport', { startTimeStamp: report.startTimeStamp });
  };

/** Watches the food on, also after its cooking has ended by itself. */
export const keepMeasuring =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const [report] = probeSelectors.getReportsOf(getState(), id);
    if (report && !probeSelectors.getCookingOf(getState(), id)) dispatch(startCooking(id, planOf(report)));
  };
