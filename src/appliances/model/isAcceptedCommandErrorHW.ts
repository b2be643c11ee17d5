import type { HttpFailure } from '@/services/HttpFailure';
import type { ApplianceType } from './ApplianceType';

interface OwnAnswer {
  message?: { resultCode?: unknown; commandName?: unknown } | null;
}

/** A heat-pump water heater answers a start with this code although it has taken it. */
export function isAcceptedCommandErrorHW({ response }: Partial<HttpFailure>, type: ApplianceType | undefined) {
  const { resultCode, commandName } = (response?.data as OwnAnswer | null | undefined)?.message ?? {};
  return type === 'HW' && commandName === 'startProgram' && resultCode === 1;
}
