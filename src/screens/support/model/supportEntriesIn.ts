import type { SupportEntry } from '@/services/model/records/supportRecords';
import { fits, text } from '@/services/model/shape';

const isEntry = (value: unknown): value is SupportEntry =>
  fits(value, { title: text, detailsAction: { screen: text } });

/** The stored list may be that of the type that was open before. */
export const supportEntriesIn = (list: unknown, applianceType: string): SupportEntry[] =>
  Array.isArray(list) ? list.filter(isEntry).filter((entry) => entry.applianceType === applianceType) : [];
