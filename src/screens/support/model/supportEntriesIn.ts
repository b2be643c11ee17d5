import type { SupportEntry } from '@/services/model/records/supportRecords';
import { fits, text } from '@/services/model/shape';

const isEntry = (value: unknown): value is SupportEntry =>
  fits(value, { title: text, detailsAction: { screen: text } });

/** Filters by type, as the stored list may still be for the previous appliance. */
export const supportEntriesIn = (list: unknown, applianceType: string): SupportEntry[] =>
  Array.isArray(list) ? list.filter(isEntry).filter((entry) => entry.applianceType === applianceType) : [];
