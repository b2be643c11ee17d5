import type { AssistanceContacts } from '@/services/model/records/supportRecords';

type Entry = AssistanceContacts & { applianceType?: string };

/** The contacts for a type of appliance, or else the general ones. Probes use those of washing machines. */
export function getFilteredAssistance(assistance: Entry | Entry[] | undefined, applianceType: string | undefined) {
  if (!Array.isArray(assistance)) return assistance;
  const wanted = applianceType === 'SP' ? 'WM' : applianceType;
  return assistance.find((entry) => entry.applianceType === wanted) ?? assistance.find((entry) => !entry.applianceType);
}
