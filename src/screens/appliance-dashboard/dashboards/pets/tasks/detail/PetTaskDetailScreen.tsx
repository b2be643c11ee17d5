/*
 * Shows one task with the buttons that fit it: a default task can be switched off, any other
 * edited or deleted, and a past day has no buttons. WithTask finds the task by id and day and
 * hands it to TaskDetail. Changes are sent with the submit of usePetChange, together with
 * closePage, and their outcome goes to the note above the card.
 */
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import type { ButtonGroupProps } from '@/_shared/design-system/components/button/ButtonGroup';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { usePetChange } from '../../components/usePetChange';
import { TaskSummaryCard } from '../components/TaskSummaryCard';
import { WithTask } from '../components/WithTask';
import { useDeleteTask } from './useDeleteTask';

/** `day` is a past one. */
function TaskDetail({ task, day }: { task: PetTask; day?: string }) {
  const { id, isDefault } = task;
  const { submit, isSaving, outcome } = usePetChange(id);
  const closePage = useClosePage();
  // The popup only chooses the action, which is either deleting the task or skipping one day. Both
  // are sent in the same way as switching off.
  const askToDelete = useDeleteTask(task, (action) => submit(action, closePage));

  const switchOff: ButtonGroupProps = {
    buttonSecondary: {
      label: translate('PET.TASK_DETAIL.SWITCH_OFF'),
      isLoading: isSaving,
      onPress: () => submit(petsSlice.actions.updatePetTaskSettings({ id, newStatus: false }), closePage),
      testID: 'switch-off',
    },
  };
  // While a change is being saved, editing is disabled with a reason and deleting is shown as
  // loading.
  const change: ButtonGroupProps = {
    buttonPrimary: {
      label: translate('PET.ADD_TASK.EDIT'),
      isDisabled: isSaving,
      disabledReason: translate('PET.PROFILE.SAVING'),
      onPress: () => NavigationService.navigate('AddPetTask', { taskId: id }),
      testID: 'edit',
    },
    buttonGhost: {
      label: translate('PET.TASK_DETAIL.DELETE'),
      variant: 'dangerGhost',
      isLoading: isSaving,
      onPress: askToDelete,
      testID: 'delete',
    },
  };
  // A given day takes precedence over the task's next date, so that a past occurrence is shown
  // with its own day.
  return (
    <PageFrame
      title={translate('PET.TASK_DETAIL.TITLE')}
      // Past tasks can't be changed.
      buttons={day ? undefined : isDefault ? switchOff : change}
    >
      <NotSavedNote outcome={outcome} />
      <TaskSummaryCard task={task} taskDate={day ?? task.nextNotificationDate} />
    </PageFrame>
  );
}

/** A task's details, with buttons for editing and deleting it. */
export function PetTaskDetailScreen() {
  // Without a day, WithTask searches the current tasks instead of the history.
  const { taskId, day } = useKuvRoute<'PetTaskDetail'>().params;
  return (
    <WithTask taskId={taskId} day={day}>
      {(task) => <TaskDetail task={task} day={day} />}
    </WithTask>
  );
}
