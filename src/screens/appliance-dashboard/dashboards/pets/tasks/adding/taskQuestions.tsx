/*
 * Defines the five questions of the task flow in order: pets, category, details, timing and
 * summary. Each one renders its section with the current answer and a callback for a new one.
 * Later questions build on earlier answers: the details depend on the category and the pets, and
 * the summary on everything given so far.
 */
import type { Question } from '@/_shared/blocks/question-flow/model/Question';
import { translate } from '@/app/core/translate';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { detailsProblem, taskCategories, taskOf, typesOf, type NewTask } from '../model/newTask';
import { canRemindOnPreviousDay, emptyTaskTiming, timingProblem } from '../model/taskTiming';
import { PetSelectionSection } from './PetSelectionSection';
import { TaskCategorySection } from './TaskCategorySection';
import { TaskDetailsSection } from './TaskDetailsSection';
import { TaskSummarySection } from './TaskSummarySection';
import { TaskTimingSection } from './TaskTimingSection';

/**
 * Translates the key of a problem and passes `undefined` on, which stands for an answer without a
 * problem.
 */
const told = (key: string | undefined) => key && translate(key);

/** The steps of creating a task. `earliest` is the first possible start date. */
export const taskQuestions = (pets: readonly StoredPet[], today: string, earliest: string): Question<NewTask>[] => [
  {
    id: 'petIds',
    title: translate('PET.ADD_TASK.SELECT_PET_TITLE'),
    description: translate('PET.ADD_TASK.SELECT_PET_DESCRIPTION'),
    initial: pets.length === 1 ? [pets[0]!.petId] : [],
    // A person with a single pet starts with it selected; with several pets or none, the selection
    // starts empty.
    render: (petIds = [], onChange) => <PetSelectionSection pets={pets} petIds={petIds} onChange={onChange} />,
  },
  {
    id: 'category',
    title: translate('PET.ADD_TASK.SELECT_CATEGORY_TITLE'),
    // No default is given here, so an unanswered question reaches the section as `undefined`.
    render: (category, onChange) => (
      <TaskCategorySection categories={taskCategories} selectedCategory={category} onPressCategory={onChange} />
    ),
  },
  {
    id: 'details',
    title: translate('PET.ADD_TASK.DETAILS_TITLE'),
    isOptional: true,
    // The check needs the category as well as the details, and it also runs on details that are
    // still undefined. Being optional therefore doesn't exempt this question from having a
    // problem.
    problemOf: ({ details, category }) => told(detailsProblem(details, category)),
    render: (details = {}, onChange, { category, petIds }) => (
      <TaskDetailsSection category={category} types={typesOf(pets, petIds)} details={details} onChange={onChange} />
    ),
  },
  {
    id: 'timing',
    title: translate('PET.ADD_TASK.TIMING_TITLE'),
    initial: emptyTaskTiming(today),
    // The timing starts from `today`, while `earliest` only limits what can be picked. When a task
    // that began three days ago is edited, its old start thus stays possible.
    problemOf: ({ timing = {} }) => told(timingProblem(timing)),
    render: (timing = {}, onChange) => <TaskTimingSection timing={timing} earliest={earliest} onChange={onChange} />,
  },
  {
    id: 'remindOnPreviousDay',
    title: translate('PET.ADD_TASK.TASK_SUMMARY'),
    initial: false,
    // The task is built anew from all answers on each render, so the card follows every change.
    // The checkbox depends on the timing answer, with an empty timing in its place if there is
    // none.
    render: (remindOnPreviousDay = false, onChange, answers) => (
      <TaskSummarySection
        task={taskOf(answers, pets, today)}
        canNotRemindOnPreviousDay={!canRemindOnPreviousDay(answers.timing ?? {}, today)}
        onToggleRemindTask={() => onChange(!remindOnPreviousDay)}
      />
    ),
  },
];
