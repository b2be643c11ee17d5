/*
 * Shows the finished task before it is saved, with its first day and, where possible, a checkbox
 * for a reminder on the day before.
 */
import { CheckboxButton } from '@/_shared/kuv-ui/components/selection/CheckboxButton';
import { translate } from '@/app/core/translate';
import type { PetTask } from '@/services/model/records/PetTask';
import { TaskSummaryCard } from '../components/TaskSummaryCard';
import { taskDays } from '../model/taskDays';

interface TaskSummarySectionProps {
  task: Omit<PetTask, 'id'>;
  /**
   * Hides the checkbox altogether instead of disabling it.
   */
  canNotRemindOnPreviousDay: boolean;
  /**
   * Gets no new value, so the parent has to flip the current one.
   */
  onToggleRemindTask: () => void;
}

export const TaskSummarySection = ({
  task,
  canNotRemindOnPreviousDay,
  onToggleRemindTask,
}: TaskSummarySectionProps) => (
  <>
    {!canNotRemindOnPreviousDay && (
      <CheckboxButton
        title={translate('PET.ADD_TASK.REMIND_ME')}
        selected={task.remindOnPreviousDay}
        action={onToggleRemindTask}
      />
    )}
    <TaskSummaryCard task={task} taskDate={taskDays(task, task.startDate ?? '', 1)[0]} />
  </>
);
