/*
 * Defines which additional fields a task category has, and reads their values from a task. A table
 * maps the category to descriptors, factsOf looks them up, and the functions below it branch on a
 * descriptor's `kind`. A new category therefore needs only a table entry, but a new kind also
 * needs a branch in both factTexts and isFactMissing.
 */
import { translate } from '@/app/core/translate';
import { PetProfession } from '@/services/model/records/Pet';
import type { PetTaskFacts } from '@/services/model/records/PetTask';
import { getProfessionTitle } from '../../model/petLooks';
import { PetTaskCategory } from '../../model/petTaskEnums';

/** A field of a task. Labels and titles are text keys; `title` is used in the task's details. */
export type TaskFact = { label: string; title: string } & (
  | { kind: 'text'; name: 'disease' | 'medicineAndDosage' | 'foodQuantity' }
  | { kind: 'vaccines'; name: 'vaccineType' }
  | {
      kind: 'choice';
      name: 'professionalType' | 'isDryFood';
      /**
       * The label is a function, so its text is looked up when it's shown and not once when the
       * module loads.
       */
      choices: readonly { value: string | boolean; label: () => string }[];
      /** The default if the task has no value. */
      otherwise?: boolean;
    }
);

const professions = [PetProfession.GROOMER, PetProfession.PET_SITTER, PetProfession.OTHER];

/** The additional fields of each category. */
const factsOfCategories: Readonly<Partial<Record<string, readonly TaskFact[]>>> = {
  [PetTaskCategory.VACCINE_TRACKER]: [
    { kind: 'vaccines', name: 'vaccineType', label: 'PET.ADD_TASK.VACCINES', title: 'PET.TASK_DETAILS.VACCINE_TYPE' },
  ],
  [PetTaskCategory.PROFESSIONAL_APPOINTMENT]: [
    {
      kind: 'choice',
      name: 'professionalType',
      label: 'PET.ADD_TASK.PROFESSIONAL',
      title: 'PET.TASK_DETAILS.TYPE',
      choices: professions.map((value) => ({ value, label: () => getProfessionTitle(value) })),
    },
  ],
  [PetTaskCategory.THERAPY_REMINDER]: [
    { kind: 'text', name: 'disease', label: 'PET.ADD_TASK.DISEASE', title: 'PET.ADD_TASK.DISEASE' },
    { kind: 'text', name: 'medicineAndDosage', label: 'PET.ADD_TASK.MEDICINE', title: 'PET.TASK_DETAILS.MEDICINE' },
  ],
  [PetTaskCategory.PET_FOOD_RESTOCKING]: [
    {
      kind: 'choice',
      name: 'isDryFood',
      label: 'PET.ADD_TASK.FOOD_TYPE',
      title: 'PET.TASK_DETAILS.TYPE',
      choices: [
        { value: true, label: () => translate('PET.ADD_TASK.DRY_FOOD') },
        { value: false, label: () => translate('PET.ADD_TASK.WET_FOOD') },
      ],
      otherwise: false,
    },
    { kind: 'text', name: 'foodQuantity', label: 'PET.ADD_TASK.QUANTITY', title: 'PET.ADD_TASK.QUANTITY' },
  ],
};

/**
 * A missing category, or one without additional fields, gives an empty list, so callers can map it
 * without a check.
 */
export const factsOf = (category: string | undefined) => factsOfCategories[category ?? ''] ?? [];

/** The displayed values of a field. There may be several vaccines, or none. */
export function factTexts(fact: TaskFact, task: PetTaskFacts): string[] {
  if (fact.kind === 'vaccines')
    return Array.isArray(task.vaccineType) ? task.vaccineType.map((key) => translate(key)) : [];
  // Vaccines have returned above, so the value here is a text, a boolean or undefined.
  const known = task[fact.name];
  // An emptied text gives no row, just like a missing one.
  if (fact.kind === 'text') return known ? [String(known)] : [];
  // `??` keeps a stored `false`, which means wet food. A missing `isDryFood` becomes `false`
  // through `otherwise`, while a missing `professionalType` has no default, matches no choice and
  // gives no text.
  const chosen = fact.choices.find(({ value }) => value === (known ?? fact.otherwise));
  return chosen ? [chosen.label()] : [];
}

/** Whether a required field is empty. Text fields are optional. */
export const isFactMissing = (fact: TaskFact, task: PetTaskFacts) =>
  fact.kind === 'vaccines' ? !task.vaccineType?.length : fact.kind === 'choice' && task[fact.name] === undefined;
