import { timeOfDay } from '@/app/core/dates';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { entryAt } from '@/programs/engine/model/values';
import { stringIsNumeric } from './stringIsNumeric';

const MINUTE_MS = 60_000;

/** A duration that is given stays as it is; an empty one becomes the program's own, as "1h 15m". */
export function correctDuration(duration: string | number | null | undefined, program: CommandDefinition | undefined) {
  if (duration != null && duration !== '') return duration;
  const own = entryAt(program?.remainingTimes, 'remainingTime', 'fixedValue');
  if (!stringIsNumeric(own)) return duration;
  const minutes = Number(own);
  if (minutes < 60) return `${minutes}m`;
  return `${Math.floor(minutes / 60)}h ${minutes % 60 ? `${minutes % 60}m` : ''}`;
}

/** When a cycle begins and ends, as "HH:mm", if one of the two is at `time`. */
export function getTimeDemo(minutes: number, { type, time }: { type: string; time: Date | number | string }) {
  if (type !== 'start_at' && type !== 'end_at') return {};
  const start = new Date(time).getTime() - (type === 'end_at' ? minutes * MINUTE_MS : 0);
  return { timeDemoStart: timeOfDay(start), timeDemoEnd: timeOfDay(start + minutes * MINUTE_MS) };
}
