/*
 * Shows the tasks that `comingTasks` picks for today as a strip of cards, each of which opens the
 * task's detail page. The section renders nothing unless there is at least one pet and one task.
 */
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { isoDay } from '@/app/core/dates';
import { useNow } from '@/app/core/useNow';
import { petsSlice } from '../../state/petsSlice';
import { comingTasks } from '../../model/comingTasks';
import { taskDayText, taskTexts } from '../../tasks/model/taskList';
import { useTaskList } from '../../tasks/useTaskList';
import { TaskCard } from './TaskCard';

export function ComingTasks() {
  // The hooks all come before the early return below, as React needs the same hooks in the same
  // order at each render.
  const today = useNow(isoDay);
  const tasks = comingTasks(useTaskList().tasks, today);
  const pets = useAppSelector(petsSlice.selectors.getUserPets);
  // The service's own tasks are there without a pet, too.
  if (pets.length === 0 || tasks.length === 0) return null;
  // A card shows one pet at most: the first of the store's pets that the task lists. With stored
  // pets 1 and 2 and `petIds` [2, 1], that is pet 1. A task without `petIds` gets no pet.
  return (
    <PageSection title={translate('PET.DASHBOARD.COMING_TASKS')}>
      <Strip>
        {tasks.map((task) => (
          <TaskCard
            key={task.id}
            title={taskTexts(task).name}
            description={taskTexts(task).description}
            pet={pets.find(({ petId }) => task.petIds?.includes(petId))}
            date={taskDayText(task.nextNotificationDate, today)}
            category={task.category}
            onPress={() => NavigationService.navigate('PetTaskDetail', { taskId: task.id })}
          />
        ))}
      </Strip>
    </PageSection>
  );
}
