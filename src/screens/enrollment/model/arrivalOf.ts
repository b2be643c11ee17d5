import type { Routes } from '@/app/core/Routes';
import { isAC, isAP, isAS, isWC } from '@/appliances/model/ApplianceType';
import type { EnrollmentApplianceData } from './enrollmentRecords';

/** The home screen's route parameters about an appliance that has just been added, or has changed its network. */
export function arrivalOf(
  appliance: EnrollmentApplianceData,
  isDosivant: boolean,
  isNew: boolean,
): Routes['MyAppliances'] {
  const { applianceTypeName: type, macAddress } = appliance;
  if (isDosivant) return { isVeskoDosivantBool: true, macAddress };
  if (isAP(type) || isAS(type)) return {};
  if (isAC(type)) return { renameModalAC: true, macAddress };
  if (isWC(type)) return { firstTapOnWineCard: true };
  // What a new one reports tells the home more about it.
  return { tabIndex: 0, macAddress: isNew ? macAddress : undefined };
}
