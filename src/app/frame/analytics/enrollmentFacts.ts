import type { AppState } from '@/app/core/AppState';
import type { Appliance } from '@/appliances/model/Appliance';

/** The appliance that is just being added, as far as it's known. */
export interface EnrollmentFacts {
  applianceType?: string;
  applianceData?: Partial<Appliance>;
  serialNumber?: string;
  connectionType?: 'Ble' | 'Wifi';
  isDosivant?: boolean;
}

/** What events tell of it. Enrollment fills this in. */
export const enrollmentFacts = { of: (_state: AppState): EnrollmentFacts => ({}) };
