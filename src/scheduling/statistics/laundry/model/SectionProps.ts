import type { Appliance } from '@/appliances/model/Appliance';
import type { ProgramsRequest, ProgramStatistics } from '@/services/model/records/statistics';

/** What every section of the laundry's statistics is given. */
export interface SectionProps {
  activeAppliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
  /** Names the appliance, or its unit, for further requests. */
  request: ProgramsRequest;
  figures: ProgramStatistics;
  isDemoMode: boolean;
}
