import { useIsFocused } from '@react-navigation/native';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { usePull } from '@/_shared/blocks/page-status/usePull';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { petsSlice } from '../state/petsSlice';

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
  const pull = usePull(isLoading, ask);
  // Only the service knows a repeated task's next day.
  const today = useNow(isoDay);
  const renewWith = useIsFocused() ? today : undefined;
  return { tasks, pull, ...useAsked({ isThere, isLoading, ask, renewWith }) };
}

/** The past reminders, which are reloaded whenever the page comes into sight or a day ends, and their status until then. */
export function useTaskHistory() {
  const dispatch = useAppDispatch();
  const onRetry = () => void dispatch(actions.retrievePetTasksHistory());
  useKeptFresh(onRetry, `${useIsFocused()} ${useNow(isoDay)}`);
  const history = useAppSelector(selectors.getPetTasksHistory);
  return { history, status: pageStatusOf(useAppSelector(selectors.getTaskHistoryProgress)), onRetry };
}
