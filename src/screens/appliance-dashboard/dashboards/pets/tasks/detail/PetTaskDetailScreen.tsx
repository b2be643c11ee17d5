import type { Action } from '@reduxjs/toolkit';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import type { ButtonGroupProps } from '@/_shared/design-system/components/button/ButtonGroup';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { dayText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import { useNotification } from '@/notifications/useNotification';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { usePetChange } from '../../components/usePetChange';
import { TaskSummaryCard } from '../components/TaskSummaryCard';
import { WithTask } from '../components/WithTask';

const { deletePetTask, skipPetTaskDate } = petsSlice.actions;

/**
 * Asks for confirmation before a task is deleted. For a repeated task, it's also possible to delete a single
 * occurrence.
 */
function useDeleteTask({ id, taskName, frequencyType, nextNotificationDate }: PetTask, send: (action: Action) => void) {
  const { immersivePopupV2 } = useNotification();
  const today = useToday();
  const repeats = !!frequencyType;
  return () =>
    immersivePopupV2('', {
      contents: [
        {
          title: translate('PET.TASK_DETAIL.DELETE_TITLE', { name: taskName }),
          description: repeats ? translate('PET.TASK_DETAIL.DELETE_DESCRIPTION') : undefined,
        },
      ],
      primaryButton: {
        label: translate(repeats ? 'PET.TASK_DETAIL.DELETE_ALL' : 'PET.TASK_DETAIL.DELETE'),
        variant: 'dangerPrimary',
        onPress: () => send(deletePetTask({ id, deleteAll: repeats })),
        testID: 'confirm-delete',
      },
      secondaryButton: repeats
        ? {
            label: translate('PET.TASK_DETAIL.DELETE_DAY', { day: dayText(nextNotificationDate, today) }),
            onPress: () => send(skipPetTaskDate({ id, date: nextNotificationDate })),
            testID: 'skip-day',
          }
        : undefined,
      ghostButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => {} },
    });
}

/** `day` is a past one. */
function TaskDetail({ task, day }: { task: PetTask; day?: string }) {
  const { id, isDefault } = task;
  const { submit, isSaving, outcome } = usePetChange(id);
  const closePage = useClosePage();
  const askToDelete = useDeleteTask(task, (action) => submit(action, closePage));

  const switchOff: ButtonGroupProps = {
    buttonSecondary: {
      label: translate('PET.TASK_DETAIL.SWITCH_OFF'),
      isLoading: isSaving,
      onPress: () => submit(petsSlice.actions.updatePetTaskSettings({ id, newStatus: false }), closePage),
      testID: 'switch-off',
    },
  };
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
  const { taskId, day } = useKuvRoute<'PetTaskDetail'>().params;
  return (
    <WithTask taskId={taskId} day={day}>
      {(task) => <TaskDetail task={task} day={day} />}
    </WithTask>
  );
}
