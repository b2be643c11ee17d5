import type { Routes } from '@/app/core/Routes';
import { isAC, isAP, isAS, isWC } from '@/appliances/model/ApplianceType';
import type { EnrollmentApplianceData } from './enrollmentRecords';

/** The home screen's route parameters about an appliance that has just been added, or has changed its network. */
export function arrivalOf(appliance: EnrollmentApplianceData, isDosivant: boolean): Routes['MyAppliances'] {
  const { applianceTypeName: type, macAddress } = appliance;
  if (isDosivant) return { isVeskoDosivantBool: true, macAddress };
  if (isAP(type) || isAS(type)) return {};
  if (isAC(type)) return { renameModalAC: true, macAddress };
  // What it reports tells the home more about it.
  return isWC(type) ? { firstTapOnWineCard: true } : { tabIndex: 0, macAddress };
}
