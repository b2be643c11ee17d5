/*
 * Lets the person compose a reminder in a bottom sheet, one step at a time. The step and the draft
 * live together in one state of the picker; the step bodies only draw the draft and report changes
 * through `change`. Choosing a frequency leads to its first step, and the steps lead back to the
 * frequency, where the finished draft is turned into a reminder and handed to `onSave`. The draft
 * is built anew at each opening, so closing without saving discards it.
 */
import { useState, type ReactNode } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { SeveralChoices } from '@/_shared/blocks/choices/SeveralChoices';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { mixpanelApplianceInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import {
  contents,
  draftOf,
  frequencies,
  frequencyOf,
  getReminderDataRecap,
  isAnswered,
  monthName,
  monthsWeek,
  reminderOf,
  stepsOf,
  type ReminderDraft,
  type Step,
} from '../model/periodicalReminder';

interface PeriodicalReminderPickerProps {
  isVisible: boolean;
  /** The initial value each time the picker opens. */
  reminder?: Reminder | null;
  /** Gets null when the reminder was switched off. */
  onSave: (reminder: Reminder | null) => void;
  closeDrawer: () => void;
}

/**
 * Merges the changes into the draft. Without `next` the picker stays on its step.
 */
type Change = (changes: Partial<ReminderDraft>, next?: Step) => void;

const MONTHS = Array.from({ length: 12 }, (_, month) => month);

/**
 * Keyed by `Step`, so a step that is added without a body doesn't compile.
 */
const bodies: Record<Step, (draft: ReminderDraft, change: Change) => ReactNode> = {
  // The summary is made as if the reminder were switched on, because `reminderOf` gives null for a
  // draft that is off and the text would vanish with the toggle. Choosing a frequency also moves
  // on at once: weekly goes to DAY, yearly to MONTH.
  FREQUENCY: (draft, change) => (
    <>
      <ItemSemantic
        title={translate('FAVOURITES.REMIND_ME')}
        interactionType="toggle"
        isSelected={draft.on}
        onPress={() => change({ on: !draft.on })}
      />
      <OneChoice
        choices={frequencies.map(({ frequency, name }) => ({
          value: frequency,
          label: translate(name),
          description:
            frequency === draft.frequency && isAnswered('FREQUENCY', { ...draft, on: true })
              ? getReminderDataRecap(reminderOf({ ...draft, on: true }))
              : undefined,
          disabledReason: draft.on ? undefined : translate('FAVOURITES.SWITCH_ON_FIRST'),
        }))}
        value={draft.frequency}
        onChange={(frequency) => change({ frequency }, stepsOf(frequency)[0])}
      />
    </>
  ),
  MONTH: ({ months }, change) => (
    <ChipGroup
      title=""
      choices={MONTHS.map((value) => ({ value, label: monthName(value) }))}
      values={months}
      onChange={(chosen) => change({ months: chosen })}
    />
  ),
  // The values are positions in `monthsWeek`, so 1 stands for the second week.
  MONTHS_WEEK: ({ weekN }, change) => (
    <SeveralChoices
      choices={monthsWeek.map((name, value) => ({ value, label: translate(name) }))}
      values={weekN}
      onChange={(chosen) => change({ weekN: chosen })}
    />
  ),
  DAY: ({ days }, change) => <WeekdayPicker days={days} onChange={(chosen) => change({ days: chosen })} />,
  DAY_TIME: ({ time }, change) => (
    <TimeWheels value={time} minuteStep={5} onChange={(turned) => change({ time: turned })} />
  ),
};

/** Asks how often, then on which days and at what time, and comes back to the first step with the summary. */
export function PeriodicalReminderPicker({ isVisible, reminder, onSave, closeDrawer }: PeriodicalReminderPickerProps) {
  const opened = () => ({ isVisible, step: 'FREQUENCY' as Step, draft: draftOf(reminder) });
  const [picker, setPicker] = useState(opened);
  // Setting state while rendering makes React render again before anything is shown, so the old
  // draft doesn't flash up on opening. The comparison ends the loop. On closing, step and draft
  // are kept, so the sheet's content doesn't change while it slides away.
  if (isVisible !== picker.isVisible) setPicker(isVisible ? opened() : { ...picker, isVisible });

  const { step, draft } = picker;
  // Builds on the latest state, so two changes in a row don't overwrite each other. Lists are
  // replaced as a whole, not merged.
  const change: Change = (changes, next) =>
    setPicker((before) => ({ ...before, step: next ?? before.step, draft: { ...before.draft, ...changes } }));
  const steps = stepsOf(draft.frequency);
  // Stepping off either end lands on FREQUENCY. For weekly, with DAY and DAY_TIME, going on from
  // DAY_TIME looks up index 2 and going back from DAY index -1, and neither exists.
  const go = (by: 1 | -1) => change({}, steps[steps.indexOf(step) + by] ?? 'FREQUENCY');
  const isFirst = step === 'FREQUENCY';

  function save() {
    // Ignores presses during the closing animation.
    if (!isVisible) return;
    // The key's last part is what gets reported: "WASHING_CMD&CTRL.PERIODICAL_REMINDER.WEEKLY"
    // becomes "WEEKLY". It's undefined if the reminder is off and no frequency was ever chosen.
    const name = frequencyOf(draft)?.name;
    mixpanelApplianceInteraction({
      ctaType: MixpanelCtaTypes.SAVE_REMINDER,
      frequency: name?.split('.').at(-1),
      toggle: draft.on ? 'ON' : 'OFF',
    });
    // Null if the draft is switched off. The sheet closes without waiting for the outcome of the
    // request, which is the caller's to show.
    onSave(reminderOf(draft));
    closeDrawer();
  }

  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      title={translate(contents[step]).toLocaleUpperCase()}
      onClose={closeDrawer}
      primaryButton={{
        label: translate(isFirst ? 'FAVOURITES.SAVE_REMINDER' : 'GLOBALS.GENERAL.NEXT'),
        isDisabled: !isAnswered(step, draft),
        disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
        onPress: isFirst ? save : () => go(1),
        testID: 'confirm-reminder',
      }}
      secondaryButton={isFirst ? undefined : { label: translate('GLOBALS.GENERAL.BACK'), onPress: () => go(-1) }}
    >
      {bodies[step](draft, change)}
    </BottomSheet.Standard>
  );
}
