import type { AssistanceContacts } from '@/services/model/records/supportRecords';

/** The phone number and the chat to offer. Without a service for the country (`isLocal`) there is no number. */
export function contactsOf(assistance: AssistanceContacts | undefined) {
  const [first] = assistance?.multipleRecords ?? [];
  const isLocal = assistance?.country === 'aa';
  return {
    isLocal,
    phone: isLocal ? undefined : assistance?.phone || first?.phone,
    link: assistance?.link || first?.link,
  };
}
