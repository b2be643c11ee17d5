import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import {
  dayText,
  MINUTES_OF_DAY,
  minutesOfTime,
  timeOfDay,
  timeOfMinutes,
  timeText,
  WEEKDAYS,
  weekdayName,
} from '@/app/core/dates';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import type { NumberRange } from '../../option-drawer/model/numberRange';

/**
 * Strings, as appliances report and accept them: "1", "07:30", "2026-03-12", "21.5". An empty string for an unset
 * value.
 */
export type SettingValues<Name extends string> = Readonly<Record<Name, string>>;

type Kind<Values> =
  | { kind: 'switch' }
  /** `after` returns the start: an unset end is then proposed one hour later. */
  | { kind: 'time'; minuteStep?: number; after?: (values: Values) => string }
  | { kind: 'date'; earliest?: (values: Values) => string; latest?: (values: Values) => string }
  /** `codes` are the appliance's values for Monday to Sunday; by default "0" to "6". */
  | { kind: 'day'; codes?: readonly string[] }
  | { kind: 'number'; range: NumberRange; unit?: string }
  /** In °C, but shown in the unit that the phone is set to. */
  | { kind: 'temperature'; range: NumberRange }
  | {
      kind: 'choice';
      choices: readonly { value: string; label: string; description?: string; icon?: AnyIcon }[];
    };

/** One value of a settings page. All texts are text keys. */
export type DraftRow<Name extends string> = Kind<SettingValues<Name>> & {
  name: Name;
  title: string;
  /** Variables of the title. */
  titleValues?: Record<string, string | number>;
  description?: string;
  /** Shown for an unset value. */
  placeholder?: string;
  isShown?: (values: SettingValues<Name>) => boolean;
  /** Returns why the drawer can't confirm this value; undefined if it can. */
  problemOf?: (value: string, values: SettingValues<Name>) => string | undefined;
  /** Returns further values that change together with this one. */
  also?: (value: string, values: SettingValues<Name>) => Partial<SettingValues<Name>>;
};

/** Rows on one common background. */
export interface SettingSection<Name extends string> {
  title?: string;
  rows: readonly DraftRow<Name>[];
}

/** The initial time of a drawer for an unset value. It never passes midnight. */
export function firstTime(now: Date, start: string | undefined, minuteStep = 1): string {
  if (start) return timeOfMinutes(Math.min(minutesOfTime(start) + 60, MINUTES_OF_DAY - minuteStep));
  const minutes = minutesOfTime(timeOfDay(now));
  return timeOfMinutes(minutes - (minutes % minuteStep));
}

export const dayCodes = WEEKDAYS.map(String);

/** The current value as text; undefined for an unset or unknown one. */
export function settingText<Name extends string>(row: DraftRow<Name>, value: string, today: Date): string | undefined {
  if (!value) return undefined;
  switch (row.kind) {
    case 'time':
      return Number.isNaN(minutesOfTime(value)) ? undefined : timeText(value);
    case 'date':
      return dayText(value, today) || undefined;
    case 'day': {
      const day = (row.codes ?? dayCodes).indexOf(value);
      return day < 0 ? undefined : weekdayName(day);
    }
    case 'number':
      return withUnit(value, row.unit ?? '');
    case 'temperature':
      return localTemperature(value);
    case 'choice': {
      const chosen = row.choices.find((choice) => choice.value === value);
      return chosen && translate(chosen.label);
    }
    case 'switch':
      return undefined;
  }
}
