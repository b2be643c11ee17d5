/*
 * Translates between the draft of a whole-pump schedule and the flat values of a settings form,
 * and describes the form's rows. valuesOfDraft flattens the draft, with an empty text for what
 * isn't set, and draftOfValues builds the parts back from a complete set of values. globalSections
 * picks the rows: days and times are there from the start, while temperatures and curves depend on
 * the mode and on the rules in globalSchedule.
 */
import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { DraftRow, SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import type { ZoneKey, Zones } from '@/services/model/records/heatPump';
import type { GlobalModeDraft } from '../../model/GlobalModeDraft';
import { intensitiesOf, temperaturesOf, type ModeNeeds } from './globalSchedule';

type Temperature = 'tempSelZ1' | 'tempSelZ2' | 'tempSelDhw';
type Name = Temperature | 'zone1' | 'zone2' | 'isOnce' | 'startDate' | 'endDate' | 'startTime' | 'endTime';
type Values = SettingValues<Name>;
type Row = DraftRow<Name>;

/**
 * `once` has three states: undefined means the switch is off, an empty text that it is on without
 * a day yet, and a day that it is on and filled. Hence the test for undefined rather than for a
 * falsy value.
 */
export const valuesOfDraft = ({ command = {}, intensity = {}, period, timeSlots, once }: GlobalModeDraft): Values => ({
  tempSelZ1: command.tempSelZ1 ?? '',
  tempSelZ2: command.tempSelZ2 ?? '',
  tempSelDhw: command.tempSelDhw ?? '',
  zone1: intensity.zone1 ?? '',
  zone2: intensity.zone2 ?? '',
  isOnce: once === undefined ? '0' : '1',
  startDate: once || (period?.startDate ?? ''),
  endDate: period?.endDate ?? '',
  startTime: timeSlots?.startTime ?? '',
  endTime: timeSlots?.endTime ?? '',
});

/** Converts the form's values to the corresponding parts of the draft. */
export function draftOfValues(values: Values, { command }: GlobalModeDraft): GlobalModeDraft {
  const { tempSelZ1, tempSelZ2, tempSelDhw, zone1, zone2, startDate, endDate, startTime, endTime } = values;
  const isOnce = values.isOnce === '1';
  // Empty temperatures are left out so that they don't overwrite those in the command, whose mode
  // is kept as well.
  const temperatures = Object.entries({ tempSelZ1, tempSelZ2, tempSelDhw }).filter(([, value]) => value);
  // For a single day without a last day, the first day fills in, as isComplete needs both ends of
  // the period.
  return {
    command: { ...command, ...Object.fromEntries(temperatures) },
    intensity: { zone1, zone2 },
    // The last day is kept for when the switch is off again.
    period: { startDate, endDate: endDate || (isOnce ? startDate : '') },
    once: isOnce ? startDate : undefined,
    timeSlots: { startTime, endTime },
  };
}

const timesOf = (isOnce: boolean): readonly SettingSection<Name>[] => [
  {
    title: 'ATW.GLOBAL_SCHEDULE.DAYS',
    rows: [
      { name: 'isOnce', kind: 'switch', title: 'ATW.GLOBAL_SCHEDULE.ONCE' },
      {
        name: 'startDate',
        kind: 'date',
        title: isOnce ? 'ATW.GLOBAL_SCHEDULE.DAY' : 'ATW.GLOBAL_SCHEDULE.FIRST_DAY',
        // Keeps the period in order: with the last day on the 10th, choosing the 12th as the first
        // day moves the last to the 12th too. An empty last day stays empty.
        also: (day, { endDate }) => (endDate && endDate < day ? { endDate: day } : {}),
      },
      {
        name: 'endDate',
        kind: 'date',
        title: 'ATW.GLOBAL_SCHEDULE.LAST_DAY',
        isShown: () => !isOnce,
        // Today is the limit only until a first day is chosen.
        earliest: ({ startDate }) => startDate || isoDay(Date.now()),
      },
    ],
  },
  {
    title: 'ATW.GLOBAL_SCHEDULE.TIMES',
    rows: [
      { name: 'startTime', kind: 'time', title: 'ATW.GLOBAL_SCHEDULE.START_TIME_TITLE' },
      {
        name: 'endTime',
        kind: 'time',
        title: 'ATW.GLOBAL_SCHEDULE.END_TIME_TITLE',
        after: ({ startTime }) => startTime,
      },
    ],
  },
];

/** The form's rows for a mode: temperatures, the shift of the heating curves, and the times. */
export function globalSections(
  { command, once }: GlobalModeDraft,
  needs: ModeNeeds,
  ranges: Readonly<Record<Temperature, NumberRange>>,
  zones: Zones = {},
): readonly SettingSection<Name>[] {
  const machMode = command?.machMode;
  const times = timesOf(once !== undefined);
  // Which temperatures apply depends on the mode, so without one only the days and times are
  // shown.
  if (!machMode) return times;
  /** `name` ends with the zone's number. */
  const zoneOf = (name: string) => {
    // 'tempSelZ2' and 'zone2' both give '2', which finds zones.zone2; an empty or absent zoneName
    // falls back to the numbered text.
    const zone = name.at(-1) ?? '';
    return zones[`zone${zone}` as ZoneKey]?.zoneName || translate('ATW.GLOBAL_SCHEDULE.ZONE', { zone });
  };
  const temperatures = temperaturesOf(machMode, needs).map((name): Row => ({
    name,
    kind: 'number',
    title: `ATW.GLOBAL_SCHEDULE.${name === 'tempSelDhw' ? 'WATER_TEMPERATURE' : 'ZONE_TEMPERATURE'}`,
    titleValues: { zone: zoneOf(name) },
    range: ranges[name],
    unit: '°C',
  }));
  const curves = intensitiesOf(machMode, needs).map((name): Row => ({
    name,
    kind: 'number',
    title: 'ATW.GLOBAL_SCHEDULE.CURVE',
    titleValues: { zone: zoneOf(name) },
    range: { min: -2, max: 2 },
  }));
  return [{ title: 'ATW.GLOBAL_SCHEDULE.TEMPERATURES', rows: [...temperatures, ...curves] }, ...times];
}
