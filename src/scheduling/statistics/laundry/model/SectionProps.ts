import type { Appliance } from '@/appliances/model/Appliance';
import type { ProgramsRequest, ProgramStatistics } from '@/services/model/records/statistics';

/** The common props of the sections of the laundry statistics. */
export interface SectionProps {
  activeAppliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
  /** Identifies the appliance or its unit in further requests. */
  request: ProgramsRequest;
  figures: ProgramStatistics;
  isDemoMode: boolean;
}
