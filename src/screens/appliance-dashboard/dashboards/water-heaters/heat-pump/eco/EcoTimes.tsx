import type { SettingSection } from '@/_shared/blocks/settings-page/model/SettingRow';
import { SettingSections } from '@/_shared/blocks/settings-page/SettingSections';
import { TimeSlotEditor } from '@/_shared/blocks/schedule/TimeSlotEditor';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { WEEKDAYS, weekdaysText } from '@/app/core/dates';
import type { EcoGroup } from '../../model/ecoSlots';
import { isEveryDay, type EcoPlan } from '../model/ecoPlan';

/** The heater only supports consecutive eco days. */
const daySections: readonly SettingSection<'start' | 'end'>[] = [
  {
    title: 'HPWH.MODE_SETTINGS.ECO_DAYS',
    rows: [
      {
        name: 'start',
        kind: 'day',
        title: 'HPWH.MODE_SETTINGS.FIRST_DAY',
        also: (start, { end }) => (end < start ? { end: start } : {}),
      },
      {
        name: 'end',
        kind: 'day',
        title: 'HPWH.MODE_SETTINGS.LAST_DAY',
        also: (end, { start }) => (end < start ? { start: end } : {}),
      },
    ],
  },
];

interface EcoTimesProps {
  plan: EcoPlan;
  onChange: (plan: EcoPlan) => void;
  maxSlots: number;
  minuteStep: number;
}

/** Sets the days and hours of eco mode, and separate hours for the other days. */
export function EcoTimes({ plan, onChange, ...rules }: EcoTimesProps) {
  const daysOf = (isEco: boolean) => WEEKDAYS.filter((day) => (plan.start <= day && day <= plan.end) === isEco);
  const slotsOf = (group: EcoGroup) => (
    <PageSection title={weekdaysText(daysOf(group === 1))}>
      <TimeSlotEditor
        {...rules}
        slots={plan.slots[group]}
        onChange={(slots) => onChange({ ...plan, slots: { ...plan.slots, [group]: slots } })}
        newSlot={{ start: '12:00', end: '16:00' }}
      />
    </PageSection>
  );
  return (
    <>
      <SettingSections
        sections={daySections}
        values={{ start: String(plan.start), end: String(plan.end) }}
        onChange={({ start = plan.start, end = plan.end }) =>
          onChange({ ...plan, start: Number(start), end: Number(end) })
        }
      />
      {slotsOf(1)}
      {!isEveryDay(plan) && slotsOf(2)}
    </>
  );
}
