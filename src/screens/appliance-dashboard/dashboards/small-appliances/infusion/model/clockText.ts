import { twoDigits } from '@/app/core/dates';

/** "4:05". The last second counts until it's over. */
export function clockText(milliseconds: number) {
  const seconds = Math.max(0, Math.ceil(milliseconds / 1000));
  return `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
}
