import type { WineActivity } from '@/services/model/records/wineRecords';

/** When the latest of them happened; before anything else, where there is none. */
export const newestOf = (activities: readonly Pick<WineActivity, 'createdAt'>[]): string =>
  activities.reduce((newest, { createdAt }) => (createdAt > newest ? createdAt : newest), '');
