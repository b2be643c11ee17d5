/*
 * Returns a function that opens a popup and passes the chosen action to send. Nothing is
 * dispatched here, so the caller decides how the action is saved and what follows it. A task
 * without repetition has one way of being deleted, while a repeated one can also lose just its
 * next day.
 */
import type { Action } from '@reduxjs/toolkit';
import { dayText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useNotification } from '@/notifications/useNotification';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';

const { deletePetTask, skipPetTaskDate } = petsSlice.actions;

/**
 * Asks for confirmation before a task is deleted. For a repeated task, it's also possible to delete a single
 * occurrence.
 */
export function useDeleteTask(
  { id, taskName, frequencyType, nextNotificationDate }: PetTask,
  send: (action: Action) => void,
) {
  const { immersivePopupV2 } = useNotification();
  const today = useToday();
  // Decides the texts, the second button and deleteAll together, so that the popup offers what is
  // then sent.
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
            // The date is the one named in the button's label, so the day that is skipped is the
            // day that was read.
            onPress: () => send(skipPetTaskDate({ id, date: nextNotificationDate })),
            testID: 'skip-day',
          }
        : undefined,
      ghostButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => {} },
    });
}
