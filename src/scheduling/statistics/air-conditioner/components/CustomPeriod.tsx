import { addDays, subYears } from 'date-fns';
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { dateOf, dayText, isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import type { DayRange } from '@/services/model/records/statistics';

/** Shorter periods would be shown by hours, whose labels would be ambiguous on the second day. */
const FEWEST_DAYS = 3;

const titles = { from: 'AC.STATISTICS.FROM', to: 'AC.STATISTICS.TO' } as const;
const ends = ['from', 'to'] as const;

/** Chooses the first and the last day of a custom period. */
export function CustomPeriod({ period, onChange }: { period: DayRange; onChange: (period: DayRange) => void }) {
  const [open, setOpen] = useState<keyof DayRange>();
  const today = useNow(isoDay);
  const latestBefore = (day: string) => isoDay(addDays(dateOf(day), -FEWEST_DAYS));
  const bounds = {
    from: { earliest: isoDay(subYears(dateOf(today), 4)), latest: latestBefore(today) },
    to: { earliest: isoDay(addDays(dateOf(period.from), FEWEST_DAYS)), latest: today },
  };
  function choose(end: keyof DayRange, day: string) {
    const chosen = { ...period, [end]: day };
    // A first day beyond the present last one begins a new period, up to today.
    onChange(chosen.from > latestBefore(chosen.to) ? { ...chosen, to: today } : chosen);
  }
  return (
    <>
      <List.Item>
        {ends.map((end) => (
          <Item.Semantic
            key={end}
            title={translate(titles[end])}
            interactionType="navigation"
            feedback={{ label: dayText(period[end], today) }}
            onPress={() => setOpen(end)}
          />
        ))}
      </List.Item>
      {ends.map((end) => (
        <DateDrawer
          key={end}
          {...bounds[end]}
          title={translate(titles[end])}
          isVisible={open === end}
          value={period[end]}
          onConfirm={(day) => choose(end, day)}
          onClose={() => setOpen(undefined)}
        />
      ))}
    </>
  );
}
