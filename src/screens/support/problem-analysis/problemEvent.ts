/*
 * Builds the two events that describe a problem, one from an appliance and one from diagnostic
 * data stored earlier. Both have a name and a diagnostic object.
 */
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import type { Appliance } from '@/appliances/model/Appliance';
import { getAllErrorCodes } from '@/appliances/model/applianceErrors';
import { storage } from '@/platform/storage/storage';

export function applianceProblem(appliance: Appliance) {
  const { applianceTypeName: applianceType, modelName, serialNumber, connectionStatus } = appliance;
  // Codes E1 and E2 give "E1, E2"; without codes the joined text is empty, so '00' takes its
  // place.
  const state = { errorCode: getAllErrorCodes(appliance).join(', ') || '00', connection: connectionStatus?.category };
  return { name: 'appliance-problem', diagnostic: { applianceType, modelName, serialNumber, ...state } };
}

/** The stored diagnostic data of the last failed enrollment; undefined if missing or invalid. */
export async function enrollmentProblem() {
  try {
    // With nothing stored, '{}' is parsed and diagnostic is undefined; broken JSON ends in the
    // catch.
    const stored: { diagnostic?: object; createdAt?: string } = JSON.parse(
      (await storage.getItem(AsyncStorageKeys.DIAGNOSTIC_DATA)) ?? '{}',
    );
    return (
      stored.diagnostic && { name: 'enrollment-problem', diagnostic: stored.diagnostic, createdAt: stored.createdAt }
    );
  } catch {
    return undefined;
  }
}
