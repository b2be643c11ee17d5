/*
 * Looks up a dryer's minutes in the program's time tables, using the drying values as indexes.
 * `toldMinutes` picks the one source that applies, and the exported function turns its raw entry
 * into a positive number or undefined. Other appliance types start from 0, so they get undefined
 * too.
 */
import { isTD } from '@/appliances/model/ApplianceType';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { entryAt, isOn } from '@/programs/engine/model/values';

function toldMinutes({ dryLevel, dryTime, dryTimeMM, remainingTimeMM }: Values, times: unknown) {
  const has = (table: string) => !!entryAt(times, table);
  const entry = (table: string, index = '') => entryAt(times, table, parseInt(index, 10));
  if (isOn(dryLevel) && has('dryLevel') && !remainingTimeMM)
    return entry('dryLevel', dryLevel) || entry('dryTime', dryLevel);
  // Returns even if the table has no such entry, so a reported remaining time can't fill the gap.
  if (isOn(dryTime) && has('dryTime')) return entry('dryTime', dryTime);
  if (remainingTimeMM) return parseInt(remainingTimeMM, 10);
  const byMinutes = ['reminingTimeDryTimeMM', 'dryTimeMM'].find(has);
  return byMinutes ? entry(byMinutes, dryTimeMM) : entryAt(times, 'remainingTime', 'fixedValue');
}

/** A dryer's minutes strictly by its tables: where the one that applies has no entry, there are none. */
export function getPlombCyclesDuration(
  applianceType: string | undefined,
  parameters: Values,
  _ancillaries: unknown,
  remainingTimes: unknown,
) {
  const minutes = isTD(applianceType) ? Number(toldMinutes(parameters, remainingTimes)) : 0;
  // A missing entry became NaN above, which fails the first comparison.
  return minutes > 0 && Number.isFinite(minutes) ? minutes : undefined;
}
