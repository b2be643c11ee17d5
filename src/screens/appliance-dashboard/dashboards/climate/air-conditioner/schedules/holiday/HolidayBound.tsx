/*
 * Shows one end of a holiday as two rows, one for the day and one for the time, each opening its
 * own drawer. The value is a single moment that the parent owns. It's split into day and time for
 * display, and a confirmed part is joined with the other, unchanged part before it goes back
 * through `onChange`. The only state kept here is which drawer is open.
 */
import { useState } from 'react';
import { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { dateText, isoDay, timeOfDay, timeText } from '@/app/core/dates';
import { useToday } from '@/app/core/useToday';
import { atTime } from '@/scheduling/model/firings';

/**
 * Counted in calendar years: on a day in 2026 the last choice is 2031-12-31.
 */
const YEARS_AHEAD = 5;

interface HolidayBoundProps {
  title: string;
  /** ISO 8601. */
  value: string;
  /**
   * Gets the whole moment from `toISOString`, so in UTC, even if just the day or the time was
   * changed.
   */
  onChange: (moment: string) => void;
  testID: string;
}

/** The day and the time at which a holiday begins or ends. */
export function HolidayBound({ title, value, onChange, testID }: HolidayBoundProps) {
  // Today is the earliest choice unless the value lies before it. If a holiday began on 2026-03-09
  // and today is 2026-03-11, the range starts on 2026-03-09, so the current value stays within it.
  const today = isoDay(useToday());
  // One state for both drawers, so they can't be open at once. Undefined means both are closed.
  const [open, setOpen] = useState<'day' | 'time'>();
  const [day, time] = [isoDay(value), timeOfDay(value)];
  const drawer = { title, onClose: () => setOpen(undefined) };
  return (
    <PageSection title={title}>
      <List.Item>
        <Item.Semantic
          title={dateText(value, { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' })}
          leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
          interactionType="navigation"
          onPress={() => setOpen('day')}
          testID={`${testID}-day`}
        />
        <Item.Semantic
          title={timeText(time)}
          leadingIcon={{ iconMonochromeName: 'icon.cross.time' }}
          interactionType="navigation"
          onPress={() => setOpen('time')}
          testID={`${testID}-time`}
        />
      </List.Item>
      <DateDrawer
        {...drawer}
        isVisible={open === 'day'}
        value={day}
        earliest={day < today ? day : today}
        latest={`${Number(today.slice(0, 4)) + YEARS_AHEAD}-12-31`}
        onConfirm={(chosen) => onChange(atTime(chosen, time).toISOString())}
      />
      <TimeDrawer
        {...drawer}
        isVisible={open === 'time'}
        value={time}
        onConfirm={(chosen) => onChange(atTime(day, chosen).toISOString())}
      />
    </PageSection>
  );
}
