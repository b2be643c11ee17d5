/*
 * Holds the fixed choices that the schedule drawers offer. Their labels are text keys, and for the
 * UV types, frequencies and weeks the drawers also use the label to recognise the choice.
 */
import { standardFrequency } from '@/scheduling/model/frequency';
import { Identifiers, WEEKEND_DAYS, WORKING_DAYS } from '@/scheduling/model/vocabulary';

/** `label` is a text key, and at the same time the program's key. */
export const uvTypes = [
  { id: 'UV_Heat', label: 'PROGRAMS.AC.IOT_UV_AND_HEAT' },
  { id: 'UV_Dry', label: 'PROGRAMS.AC.IOT_UV_AND_DRY' },
  { id: 'UV_Cool', label: 'PROGRAMS.AC.IOT_UV_AND_COOL' },
  { id: 'UV_Auto', label: 'PROGRAMS.AC.IOT_UV_AND_AUTO' },
  { id: 'UV_Fan', label: 'PROGRAMS.AC.IOT_UV_AND_FAN' },
] as const;

/**
 * Titles are matched by position, so the three identifiers must be in the order of
 * `standardFrequency`. A missing title gives an empty label.
 */
export const frequency = [Identifiers.ONCE, Identifiers.EVERYDAY, Identifiers.WEEKLY].map((id, place) => ({
  id,
  label: standardFrequency[place]?.title ?? '',
}));

/** Without `days` the person chooses them. */
export const weeks: readonly { index: number; label: string; days?: readonly number[] }[] = [
  { index: 1, label: 'AC.FREQUENCY_LIST.FROM_MONDAY_TO_FRIDAY', days: WORKING_DAYS },
  { index: 2, label: 'AC.FREQUENCY_LIST.SATURDAY_AND_SUNDAY', days: WEEKEND_DAYS },
  { index: 3, label: 'AC.FREQUENCY_LIST.CUSTOMIZE' },
];

/**
 * `AcTimeDrawer` uses the ids as the values of its segments and compares them with 'TIME_RANGE'.
 */
export const timeData = [
  { id: Identifiers.START_TIME, label: 'AC.FREQUENCY_LIST.START_AT', index: 1 },
  { id: Identifiers.TIME_RANGE, label: 'AC.FREQUENCY_LIST.TIME_RANGE', index: 2 },
] as const;
