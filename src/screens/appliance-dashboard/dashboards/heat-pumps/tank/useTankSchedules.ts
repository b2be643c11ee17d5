import { isTankSchedule } from '../schedules/model/kinds';
import { useHeatPumpSchedules } from '../schedules/useHeatPumpSchedules';

/** The weeks that are planned for the hot water, and the one that runs. */
export function useTankSchedules() {
  const { schedules, page } = useHeatPumpSchedules();
  const own = schedules.filter(isTankSchedule);
  return { schedules: own, active: own.find(({ active }) => active), page };
}
