import type { GlobalSchedule } from '@/services/model/records/heatPump';

/** The editor's draft of a global schedule. */
export interface GlobalModeDraft extends Partial<GlobalSchedule> {
  programName?: string;
}
