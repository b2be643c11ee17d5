/*
 * Picks the drawer that edits one settings row by the row's kind and hands it the current value,
 * starting from a proposal where none is set. Values live on the page as strings, so the number
 * and temperature branches parse them on the way in and turn the confirmed number back into a
 * string. The other branches pass strings straight through. Visibility and the callbacks come from
 * the parent and reach the chosen drawer by way of the shared props.
 */
import { useState } from 'react';
import { isoDay, weekdayName, weekdayOf } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { ChoiceDrawer } from '../option-drawer/ChoiceDrawer';
import { DateDrawer } from '../option-drawer/DateDrawer';
import { NumberDrawer } from '../option-drawer/NumberDrawer';
import type { DrawerProps } from '../option-drawer/OptionDrawer';
import { TemperatureDrawer } from '../option-drawer/TemperatureDrawer';
import { TimeDrawer } from '../option-drawer/TimeDrawer';
import { dayCodes, firstTime, type DraftRow, type SettingValues } from './model/DraftRow';

interface Props<Name extends string> {
  row: DraftRow<Name>;
  values: SettingValues<Name>;
  isVisible: boolean;
  onConfirm: (value: string) => void;
  onClose: () => void;
}

/**
 * The drawer for one value of a settings page. An unset value starts at the current time or day, or at the number
 * closest to zero.
 */
export function SettingDrawer<Name extends string>({ row, values, ...opening }: Props<Name>) {
  const value = values[row.name];
  // Read once per mount, so that a proposed time or day doesn't move on when the page renders
  // again.
  const [now] = useState(() => new Date());
  // The row's check also gets the page's other values, so a rule can compare two rows. It returns
  // a text key, which is translated here.
  const problemOf = (tried: string) => {
    const problem = row.problemOf?.(tried, values);
    return problem && translate(problem);
  };
  // Props that the drawers share. A row without a check passes undefined rather than a function
  // that finds nothing.
  const drawer: DrawerProps<string> = {
    ...opening,
    title: translate(row.title, row.titleValues),
    description: row.description && translate(row.description),
    problemOf: row.problemOf && problemOf,
  };
  switch (row.kind) {
    case 'switch':
      return null;
    case 'time':
      return (
        <TimeDrawer
          {...drawer}
          value={value || firstTime(now, row.after?.(values), row.minuteStep)}
          minuteStep={row.minuteStep}
        />
      );
    case 'date': {
      // Without a lower limit of its own, a date row starts today. An unset value is proposed as
      // that earliest day.
      const earliest = row.earliest?.(values) ?? isoDay(now);
      return <DateDrawer {...drawer} value={value || earliest} earliest={earliest} latest={row.latest?.(values)} />;
    }
    case 'number':
      return (
        <NumberDrawer
          {...drawer}
          problemOf={undefined}
          value={numberOf(value) ?? 0}
          range={row.range}
          unit={row.unit}
          onConfirm={(chosen) => opening.onConfirm(String(chosen))}
        />
      );
    case 'temperature':
      return (
        <TemperatureDrawer
          {...drawer}
          value={numberOf(value) ?? row.range.min}
          range={row.range}
          onConfirm={(celsius) => opening.onConfirm(String(celsius))}
        />
      );
    // The position in `codes` is the weekday, Monday first. With the codes "2" to "7" and then
    // "1", an unset value on a Wednesday selects index 2, "4". A value missing from `codes` is
    // replaced by today's code in the same way.
    case 'day': {
      const codes = row.codes ?? dayCodes;
      return (
        <ChoiceDrawer
          {...drawer}
          value={codes.includes(value) ? value : codes[weekdayOf(now)]}
          choices={codes.map((code, day) => ({ value: code, label: weekdayName(day) }))}
        />
      );
    }
    // Only the texts are translated; `value` and a possible `icon` pass through with the rest of
    // the choice.
    case 'choice':
      return (
        <ChoiceDrawer
          {...drawer}
          value={value}
          choices={row.choices.map(({ label, description, ...choice }) => ({
            ...choice,
            label: translate(label),
            description: description && translate(description),
          }))}
        />
      );
  }
}
