import { isTankSchedule } from '../schedules/model/kinds';
import { useHeatPumpSchedules } from '../schedules/useHeatPumpSchedules';

/** The hot water schedules, and the active one. */
export function useTankSchedules() {
  const { schedules, page } = useHeatPumpSchedules();
  const own = schedules.filter(isTankSchedule);
  return { schedules: own, active: own.find(({ active }) => active), page };
}
