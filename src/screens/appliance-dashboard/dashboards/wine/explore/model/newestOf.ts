import type { WineActivity } from '@/services/model/records/wineRecords';

/** The time of the latest activity; an empty string if there is none. */
export const newestOf = (activities: readonly Pick<WineActivity, 'createdAt'>[]): string =>
  activities.reduce((newest, { createdAt }) => (createdAt > newest ? createdAt : newest), '');
