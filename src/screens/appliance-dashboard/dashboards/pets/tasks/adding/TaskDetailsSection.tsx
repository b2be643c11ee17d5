/*
 * Edits the details of a task as one object that the parent owns. The inputs report only the
 * fields they change, and these are merged into the current details before the whole object is
 * passed on. Which category fields appear comes from `factsOf`, while name, time, location and
 * description are there for all categories.
 */
import { SettingSections } from '@/_shared/blocks/settings-page/SettingSections';
import { Box } from '@/_shared/design-system/components/Box';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import type { PetType } from '@/services/model/records/Pet';
import { PetTaskCategory } from '../../model/petTaskEnums';
import type { TaskDetails } from '../model/newTask';
import { factsOf } from '../model/taskFacts';
import { timeSections, timeValues, withTimeValue } from '../model/taskTime';
import { TaskFactInput } from './TaskFactInput';

interface TaskDetailsSectionProps {
  category: string | undefined;
  types: readonly (PetType | undefined)[];
  details: TaskDetails;
  onChange: (details: TaskDetails) => void;
}

/** A task's details: first the fields of its category, then those of all tasks. */
export function TaskDetailsSection({ category, types, details, onChange }: TaskDetailsSectionProps) {
  // With `{ location: 'Park' }` stored, typing the name "Walk" gives `{ location: 'Park',
  // taskName: 'Walk' }`. Passing on the change alone would lose the location.
  const change = (changed: TaskDetails) => onChange({ ...details, ...changed });
  // Makes the props that the three text fields share. A missing detail is shown as an empty text,
  // so the field has a defined value from the start.
  const text = (name: 'taskName' | 'location' | 'description', label: string) => ({
    label: translate(label),
    value: details[name] ?? '',
    onChange: (typed: string) => change({ [name]: typed }),
    testID: `task-${name}`,
  });
  // A custom task has no category name to fall back on, so its label asks for a name and there is
  // no placeholder. For other categories the translated category is the placeholder.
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
