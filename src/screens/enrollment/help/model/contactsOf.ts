import type { AssistanceContacts } from '@/services/model/records/supportRecords';

/** One number and one chat. Where the service is a local one, there is nobody to call from here. */
export function contactsOf(assistance: AssistanceContacts | undefined) {
  const [first] = assistance?.multipleRecords ?? [];
  const isLocal = assistance?.country === 'aa';
  return {
    isLocal,
    phone: isLocal ? undefined : assistance?.phone || first?.phone,
    link: assistance?.link || first?.link,
  };
}
