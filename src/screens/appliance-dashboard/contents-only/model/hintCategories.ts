/*
 * Narrows hint categories in two ways: to the newest three without any troubleshooting, or to all
 * but the troubleshooting of one appliance type.
 */
import type { HintCategory } from '@/services/model/records/Hint';

const SHOWN_ON_DASHBOARD = 3;

type Category = Partial<Pick<HintCategory, 'code' | 'lastUpdate'>>;

export const isTroubleshooting = ({ code }: Category) => !!code?.includes('TROUBLESHOOTING');

/**
 * A missing or unreadable date becomes 0 and sorts last; NaN would upset the sorting.
 */
const timeOf = ({ lastUpdate = 0 }: Category) => new Date(lastUpdate).getTime() || 0;

export const newestCategories = <Entry extends Category>(categories: readonly Entry[]) =>
  categories
    .filter((category) => !isTroubleshooting(category))
    .sort((one, other) => timeOf(other) - timeOf(one))
    .slice(0, SHOWN_ON_DASHBOARD);

export const withoutOwnTroubleshooting = <Entry extends Category>(categories: readonly Entry[], type: string) =>
  categories.filter(({ code }) => code !== `${type}_TROUBLESHOOTING`);
