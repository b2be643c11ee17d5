import { DAY_MS } from '@/app/core/durations';
import type { Cleaning, CleaningReports } from '../model/records/cleaningReports';

/** Two weeks of cleanings: program, power, start, minutes, square metres. */
const fortnight = [
  ['AUTO', '2', '10:00', 48, 56],
  ['AUTO', '2', '10:00', 46, 54],
  ['SPOT', '3', '19:25', 6, 4],
  ['AUTO', '2', '10:00', 51, 57],
  ['EDGES', '1', '11:10', 33, 24],
  ['AUTO', '2', '10:00', 12, 13],
  ['FULL_GO', '3', '09:30', 96, 88],
] as const;
/** The minutes of the one cleaning that was stopped early. */
const STOPPED = 12;

/** Six weeks of cleaning, the newest first. */
export const sampleCleanings = (now = new Date()): Cleaning[] =>
  Array.from({ length: 21 }, (_, place) => {
    const [program, powerMode, time, minutes, area] = fortnight[place % fortnight.length]!;
    const [hours = 0, minute = 0] = time.split(':').map(Number);
    const startedAt = new Date(now.getTime() - (1 + place * 2) * DAY_MS);
    startedAt.setHours(hours, minute, 0, 0);
    return {
      startedAt: startedAt.toISOString(),
      minutes,
      area,
      programName: `PROGRAMS.RVC.${program}`,
      parameters: {
        powerMode,
        edgeStatus: program === 'EDGES' ? '1' : '0',
        fullAndGo: program === 'FULL_GO' ? '1' : '0',
        rooms: 'all',
      },
      isComplete: minutes !== STOPPED,
    };
  });

/** The page that starts after the cleaning of this time. */
export function pageOfReports(all: readonly Cleaning[], limit: number, lastEvaluatedKey?: string): CleaningReports {
  const first = all.findIndex(({ startedAt }) => startedAt === lastEvaluatedKey) + 1;
  const reports = all.slice(first, first + limit);
  const isLast = first + limit >= all.length;
  return { reports, lastEvaluatedKey: isLast ? undefined : reports.at(-1)?.startedAt };
}
