import { useNow } from '@/app/core/useNow';

const MINUTE_MS = 60_000;

/** The beginning of the present minute, for lines that change with the time alone. */
export const useMinute = () => useNow((now) => now - (now % MINUTE_MS));
