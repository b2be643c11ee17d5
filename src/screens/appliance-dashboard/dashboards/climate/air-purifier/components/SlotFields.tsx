/*
 * Edits a weekly schedule without keeping a copy of it: each change is passed to `onChange` as a
 * whole new slot, which the parent has to hand back as `slot`. The check for saving is separate,
 * so the caller decides when to show its result.
 */
import { useState } from 'react';
import { SlotTimes } from '@/_shared/blocks/schedule/SlotDrawer';
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { Box } from '@/_shared/design-system/components/Box';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { phoneZoneRow } from '@/scheduling/forms/phoneZoneRow';
import type { Slot } from '../model/schedules';

/** The translated reason why a schedule can't be saved, if there is one. */
export function slotProblemOf({ start, end, days }: Slot) {
  // Missing days are reported before the times, so one problem is told at a time.
  if (days.length === 0) return translate('AP.SCHEDULE.CHOOSE_DAYS');
  // Only equal times are refused; an end before the start passes.
  return start === end ? translate('BLOCKS.SCHEDULE.NO_LENGTH') : undefined;
}

/** The days and times of a weekly schedule. */
export function SlotFields({ slot, onChange }: { slot: Slot; onChange: (slot: Slot) => void }) {
  // Keeps the offset from mounting, so that it can still be compared with `value` after an edit
  // has changed the slot.
  const [stored] = useState(slot.timezoneOffset);
  const zoneRow = phoneZoneRow({
    stored,
    value: slot.timezoneOffset,
    onChange: (timezoneOffset) => onChange({ ...slot, timezoneOffset }),
  });
  return (
    <Box gap={16}>
      <Typography variant="body_md_bold">{translate('GENERAL.DAYS')}</Typography>
      <WeekdayPicker days={slot.days} onChange={(days) => onChange({ ...slot, days })} />
      <SlotTimes slot={slot} onChange={onChange} minuteStep={5} />
      {zoneRow && <List.Item>{zoneRow}</List.Item>}
    </Box>
  );
}
