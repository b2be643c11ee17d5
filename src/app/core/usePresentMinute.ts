import { MINUTE_MS } from './durations';
import { useNow } from './useNow';

/** The beginning of the running minute, in milliseconds. */
export const usePresentMinute = () => useNow((now) => now - (now % MINUTE_MS));
