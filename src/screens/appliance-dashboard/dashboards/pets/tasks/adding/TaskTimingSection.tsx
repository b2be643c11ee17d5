/*
 * Edits when a task starts, how it repeats and when it ends. The settings and the weekday picker
 * both turn a change into a complete new timing and hand it to the parent, so the next render
 * derives everything from that one object. A note names the first real day of the task if it
 * differs from the chosen start.
 */
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { SettingSections } from '@/_shared/blocks/settings-page/SettingSections';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { PetTaskTiming } from '@/services/model/records/PetTask';
import { taskDays } from '../model/taskDays';
import { chosenWeekdays, timingSections, timingValues, withTimingValue, withWeekdays } from '../model/taskTiming';

interface TaskTimingSectionProps {
  timing: PetTaskTiming;
  earliest: string;
  onChange: (timing: PetTaskTiming) => void;
}

/** A task's start, repetition and end. */
export function TaskTimingSection({ timing, earliest, onChange }: TaskTimingSectionProps) {
  // The picker appears only if this gives a list. An empty list still shows it, so the last
  // weekday can be removed and another chosen.
  const weekdays = chosenWeekdays(timing);
  // If the start is a Tuesday but the first day found is the Friday after it, the note names that
  // Friday. There is no note if no day is found.
  const [first] = taskDays(timing, timing.startDate ?? '', 1);
  return (
    <>
      <SettingSections
        sections={timingSections(timing, earliest)}
        values={timingValues(timing)}
        onChange={(changed) => onChange(withTimingValue(timing, changed))}
      />
      {weekdays && (
        <WeekdayPicker hasInitials days={weekdays} onChange={(days) => onChange(withWeekdays(timing, days))} />
      )}
      {first && first !== timing.startDate && (
        <InfoBoxStandalone
          iconMonochromeName="icon.cross.calendar"
          description={translate('PET.ADD_TASK.FIRST_DAY', {
            day: dateText(first, { weekday: 'long', day: 'numeric', month: 'long' }),
          })}
        />
      )}
    </>
  );
}
