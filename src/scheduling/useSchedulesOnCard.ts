import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { scheduleSlice } from './state/scheduleSlice';

const { actions, selectors } = scheduleSlice;

/** Once the home is shown, requests the schedules for a card, those of its groups included, unless already loaded. */
export function useSchedulesOnCard(macAddress: string, groupIds: readonly string[] = []) {
  const dispatch = useAppDispatch();
  const isHomeShown = useAppSelector(sessionSlice.selectors.isHomeShown);
  const listed = [macAddress, ...groupIds].join(' ');
  useEffect(() => {
    if (!isHomeShown) return;
    // Checked in a thunk: all cards of a group run this effect at once, and only the first may send the request.
    dispatch((_, getState) => {
      const unread = listed.split(' ').filter((id) => id && !selectors.getReadingOf(getState(), id));
      for (const id of unread) dispatch(actions.readSchedules(id));
    });
  }, [dispatch, listed, isHomeShown]);
}
