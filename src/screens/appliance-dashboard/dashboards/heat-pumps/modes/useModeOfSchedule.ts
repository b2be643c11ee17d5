import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { modeOf } from '../model/heatPumpModes';
import { withMode } from '../schedules/model/globalSchedule';
import { airToWaterSlice } from '../state/airToWaterSlice';

/** Puts the mode into the global schedule that is being edited, and leads back to it. */
export function useModeOfSchedule() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(airToWaterSlice.selectors.getScheduleGlobalMode);
  return {
    value: draft?.command?.machMode,
    choose(machMode: string) {
      dispatch(
        airToWaterSlice.actions.storeScheduleGlobalMode(withMode(draft, machMode, modeOf(machMode)?.programName)),
      );
      NavigationService.goBack();
    },
  };
}
