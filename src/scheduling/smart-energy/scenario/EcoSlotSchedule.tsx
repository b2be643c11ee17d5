/*
 * Shows the days as tabs and the slots of the shown day as tiles. It holds no state: the parent
 * passes in the selection and hears of changes through the two callbacks. A tile knows its slot
 * only by the start, so the whole slot is looked up again on a choice, and starts must be unique
 * within a day.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { Box } from '@/_shared/design-system/components/Box';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { translate } from '@/app/core/translate';
import type { ScenarioSlot } from '@/services/model/records/scenarios';
import { getDayString } from '../../model/scheduleRows';
import { hasBegun } from '../model/scenarioSlots';

interface Props {
  now: Date;
  days: readonly string[];
  /** The day whose slots are shown. */
  date: string;
  onChangeDate: (date: string) => void;
  slots: readonly ScenarioSlot[];
  slot: ScenarioSlot | undefined;
  onChange: (slot: ScenarioSlot | undefined) => void;
}

/** A day, and two of its light hours. */
export function EcoSlotSchedule({ now, days, date, onChangeDate, slots, slot, onChange }: Props) {
  // Slots that have begun stay visible but disabled, with the reason. A slot of another day marks
  // no tile.
  return (
    <Box gap={16}>
      <TabBar
        isScrollable
        tabs={days.map((day) => ({ id: day, label: getDayString(day, now) }))}
        selected={date}
        onSelect={onChangeDate}
      />
      <OneChoice
        layout="tiles"
        accessibilityLabel={translate('SMART_ENERGY.SCENARIO.SLOT')}
        choices={slots.map((offered) => ({
          value: offered.start,
          label: slotText(offered),
          disabledReason: hasBegun(offered, now) ? translate('SCHEDULES.IN_THE_PAST') : undefined,
        }))}
        value={slot?.date === date ? slot.start : undefined}
        onChange={(start) => onChange(slots.find((offered) => offered.start === start))}
      />
    </Box>
  );
}
