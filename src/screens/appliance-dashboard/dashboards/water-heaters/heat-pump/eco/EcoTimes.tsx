/*
 * Edits which days are eco days and at what hours the heater runs on them and on the remaining
 * days. The two day rows describe a range, which is translated from the plan's list of days for
 * display and back into a list on a change. Each group of days has its own slots in the plan, and
 * every edit passes a whole new plan to the parent.
 */
import type { SettingSection } from '@/_shared/blocks/settings-page/model/DraftRow';
import { SettingSections } from '@/_shared/blocks/settings-page/SettingSections';
import { TimeSlotEditor } from '@/_shared/blocks/schedule/TimeSlotEditor';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { WEEKDAYS, weekdaysText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { EcoGroup } from '../../model/ecoSlots';
import { isEveryDay, type EcoPlan } from '../model/ecoPlan';
import type { EcoKind } from '../model/ModeDraft';

/** Only consecutive eco days can be selected. */
const daySections: readonly SettingSection<'start' | 'end'>[] = [
  {
    title: 'HPWH.MODE_SETTINGS.ECO_DAYS',
    rows: [
      {
        name: 'start',
        kind: 'day',
        title: 'HPWH.MODE_SETTINGS.FIRST_DAY',
        // Keeps the range from running backwards: with days 1 to 3, a first day of 4 moves the
        // last day to 4 as well. The values are strings, but single digits compare like numbers,
        // and a blank last day counts as smaller and is filled in.
        also: (start, { end }) => (end < start ? { end: start } : {}),
      },
      {
        name: 'end',
        kind: 'day',
        title: 'HPWH.MODE_SETTINGS.LAST_DAY',
        // A blank first day needs its own check, because no digit is smaller than an empty string.
        // With days 3 to 5, a last day of 1 gives the single day 1.
        also: (end, { start }) => (!start || end < start ? { start: end } : {}),
      },
    ],
  },
];

interface EcoTimesProps {
  plan: EcoPlan;
  kind: EcoKind;
  onChange: (plan: EcoPlan) => void;
  /**
   * Passed on to the slot editor together with `minuteStep`, for each group separately.
   */
  maxSlots: number;
  minuteStep: number;
}

/** Sets the days and hours of eco mode, and separate hours for the other days. */
export function EcoTimes({ plan, kind, onChange, ...rules }: EcoTimesProps) {
  const [start = 0] = plan.days;
  // A plan without days gives 0 and -1. Its length then equals the computed span of 0, so it isn't
  // taken for a gap, but the end lies before the start and both rows stay blank.
  const end = plan.days.at(-1) ?? -1;
  // Relies on ascending days without duplicates. Days 0, 1 and 4 are three, while the span from 0
  // to 4 has five, so they can't be shown as a range.
  const hasGap = plan.days.length !== end - start + 1;
  const range = hasGap || end < start ? { start: '', end: '' } : { start: String(start), end: String(end) };
  // Without any slot most heaters heat all day.
  const isHeatedBySlots = kind === 'TIMES' && !isEveryDay(plan) && Object.values(plan.slots).flat().length > 0;
  // Draws one group of days. A change replaces the slots of this group and copies the other's. The
  // warning appears only if the other group has slots while this one has none, as these days would
  // then stay cold.
  const slotsOf = (group: EcoGroup, days: readonly number[]) => (
    <PageSection title={weekdaysText(days)}>
      <TimeSlotEditor
        {...rules}
        slots={plan.slots[group]}
        onChange={(slots) => onChange({ ...plan, slots: { ...plan.slots, [group]: slots } })}
        newSlot={{ start: '12:00', end: '16:00' }}
      />
      {isHeatedBySlots && plan.slots[group].length === 0 && (
        <InfoBox.Standalone type="warning" description={translate('HPWH.MODE_SETTINGS.SLOT_MISSING')} />
      )}
    </PageSection>
  );
  return (
    <>
      <SettingSections
        sections={daySections}
        values={range}
        onChange={(changed) => {
          // What hasn't changed is taken from the present plan: with days 1 to 3 and only a new
          // end of 5, the range becomes 1 to 5.
          const [first, last] = [Number(changed.start ?? start), Number(changed.end ?? end)];
          // Filling in the whole range also closes any gap the plan had. The slots of both groups
          // are kept, even if one of them no longer has any days.
          onChange({ ...plan, days: WEEKDAYS.filter((day) => first <= day && day <= last) });
        }}
      />
      {plan.days.length > 0 && slotsOf(1, plan.days)}
      {!isEveryDay(plan) &&
        slotsOf(
          2,
          WEEKDAYS.filter((day) => !plan.days.includes(day)),
        )}
    </>
  );
}
