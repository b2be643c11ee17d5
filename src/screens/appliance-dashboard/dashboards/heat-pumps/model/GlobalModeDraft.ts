import type { GlobalSchedule } from '@/services/model/records/heatPump';

/** What the editor of a global schedule holds so far. */
export interface GlobalModeDraft extends Partial<GlobalSchedule> {
  programName?: string;
}
