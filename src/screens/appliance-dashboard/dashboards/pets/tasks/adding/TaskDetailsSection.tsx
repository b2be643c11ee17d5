import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { SettingSections } from '@/_shared/blocks/settings-page/SettingSections';
import { Box } from '@/_shared/design-system/components/Box';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { PetType } from '@/services/model/records/Pet';
import { getPetTextAndIcon } from '../../model/petLooks';
import { PetTaskCategory } from '../../model/petTaskEnums';
import { vaccinesOf } from '../../model/petVaccines';
import type { TaskDetails } from '../model/newTask';
import { factsOf, type TaskFact } from '../model/taskFacts';
import { timeSections, timeValues, withTimeValue } from '../model/taskTime';

interface TaskDetailsSectionProps {
  category: string | undefined;
  types: readonly (PetType | undefined)[];
  details: TaskDetails;
  onChange: (details: TaskDetails) => void;
}

interface TaskFactInputProps {
  fact: TaskFact;
  details: TaskDetails;
  /** The types of the task's pets. */
  types: readonly (PetType | undefined)[];
  onChange: (changed: TaskDetails) => void;
}

/** The input for a field of a task's category. */
function TaskFactInput({ fact, details, types, onChange }: TaskFactInputProps) {
  const label = translate(fact.label);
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

/** A task's details: first the fields of its category, then those of all tasks. */
export function TaskDetailsSection({ category, types, details, onChange }: TaskDetailsSectionProps) {
  const change = (changed: TaskDetails) => onChange({ ...details, ...changed });
  const text = (name: 'taskName' | 'location' | 'description', label: string) => ({
    label: translate(label),
    value: details[name] ?? '',
    onChange: (typed: string) => change({ [name]: typed }),
    testID: `task-${name}`,
  });
  const isNamed = category === PetTaskCategory.CUSTOM_TASK;
  return (
    <>
      <TextField
        {...text('taskName', isNamed ? 'PET.ADD_TASK.NAME_NEEDED' : 'PET.ADD_TASK.NAME')}
        placeholder={isNamed ? undefined : translate(category ?? '')}
        maxLength={60}
      />
      {factsOf(category).map((fact) => (
        <TaskFactInput key={fact.name} fact={fact} details={details} types={types} onChange={change} />
      ))}
      <SettingSections
        sections={timeSections}
        values={timeValues(details.taskTime)}
        onChange={(changed) => change({ taskTime: withTimeValue(changed) })}
      />
      <Box gap={16}>
        <TextField {...text('location', 'PET.ADD_TASK.LOCATION')} maxLength={100} />
        <TextField {...text('description', 'PET.ADD_TASK.DESCRIPTION')} maxLength={300} multiline numberOfLines={3} />
      </Box>
    </>
  );
}
