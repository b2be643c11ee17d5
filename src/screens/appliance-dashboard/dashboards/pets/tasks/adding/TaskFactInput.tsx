/*
 * Picks the input that suits the kind of a category's field: a text field, a single choice or, for
 * the remaining kind, chips with vaccines. Each input reports an object with just the field it
 * changes, so the parent has to merge it into the other details.
 */
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { PetType } from '@/services/model/records/Pet';
import { getPetTextAndIcon } from '../../model/petLooks';
import { vaccinesOf } from '../../model/petVaccines';
import type { TaskDetails } from '../model/newTask';
import type { TaskFact } from '../model/taskFacts';

interface TaskFactInputProps {
  fact: TaskFact;
  details: TaskDetails;
  /** The types of the task's pets. */
  types: readonly (PetType | undefined)[];
  onChange: (changed: TaskDetails) => void;
}

/** The input for a field of a task's category. */
export function TaskFactInput({ fact, details, types, onChange }: TaskFactInputProps) {
  const label = translate(fact.label);
  // These checks narrow the type of `fact`, so that `details[fact.name]` has the type the input
  // needs. Their order matters for the end of the function, which takes whatever is left as
  // vaccines.
  if (fact.kind === 'text') {
    return (
      <TextField
        label={label}
        value={details[fact.name] ?? ''}
        maxLength={100}
        onChange={(text) => onChange({ [fact.name]: text })}
        testID={`fact-${fact.name}`}
      />
    );
  }
  if (fact.kind === 'choice') {
    return (
      <PageSection title={label}>
        <OneChoice
          choices={fact.choices.map(({ value, label: labelOf }) => ({ value, label: labelOf() }))}
          value={details[fact.name]}
          onChange={(value) => onChange({ [fact.name]: value })}
          accessibilityLabel={label}
        />
      </PageSection>
    );
  }
  // Pets of two types get two groups, each titled with its type, while a single type needs only
  // the plain label. All groups read and write the same `vaccineType` list. The type is the key of
  // its group, so `types` must not hold duplicates. Nothing is shown if it is empty.
  return types.map((type) => (
    <ChipGroup<string>
      key={type}
      title={
        types.length > 1
          ? translate('GLOBALS.GENERAL.LABELLED', { label: label, value: getPetTextAndIcon(type).text })
          : label
      }
      choices={vaccinesOf(type).map(({ vaccine }) => ({ value: vaccine, label: translate(vaccine) }))}
      values={details.vaccineType ?? []}
      onChange={(vaccineType) => onChange({ vaccineType })}
    />
  ));
}
