/*
 * Draws a card for a task that needn't have an id, so an unsaved one can be shown as well. The
 * pets come from the store and the texts from taskTexts, while TaskDetailList gets the task and
 * the day unchanged.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { useAppSelector } from '@/app/core/hooks';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { taskTexts } from '../model/taskList';
import { PetPhotos } from './PetPhotos';
import { TaskDetailList } from './TaskDetailList';

/** A task's pets, name and details. */
export function TaskSummaryCard({ task, taskDate }: { task: Omit<PetTask, 'id'>; taskDate?: string }) {
  // These are all of the user's pets. The card keeps those whose petId is in the task's petIds, so
  // a task without petIds shows no photos.
  const pets = useAppSelector(petsSlice.selectors.getUserPets);
  const { name, description } = taskTexts(task);
  return (
    <CardFrame padding={16} gap={16} borderRadius={16}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <PetPhotos pets={pets.filter(({ petId }) => task.petIds?.includes(petId))} />
        <ItemCore title={name} description={description} />
      </Box>
      <TaskDetailList task={task} taskDate={taskDate} />
    </CardFrame>
  );
}
