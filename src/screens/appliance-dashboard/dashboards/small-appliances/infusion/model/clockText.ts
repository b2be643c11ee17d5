import { twoDigits } from '@/app/core/dates';

/** "4:05". Rounded up to whole seconds. */
export function clockText(milliseconds: number) {
  const seconds = Math.max(0, Math.ceil(milliseconds / 1000));
  return `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
}
