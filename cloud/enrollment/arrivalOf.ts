import type { HomeAppliance } from '../appliances/HomeAppliance';
import { downloadsEpp } from './madeAppliance';

const EPP_DOWNLOAD_MS = 20_000;

/** What a poll is told of an appliance that is being added: nothing before it's in the home. */
export function arrivalOf(appliance: HomeAppliance | undefined) {
  if (!appliance) return undefined;
  const age = Date.now() - Date.parse(appliance.record.enrollmentDate ?? '');
  return {
    ...appliance.snapshot(),
    status: appliance.isConnected ? 1 : 0,
    firstEnrollmentTBC: downloadsEpp(appliance.model) && age < EPP_DOWNLOAD_MS,
  };
}
