/*
 * Lets the user choose how often a plan repeats, and shows the weekdays only for the weekly
 * choice. Edits stay in the drawer's tried value until they are confirmed; then the days and the
 * frequency are worked out together and handed to the form as one change.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { WEEKDAYS } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { StepDrawerProps } from '../../forms/model/StepDrawer';
import { ScheduleRepeatSection } from '../../forms/ScheduleRepeatSection';
import { EnumFrequency } from '../../model/frequency';
import { checkDaysArray } from '../../model/vocabulary';
import { repeatedOn } from '../model/planForm';
import { headerContent } from '../model/planRows';

const { ONCE, DAILY, WEEKLY } = EnumFrequency;

/**
 * Both the list of choices and their texts: the keys are handed back as the frequency, so they
 * must stay the enum's values.
 */
const labels = {
  [ONCE]: 'AC.PROGRAM_SCHEDULE.ONLY_TODAY',
  [DAILY]: 'AC.PROGRAM_SCHEDULE.EVERY_DAY',
  [WEEKLY]: 'SMART_ENERGY.PLAN.CERTAIN_DAYS',
};

/** Only today, every day, or on some days of the week. */
export function RepeatDrawer({ drawer, form, onConfirm }: StepDrawerProps) {
  // Days stored with another frequency are left out. Switching to WEEKLY then starts with no day
  // selected, and problemOf reports that until one is chosen.
  const value = { frequency: form.frequency, days: form.frequency === WEEKLY ? form.days : [] };
  const { headerName } = headerContent('REPEAT');
  return (
    <OptionDrawer
      {...drawer}
      title={headerName}
      value={value}
      problemOf={({ frequency, days }) =>
        frequency === WEEKLY && days.length === 0 ? translate('BLOCKS.SCHEDULE.CHOOSE_DAY') : undefined
      }
      onConfirm={(repeat) => {
        // Worked out first, because the days decide the frequency as well.
        const days = repeatedOn(repeat);
        // The saved frequency can differ from the chosen one: if checkDaysArray accepts the days
        // against WEEKDAYS, a WEEKLY choice is stored as DAILY.
        onConfirm({ changes: { days, frequency: checkDaysArray(days, WEEKDAYS) ? DAILY : repeat.frequency } });
      }}
    >
      {(tried = value, onChange) => (
        <>
          <OneChoice
            accessibilityLabel={headerName}
            choices={Object.entries(labels).map(([frequency, key]) => ({ value: frequency, label: translate(key) }))}
            value={tried.frequency}
            onChange={(frequency) => onChange({ ...tried, frequency })}
          />
          {tried.frequency === WEEKLY && (
            <ScheduleRepeatSection days={tried.days} onChangeDays={(days) => onChange({ ...tried, days })} />
          )}
        </>
      )}
    </OptionDrawer>
  );
}
