import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useAsked } from '@/screens/home/components/useAsked';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

const { actions, selectors } = petsSlice;

/** The coming tasks, which mostly come with the home, and how the page stands while they don't. */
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

/** What was told on earlier days, read anew whenever the page opens. */
export function useTaskHistory() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.retrievePetTasksHistory()), [dispatch]);
  return useAppSelector(selectors.getPetTasksHistory);
}
