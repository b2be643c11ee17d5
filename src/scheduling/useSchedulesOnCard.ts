import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { scheduleSlice } from './state/scheduleSlice';

const { actions, selectors } = scheduleSlice;

/** Asks once for the schedules that a card tells of, when the home stands. An id is an appliance's or a group's. */
export function useSchedulesOnCard(...ids: string[]) {
  const dispatch = useAppDispatch();
  const isHomeShown = useAppSelector(sessionSlice.selectors.isHomeShown);
  const listed = ids.join(' ');
  useEffect(() => {
    if (!isHomeShown) return;
    // The members of a group all ask for it at once.
    dispatch((_, getState) => {
      const unread = listed.split(' ').filter((id) => id && !selectors.getReadingOf(getState(), id));
      for (const id of unread) dispatch(actions.readSchedules(id));
    });
  }, [dispatch, listed, isHomeShown]);
}
