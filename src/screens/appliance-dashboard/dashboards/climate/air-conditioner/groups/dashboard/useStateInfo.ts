/*
 * Collects what the dashboard says about the group's state: the status, the lead's current
 * activity and a text about the schedules, which stateInfoOf combines. Everything is worked out in
 * one selector with the same time, and the present minute brings it up to date without a change in
 * the store.
 */
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { nearDayText, timeOfDay, timeText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { statePresentation } from '../../model/statePresentation';
import { getShownAcState } from '../../state/acFacts';
import { getSubtitleForRunningCycleWithEnd, runsSinceMorning } from '../model/groupSchedules';
import { stateInfoOf } from '../model/groupState';
import type { GroupStatus } from '../model/GroupStatus';
import {
  getGroupProgram,
  getGroupSchedules,
  getGroupStatus,
  getMemberStates,
  getNextGroupRun,
} from '../state/groupFacts';

/** The text about the group's schedules for its current status, if there is one. */
function planOf(state: AppState, status: GroupStatus, now: Date) {
  const schedules = getGroupSchedules(state);
  const time = timeOfDay(now);
  if (status !== 'SCHEDULED') {
    // Keeps the runs that have begun: at '10:00' a start of '09:30' stays and '11:00' is dropped.
    // A run without a start counts as begun, because an empty string sorts before any time.
    const begun = runsSinceMorning(schedules, now).filter(({ start = '' }) => start <= time);
    return getSubtitleForRunningCycleWithEnd(begun, time, getGroupProgram(state).programName, status, now);
  }
  const next = getNextGroupRun(state, now);
  if (!next) return undefined;
  // Falls back to the start time alone if there is no subtitle for the run.
  const times = getSubtitleForRunningCycleWithEnd([next], time, undefined, status, now) ?? timeText(next.start ?? '');
  return `${nearDayText(next.dateISOstart, now)} · ${times}`;
}

export function useStateInfo(lead: string) {
  const now = new Date(usePresentMinute());
  // The selector returns a new object each time, so without the shallow comparison every store
  // update would cause a render.
  return useAppSelector((state) => {
    const status = getGroupStatus(state, now);
    const activity = statePresentation[getShownAcState(state, lead)].title;
    const plan = planOf(state, status, now);
    return { status, ...stateInfoOf(status, getMemberStates(state), { activity, plan }) };
  }, shallowEqual);
}
