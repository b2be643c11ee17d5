import { useNow } from '@/app/core/useNow';

/** A minute that has begun counts. The shared clock only prompts: its last tick may lie before the timer's start. */
export const useMinutesUntil = (end: string | undefined) =>
  useNow(() => (end ? Math.max(0, Math.ceil((new Date(end).getTime() - Date.now()) / 60_000)) : undefined));
