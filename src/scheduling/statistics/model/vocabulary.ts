import { members } from '@/appliances/model/phases/members';

/** How finely an air conditioner's use is told. `CUSTOM` is so many days up to a date. */
export const FilterDate = members('HOUR', 'DAY', 'WEEK', 'MONTH', 'YEAR', 'SEASON', 'CUSTOM');
export type FilterDate = keyof typeof FilterDate;

export const Tabs = { WEEKLY: 'WEEKLY', MONTHLY: 'MONTHLY', YEARLY: 'YEARLY' } as const;
export type Tabs = keyof typeof Tabs;

export const FeedbackStatus = {
  POSITIVE: 'positive',
  NEUTRAL_POSITIVE: 'neutral-positive',
  NEUTRAL_NEGATIVE: 'neutral-negative',
  NEGATIVE: 'negative',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
} as const;
export type FeedbackStatus = (typeof FeedbackStatus)[keyof typeof FeedbackStatus];
