import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { dateOf } from '@/app/core/dates';
import type { CampaignContent, CampaignManager } from './Campaign';
import { CampaignSectionPriorityParam } from './campaignEnums';
import { sortCampaignByPriority } from './sortCampaignByPriority';

const MOST_AT_ONCE = 5;

/** NaN for an invalid date, so that every comparison with it is false. */
const daysUntil = (date?: string) => (date === undefined ? 0 : differenceInCalendarDays(dateOf(date), Date.now()));

const runsToday = ({ campaignOrder, campaignDateFrom, campaignDateTo }: CampaignManager) =>
  !!campaignOrder && daysUntil(campaignDateFrom) <= 0 && daysUntil(campaignDateTo) >= 0;

const ENDLESS_DAYS = 365;

/** The last day on which a campaign is shown; undefined if it's so far ahead that it hardly means an end. */
export const lastDayOf = ({ campaignDateTo }: CampaignManager) =>
  daysUntil(campaignDateTo) < ENDLESS_DAYS ? campaignDateTo : undefined;

export const getCurrentCampaignManager = (managers: readonly CampaignManager[] = []) =>
  sortCampaignByPriority(managers.filter(runsToday), CampaignSectionPriorityParam.MANAGER).slice(0, MOST_AT_ONCE);

/** Each manager's content. One that both lists have is taken from the first. */
export const getActiveCampaigns = (
  managers: readonly CampaignManager[] | undefined,
  first: readonly CampaignContent[] = [],
  second: readonly CampaignContent[] = [],
) => managers?.map(({ campaignReference }) => [...first, ...second].find(({ id }) => id === campaignReference));
