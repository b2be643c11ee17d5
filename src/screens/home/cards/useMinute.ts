import { MINUTE_MS } from '@/app/core/durations';
import { useNow } from '@/app/core/useNow';

/** The beginning of the present minute, for lines that change with the time alone. */
export const useMinute = () => useNow((now) => now - (now % MINUTE_MS));
