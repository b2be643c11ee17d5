import { numberOf } from '@/app/core/units';
import { AtwWorkingMode } from '@/appliances/model/machineModes';

/** Whether a place is currently being heated or cooled, for `Temperature`. */
export function temperatureState(workingMode: string | undefined, measured?: string, wanted?: string) {
  const [now, goal] = [numberOf(measured), numberOf(wanted)];
  if (now === undefined || goal === undefined) return 'default';
  if (workingMode === AtwWorkingMode.HEAT && now < goal) return 'warm';
  return workingMode === AtwWorkingMode.COOL && now > goal ? 'cool' : 'default';
}
