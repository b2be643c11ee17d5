import { concat, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { isAC } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { programsSlice } from '../state/programsSlice';

const ON_AFTER_MS = 2000;
const OFF_AFTER_MS = 8000;

/** The dashboard that a start from a list has led to shows for a while that a command is under way. */
export const directStartEpic = defineEpic(
  'showDirectStart',
  programsSlice.actions.startedFromList,
  'latest',
  (_, state) => {
    const loaders = (value: boolean) => [
      loadersSlice.actions.setLoader({ loaderName: 'sendCommand', value }),
      ...(isAC(getActiveApplianceType(state)) ? [airConditionerSlice.actions.loaderACOnOff(value)] : []),
    ];
    const after = (ms: number) => silently(timer(ms));
    return untilSessionEnds(
      concat(after(ON_AFTER_MS), loaders(true), after(OFF_AFTER_MS - ON_AFTER_MS), loaders(false)),
    );
  },
);
