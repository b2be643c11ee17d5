import { useEffectEvent, useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { scheduleSlice } from '../state/scheduleSlice';
import { scheduleTabs, timeIn, type ScheduleTab } from './model/scheduleTabs';
import { runNearest, type Run, type Timing } from './model/timing';

const { actions, selectors } = scheduleSlice;

/**
 * The chosen time, and the nearest run that the appliance currently supports. Each tab starts with the proposed run.
 */
export function useChosenRun(timing: Timing, proposed: Run, now: number) {
  const dispatch = useAppDispatch();
  const tab: ScheduleTab = useAppSelector(selectors.activeTab) === 'end_at' ? 'end_at' : 'start_at';
  const time = useAppSelector(tab === 'end_at' ? selectors.selectedEndTime : selectors.selectedStartTime);

  function choose(chosenTab: ScheduleTab, moment: number) {
    const chosen = new Date(moment).toISOString();
    dispatch(actions.setActiveTab(chosenTab));
    dispatch(actions.setSelectedStartTime(chosenTab === 'start_at' ? chosen : undefined));
    dispatch(actions.setSelectedEndTime(chosenTab === 'end_at' ? chosen : undefined));
  }
  const onScheduleTabChange = (next: ScheduleTab) => choose(next, timeIn(next, proposed));

  const begin = useEffectEvent(() => onScheduleTabChange('start_at'));
  useLayoutEffect(() => begin(), []);

  return {
    tab,
    run: time ? runNearest(timing, scheduleTabs[tab].edge, time, now) : proposed,
    onScheduleTabChange,
    chooseTime: (moment: number) => choose(tab, moment),
  };
}
