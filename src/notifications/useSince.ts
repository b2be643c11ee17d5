import { momentText } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { useNow } from '@/app/core/useNow';

/** News needn't say when they came. */
const NEWS_MS = 10 * MINUTE_MS;

/** For a popup that may be seen hours later: since when it's true. Undefined while it's news. */
export const useSince = (at: number | undefined) =>
  useNow((now) => (at !== undefined && now - at > NEWS_MS ? momentText(at, now) : undefined));
