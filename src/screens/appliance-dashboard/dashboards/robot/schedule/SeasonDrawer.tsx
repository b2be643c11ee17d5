/*
 * Edits the first and last day of a repeated cleaning in one drawer, where a segmented control
 * picks which of the two the wheels change. The days are year-first strings, so comparing them as
 * text also orders them in time. Both reach the form together, on confirming.
 */
import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { DateWheels } from '@/_shared/blocks/option-drawer/DateWheels';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Item } from '@/_shared/design-system/components/items/Item';
import { dateOf, isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { StepDrawerProps } from '@/scheduling/forms/model/StepDrawer';

/**
 * These are the form's field names and also the endings of the text keys, so a rename affects
 * both.
 */
const ends = ['startDate', 'endDate'] as const;
type End = (typeof ends)[number];

/**
 * Four whole weeks, so the proposed last day falls on the same weekday as the first.
 */
const USUAL_DAYS = 28;
const laterDay = (day: string) => isoDay(addDays(dateOf(day), USUAL_DAYS));
/**
 * The limit is the end of the fifth year after the given day: any day in 2030 gives the end of
 * 2035.
 */
const latestAfter = (day: string) => `${Number(day.slice(0, 4)) + 5}-12-31`;

/** Sets the first and, optionally, the last day of a repeated cleaning. */
export function SeasonDrawer({ drawer, form, onConfirm }: StepDrawerProps) {
  const [end, setEnd] = useState<End>('startDate');
  // Kept from the first render, so the default and the limits don't shift if the drawer stays open
  // past midnight. A first day that is already past remains selectable, because it replaces today
  // as the earliest one.
  const [today] = useState(() => isoDay(new Date()));
  const { startDate = '', endDate = '' } = form;
  return (
    <OptionDrawer
      {...drawer}
      value={{ startDate: startDate || today, endDate }}
      problemOf={(season) =>
        season.endDate && season.endDate < season.startDate ? translate('RVC.SCHEDULE.ENDS_TOO_EARLY') : undefined
      }
      onConfirm={(changes) => onConfirm({ changes })}
    >
      {(season = { startDate: today, endDate: '' }, onChange) => (
        <>
          <SegmentedControl
            accessibilityLabel={drawer.title}
            segments={ends.map((value) => ({ value, label: translate(`RVC.SCHEDULE.${value}`) }))}
            value={end}
            onChange={setEnd}
          />
          {end === 'endDate' && (
            <Item.Semantic
              title={translate('RVC.SCHEDULE.HAS_END')}
              interactionType="toggle"
              isSelected={!!season.endDate}
              onPress={() => onChange({ ...season, endDate: season.endDate ? '' : laterDay(season.startDate) })}
            />
          )}
          {season[end] !== '' && (
            <DateWheels
              value={season[end]}
              earliest={end === 'endDate' || season.startDate < today ? season.startDate : today}
              latest={latestAfter(today)}
              onChange={(day) => onChange({ ...season, [end]: day })}
            />
          )}
        </>
      )}
    </OptionDrawer>
  );
}
