/*
 * Starts a planned cooking, either at once or by way of the instructions, which receive the plan
 * and start it themselves.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import type { ProbePlan } from '../model/ProbeProgram';
import { probeSelectors } from '../state/accessoriesSlice';
import { getShowInsertProbeStep } from '../state/activeProbe';
import { startCooking } from '../state/cookings';

/** Skips the instructions if the person has hidden them. */
export const beginCooking =
  (id: string, plan: ProbePlan): AppThunk =>
  (dispatch, getState) => {
    const { probeInstructions } = probeSelectors.getProbeSettingsOf(getState(), id);
    // Both the probe's setting and the prompt must allow the instructions; if either is off, the
    // cooking starts directly.
    if (probeInstructions && getShowInsertProbeStep(getState())) NavigationService.navigate('InsertProbe', { plan });
    else dispatch(startCooking(id, plan));
  };
