import { useNow } from '@/app/core/useNow';

/** Rounded up to whole minutes. `useNow` only triggers the update: its own time may be older than the timer's start. */
export const useMinutesUntil = (end: string | undefined) =>
  useNow(() => (end ? Math.max(0, Math.ceil((new Date(end).getTime() - Date.now()) / 60_000)) : undefined));
