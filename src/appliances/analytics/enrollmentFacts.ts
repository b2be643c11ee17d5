import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';
import type { Appliance } from '../model/Appliance';

/** The appliance that is just being added, as far as it's known. */
export interface EnrollmentFacts {
  applianceType?: string;
  applianceData?: { [Fact in keyof Appliance]?: string };
  serialNumber?: string;
  connectionType?: 'Ble' | 'Wifi';
  isDosivant?: boolean;
}

/** What events tell of it. Enrollment fills this in. */
export const enrollmentFacts = defineSlot({ of: (_state: AppState): EnrollmentFacts => ({}) });
