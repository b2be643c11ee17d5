import { timeZone } from '@/app/core/timeZone';
import { translate } from '@/app/core/translate';
import type { Pet } from '@/services/model/records/Pet';
import type { PetTask, PetTaskFacts, PetTaskTiming } from '@/services/model/records/PetTask';
import { PetTaskCategory, PetTaskDefaultCategory } from '../../model/petTaskEnums';
import { vaccinesOf } from '../../model/petVaccines';
import { factsOf, isFactMissing } from './taskFacts';
import { canRemindOnPreviousDay } from './taskTiming';

/** The categories that a person can select. */
export const taskCategories = Object.values(PetTaskCategory).filter(
  (category) => !(Object.values(PetTaskDefaultCategory) as readonly string[]).includes(category),
);

export type TaskDetails = PetTaskFacts & Partial<Pick<PetTask, 'taskName' | 'description' | 'taskTime' | 'location'>>;

/** The answers for a new task, in the order of the questions. */
export interface NewTask {
  petIds: readonly string[];
  category: string;
  details: TaskDetails;
  timing: PetTaskTiming;
  remindOnPreviousDay: boolean;
}

type Pets = readonly Pick<Pet, 'id' | 'type'>[];

/** The distinct types of a task's pets. */
export const typesOf = (pets: Pets, petIds: readonly string[] = []) => [
  ...new Set(pets.filter(({ id }) => petIds.includes(id)).map(({ type }) => type)),
];

/** The text key of what is still missing. A task without a name gets that of its category, unless it's a custom one. */
export function detailsProblem(details: TaskDetails = {}, category?: string): string | undefined {
  if (category === PetTaskCategory.CUSTOM_TASK && !details.taskName?.trim()) return 'PET.ADD_TASK.NO_NAME';
  return factsOf(category).some((fact) => isFactMissing(fact, details)) ? 'PET.ADD_TASK.NOT_CHOSEN' : undefined;
}

const textOf = (text: string | undefined) => text?.trim() ?? '';

/** Drops values that were entered for another category or type of pet. */
function keptFacts({ category, details, petIds }: Partial<NewTask>, pets: Pets): PetTaskFacts {
  const facts = Object.fromEntries(factsOf(category).map(({ name }) => [name, details?.[name]])) as PetTaskFacts;
  if (!facts.vaccineType) return facts;
  const offered = typesOf(pets, petIds).flatMap((type) => vaccinesOf(type).map(({ vaccine }) => vaccine as string));
  return { ...facts, vaccineType: facts.vaccineType.filter((vaccine) => offered.includes(vaccine)) };
}

/**
 * Converts the answers to the service's format. What is empty is named, as the service may keep the former value of what
 * a request leaves out. A task that is `edited` abroad keeps its time zone.
 */
export function taskOf(answers: Partial<NewTask>, pets: Pets, today: string, edited?: PetTask): Omit<PetTask, 'id'> {
  const { petIds, category = '', details = {}, timing = {}, remindOnPreviousDay = false } = answers;
  return {
    petIds,
    category,
    taskName: textOf(details.taskName) || translate(category),
    description: textOf(details.description),
    // Empty only where it removes a time.
    taskTime: details.taskTime || (edited?.taskTime ? '' : undefined),
    location: textOf(details.location),
    ...keptFacts(answers, pets),
    ...timing,
    frequencyType: timing.frequencyType ?? '',
    endsAt: timing.endsAt ?? null,
    remindOnPreviousDay: remindOnPreviousDay && canRemindOnPreviousDay(timing, today),
    timezone: edited?.timezone ?? timeZone(),
  };
}

/** Converts a task back to answers, for editing it. */
export function answersOf(task: PetTask): NewTask {
  const { petIds = [], category, taskName, description, taskTime, location, remindOnPreviousDay = false } = task;
  const { startDate, frequencyType, frequency, frequencyDays, endsAt } = task;
  const facts = Object.fromEntries(factsOf(category).map(({ name }) => [name, task[name]]));
  // Otherwise the task would keep the name of this category in another one.
  const hasOwnName = category === PetTaskCategory.CUSTOM_TASK || taskName !== translate(category);
  return {
    petIds,
    category,
    details: { taskName: hasOwnName ? taskName : undefined, description, taskTime, location, ...facts },
    timing: { startDate, frequencyType, frequency, frequencyDays, endsAt },
    remindOnPreviousDay,
  };
}
