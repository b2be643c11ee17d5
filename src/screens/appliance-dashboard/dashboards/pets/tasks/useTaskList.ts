import { useEffect } from 'react';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

const { actions, selectors } = petsSlice;

/** The upcoming tasks, and the page's status until they are loaded. Usually they are loaded with the home. */
export function useTaskList() {
  const dispatch = useAppDispatch();
  const tasks = useAppSelector(selectors.getPetTasks);
  const isThere = useAppSelector(selectors.hasTaskList);
  const isLoading = useAppSelector(selectors.getIsLoadingPetTasks);
  const ask = () => {
    dispatch(actions.setPetTasksLoading(true));
    dispatch(actions.retrieveUpcomingPetTasks());
  };
  return { tasks, isLoading, ...useAsked({ isThere, isLoading, ask }) };
}

/** The past reminders, which are reloaded whenever the page opens. */
export function useTaskHistory() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.retrievePetTasksHistory()), [dispatch]);
  return useAppSelector(selectors.getPetTasksHistory);
}
