import type { ModeShare, ProgramShares } from '@/services/model/records/statistics';

/** Merges entries by week, as the response may list a week's modes under several days. */
export function byWeek(statistics: ProgramShares): ProgramShares {
  const weeks: Record<string, ModeShare[]> = {};
  for (const entry of Object.values(statistics).flat()) (weeks[String(entry.week)] ??= []).push(entry);
  return weeks;
}
