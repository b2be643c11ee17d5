import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Nearby } from '../nearby/Nearby';
import { downloadsEpp } from './madeAppliance';

const EPP_DOWNLOAD_MS = 20_000;

/** What a poll is told of an appliance that is being added: nothing before it's in the home. */
export function arrivalOf(appliance: HomeAppliance | undefined, nearby: Nearby) {
  if (!appliance) return undefined;
  const isUsed = nearby.find(appliance.macAddress)?.isUsed;
  const age = Date.now() - Date.parse(appliance.record.enrollmentDate ?? '');
  return {
    ...appliance.snapshot(),
    status: appliance.isConnected ? 1 : 0,
    firstEnrollmentTBC: !isUsed && (!downloadsEpp(appliance.model) || age < EPP_DOWNLOAD_MS),
  };
}
