import { MINUTE_MS } from '@/app/core/durations';
import { useNow } from '@/app/core/useNow';

/** The beginning of the running minute, in milliseconds. */
export const usePresentMinute = () => useNow((now) => now - (now % MINUTE_MS));
