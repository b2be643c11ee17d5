import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { hasCooled } from '../model/cookingStage';
import { planOf } from '../model/plans';
import { ALL_ARMED } from '../model/ProbeProgram';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';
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

/**
 * Watches the food on, also after its cooking has ended by itself. If the probe has gone on into a piece that isn't quite
 * ready, that is called too.
 */
export const keepMeasuring =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const cooking = probeSelectors.getCookingOf(getState(), id);
    const [report] = probeSelectors.getReportsOf(getState(), id);
    if (!cooking) {
      if (report) dispatch(startCooking(id, planOf(report)));
      return;
    }
    const { temperature = Infinity } = probeSelectors.getLastScanOf(getState(), id) ?? {};
    // Closer to the goal, the piece that is ready would be called again. One that is much colder is noticed by itself.
    if (temperature <= cooking.targetTemperature - 1 && !hasCooled(cooking))
      dispatch(
        probeActions.setProbeNotifications({ id, ...ALL_ARMED, firstTargetAlert: false, tempIncreasedAlert: false }),
      );
  };
