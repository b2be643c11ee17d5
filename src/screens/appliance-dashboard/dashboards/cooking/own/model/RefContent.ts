import { members } from '@/appliances/model/phases/members';

/** The kinds of rows on a refrigerator's card. */
export const RefContent = members('NOTE', 'TEMPERATURE', 'POWER', 'PROGRAM', 'PREHEAT', 'DURATION');
export type RefContent = keyof typeof RefContent;
