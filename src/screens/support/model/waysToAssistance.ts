import type { AssistanceContacts } from '@/services/model/records/supportRecords';

/** The country of an assistance that can't be reached from the app. */
const LOCAL = 'aa';

export interface WaysToAssistance {
  /** The person has to turn to their local service. */
  isLocal: boolean;
  phones: string[];
  link?: string;
}

export function waysToAssistance(contacts: AssistanceContacts | undefined): WaysToAssistance {
  if (!contacts || contacts.country === LOCAL) return { isLocal: !!contacts, phones: [] };
  const records = contacts.multipleRecords ?? [];
  const phones = contacts.isMultipleRecord ? records.map(({ phone }) => phone) : [contacts.phone || records[0]?.phone];
  return {
    isLocal: false,
    phones: [...new Set(phones.filter((phone): phone is string => !!phone))],
    link: contacts.link || records[0]?.link,
  };
}
