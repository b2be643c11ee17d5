/*
 * Runs the question flow that creates a pet task or edits a stored one. With a `taskId` in the
 * route, the task is looked up first and its values become the first answers; without one, the
 * flow starts empty. On finishing, the answers are turned into a task and submitted, and closing
 * the page is left to `usePetChange`.
 */
import { useState } from 'react';
import { QuestionFlow } from '@/_shared/blocks/question-flow/QuestionFlow';
import { isoDay } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { PetTask } from '@/services/model/records/PetTask';
import { petsSlice } from '../../state/petsSlice';
import { usePetChange } from '../../components/usePetChange';
import { WithTask } from '../components/WithTask';
import { answersOf, taskOf, type NewTask } from '../model/newTask';
import { taskQuestions } from './taskQuestions';

const { addPetTask, editPetTask } = petsSlice.actions;

/** Creates a task, or edits the given one. */
function TaskFlow({ task }: { task?: PetTask }) {
  const pets = useAppSelector(petsSlice.selectors.getUserPets);
  const { submit, ...saving } = usePetChange(task?.id);
  const closePage = useClosePage();
  // Kept in state so that the day stays the same if the flow is open past midnight. Otherwise the
  // questions and the saved task could be based on different days.
  const [today] = useState(() => isoDay(new Date()));
  const started = task?.startDate?.slice(0, 10) ?? today;

  // `taskOf` also gets the edited task, if there is one. Its id is put back afterwards, as the
  // edit request needs it, while a new task is sent without an id.
  function save(answers: Partial<NewTask>) {
    const made = taskOf(answers, pets, today, task);
    submit(task ? editPetTask({ ...made, id: task.id }) : addPetTask(made), closePage);
  }
  return (
    <QuestionFlow<NewTask>
      {...saving}
      savesAnswers
      title={translate(task ? 'PET.ADD_TASK.EDIT' : 'PET.ADD_TASK.TITLE')}
      questions={taskQuestions(pets, today, started < today ? started : today)}
      initialAnswers={task && answersOf(task)}
      finishLabel={translate('PET.ADD_TASK.SAVE')}
      onFinish={save}
    />
  );
}

export function AddPetTaskScreen() {
  const { taskId } = useKuvRoute<'AddPetTask'>().params;
  return taskId ? <WithTask taskId={taskId}>{(task) => <TaskFlow task={task} />}</WithTask> : <TaskFlow />;
}
