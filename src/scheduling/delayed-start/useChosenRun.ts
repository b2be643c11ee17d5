import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { scheduleSlice } from '../state/scheduleSlice';
import { scheduleTabs, timeIn, type ScheduleTab } from './model/scheduleTabs';
import { runNearest, type Run, type Timing } from './model/timing';

const { actions, selectors } = scheduleSlice;

/**
 * The chosen time, and the nearest run that the appliance currently supports. Each tab starts with the proposed run. If
 * the reason for the proposal arrives late, it only replaces a time that nobody has chosen.
 */
export function useChosenRun(timing: Timing, proposed: Run, now: number, reason: string | undefined) {
  const dispatch = useAppDispatch();
  const tab: ScheduleTab = useAppSelector(selectors.activeTab) === 'end_at' ? 'end_at' : 'start_at';
  const time = useAppSelector(tab === 'end_at' ? selectors.selectedEndTime : selectors.selectedStartTime);

  function choose(chosenTab: ScheduleTab, moment: number) {
    const chosen = new Date(moment).toISOString();
    dispatch(actions.setActiveTab(chosenTab));
    dispatch(actions.setSelectedStartTime(chosenTab === 'start_at' ? chosen : undefined));
    dispatch(actions.setSelectedEndTime(chosenTab === 'end_at' ? chosen : undefined));
  }
  const [own, setOwn] = useState<Parameters<typeof choose>>();
  const chooseOwn = (...chosen: Parameters<typeof choose>) => {
    setOwn(chosen);
    choose(...chosen);
  };

  // It also runs when the page comes back from below another appliance's, where another time may have been chosen.
  const begin = useEffectEvent(() => choose(...(own ?? ['start_at', timeIn('start_at', proposed)])));
  useLayoutEffect(() => begin(), [reason]);

  return {
    tab,
    run: time ? runNearest(timing, scheduleTabs[tab].edge, time, now) : proposed,
    onScheduleTabChange: (next: ScheduleTab) => chooseOwn(next, timeIn(next, proposed)),
    chooseTime: (moment: number) => chooseOwn(tab, moment),
  };
}
