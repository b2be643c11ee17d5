import type { SaveQuestion } from '@/_shared/blocks/settings-page/model/SaveQuestion';
import type { DraftRow, SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import { timeOfDay } from '@/app/core/dates';

type Slot = 1 | 2;
export type QuietName = `quietMode${Slot}` | `${'startTime' | 'endTime'}QuietMode${Slot}`;
export type QuietValues = SettingValues<QuietName>;

const SLOTS: readonly Slot[] = [1, 2];

export const quietNames = SLOTS.flatMap((slot): QuietName[] => [
  `quietMode${slot}`,
  `startTimeQuietMode${slot}`,
  `endTimeQuietMode${slot}`,
]);

/** All times are within one day, so they can be compared as strings. */
const slotOf = (values: QuietValues, slot: Slot) => ({
  isOn: values[`quietMode${slot}`] === '1',
  start: values[`startTimeQuietMode${slot}`],
  end: values[`endTimeQuietMode${slot}`],
});

/** Whether a slot contains a time, including its start and end. False for slots that are off or end after midnight. */
function holds(values: QuietValues, slot: Slot, time: string) {
  const { isOn, start, end } = slotOf(values, slot);
  return isOn && !!start && !!end && start <= time && time <= end;
}

const OVERLAPS = 'ATW.QUIET_MODE.OVERLAPS';
const ENDS_TOO_EARLY = 'BLOCKS.SCHEDULE.ENDS_BEFORE_START';

/** The reason why a selected start time can't be confirmed. */
export const startProblem = (slot: Slot, time: string, values: QuietValues): string | undefined =>
  holds(values, slot === 1 ? 2 : 1, time) ? OVERLAPS : undefined;

/** The reason why a selected end time can't be confirmed. */
export function endProblem(slot: Slot, time: string, values: QuietValues): string | undefined {
  const { start } = slotOf(values, slot);
  if (start && (time < start || (slot === 2 && time === start))) return ENDS_TOO_EARLY;
  return holds(values, slot === 1 ? 2 : 1, time) ? OVERLAPS : undefined;
}

const rowsOf = (slot: Slot): readonly DraftRow<QuietName>[] => {
  const time = {
    kind: 'time',
    placeholder: 'ATW.QUIET_MODE.TIME_SELECT',
    isShown: (values: QuietValues) => slotOf(values, slot).isOn,
  } as const;
  return [
    { name: `quietMode${slot}`, kind: 'switch', title: 'ATW.QUIET_MODE.SLOT', titleValues: { num: slot } },
    {
      ...time,
      name: `startTimeQuietMode${slot}`,
      title: 'GLOBALS.GENERAL.START',
      problemOf: (start, values) => startProblem(slot, start, values),
      also: () => ({ [`endTimeQuietMode${slot}`]: '' }),
    },
    {
      ...time,
      name: `endTimeQuietMode${slot}`,
      title: 'GLOBALS.GENERAL.END',
      after: (values) => slotOf(values, slot).start,
      problemOf: (end, values) => endProblem(slot, end, values),
    },
  ];
};

export const quietSections: readonly SettingSection<QuietName>[] = SLOTS.map((slot) => ({ rows: rowsOf(slot) }));

/** Only values that differ from the reported ones. The times of a disabled slot aren't sent. */
export function quietChanges(values: QuietValues, reported: QuietValues): Partial<QuietValues> {
  const isSent = (name: QuietName) =>
    values[name] !== reported[name] &&
    (name.startsWith('quietMode') || slotOf(values, Number(name.at(-1)) as Slot).isOn);
  return Object.fromEntries(quietNames.filter(isSent).map((name) => [name, values[name]]));
}

export function quietProblem(values: QuietValues, reported: QuietValues): string | undefined {
  const [first, second] = [slotOf(values, 1), slotOf(values, 2)];
  const used = [first, second].filter(({ isOn }) => isOn);
  if (used.some(({ start, end }) => !start || !end)) return 'ATW.QUIET_MODE.TIMES_MISSING';
  if (used.some(({ start, end }) => start === end)) return 'BLOCKS.SCHEDULE.NO_LENGTH';
  if (used.length === 2 && first.start < second.end && second.start < first.end) return OVERLAPS;
  return Object.keys(quietChanges(values, reported)).length === 0 ? 'BLOCKS.SETTINGS.NO_CHANGE' : undefined;
}

interface Circumstances {
  reported: QuietValues;
  onGoingTurboMode: boolean;
  onGoingQuietMode: boolean;
  now?: Date;
}

/**
 * The question to confirm if the change affects turbo mode or a running slot. If there are two reasons, the first one.
 */
export function quietQuestion(
  changes: Partial<QuietValues>,
  { reported, onGoingTurboMode, onGoingQuietMode, now = new Date() }: Circumstances,
): SaveQuestion | undefined {
  if (onGoingTurboMode)
    return {
      title: 'ATW.QUIET_MODE.TURBO_MODE_ACTIVE_TITLE',
      description: 'ATW.QUIET_MODE.TURBO_MODE_ACTIVE_DESCRIPTION',
    };
  if (!onGoingQuietMode) return undefined;
  const time = timeOfDay(now);
  const running = SLOTS.filter((slot) => {
    const { start, end } = slotOf(reported, slot);
    return !!start && start < time && time < end;
  });
  const title = 'ATW.QUIET_MODE.MODE_ACTIVE_TITLE';
  if (running.some((slot) => changes[`quietMode${slot}`] === '0'))
    return { title, description: 'ATW.QUIET_MODE.MODE_ACTIVE_DESCRIPTION_1' };
  if (running.some((slot) => changes[`startTimeQuietMode${slot}`] !== undefined))
    return { title, description: 'ATW.QUIET_MODE.MODE_ACTIVE_DESCRIPTION_2' };
  return undefined;
}
