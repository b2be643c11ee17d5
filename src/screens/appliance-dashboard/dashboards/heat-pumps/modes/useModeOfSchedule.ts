import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { modeOf } from '../model/heatPumpModes';
import { withMode } from '../schedules/model/globalSchedule';
import { airToWaterSlice } from '../state/airToWaterSlice';

/** Stores the mode in the draft of the global schedule, and returns to the editor. */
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
