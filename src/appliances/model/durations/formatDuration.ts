import { twoDigits } from '@/app/core/dates';

/** "01:05". Whole days are left out; an invalid duration counts as 0. */
export function formatDuration(minutes: number | null | undefined): string {
  const total = Number.isFinite(minutes) ? Math.trunc(minutes!) : 0;
  const size = Math.abs(total);
  return `${total < 0 ? '-' : ''}${twoDigits(Math.floor(size / 60) % 24)}:${twoDigits(size % 60)}`;
}
