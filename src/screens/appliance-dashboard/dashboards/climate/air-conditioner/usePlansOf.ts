/*
 * Requests a unit's schedules together with those of its groups, and watches the store to decide
 * whether the holiday mode must be requested too. That request leaves from an effect which depends
 * on a single boolean, so it isn't repeated while schedules change but the need stays the same.
 */
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { useSchedulesOnCard } from '@/scheduling/useSchedulesOnCard';
import { getGroupIdsOf, getSchedulesOfGroups } from './state/unitFacts';

const { actions, selectors } = airConditionerSlice;

/**
 * A stored holiday mode or demo mode ends the need. Otherwise one active schedule is enough,
 * whether it's the unit's own or a group's.
 */
function lacksHoliday(state: AppState, macAddress: string) {
  if (selectors.getHolidayMode(state, macAddress) || demoSlice.selectors.getIsDemoMode(state)) return false;
  const own = selectors.getACScheduledAllPrograms(state)[macAddress] ?? [];
  return [...own, ...getSchedulesOfGroups(state, macAddress)].some(({ isActive }) => isActive);
}

/**
 * Loads everything that determines a unit's next start: its schedules, those of its groups, and if there are any, its
 * holiday.
 */
export function usePlansOf(macAddress: string) {
  const dispatch = useAppDispatch();
  // shallowEqual compares the ids one by one, so a new array with the same ids causes no render.
  const groupIds = useAppSelector((state) => getGroupIdsOf(state, macAddress), shallowEqual);
  useSchedulesOnCard(macAddress, groupIds);
  const isHolidayNeeded = useAppSelector((state) => lacksHoliday(state, macAddress));
  useEffect(() => {
    if (isHolidayNeeded) dispatch(actions.retrieveHolidayMode({ macAddress }));
  }, [dispatch, macAddress, isHolidayNeeded]);
}
