import { map } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { httpClients } from '@/services/httpClients';
import { CheckEnrollmentScope } from '@/services/model/records/EnrollmentCheck';
import { utilsSlice } from '@/services/state/utilsSlice';
import {
  getCheckEnrollmentScope,
  isApplianceAlreadyEnrolledInOtherAccount,
  isApplianceAlreadyEnrolledInYourAccount,
} from '../model/enrollmentCheck';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** The cloud's data about an appliance and its owner; undefined for an unknown appliance. */
export function lookUpAppliance(identity: { serialNumber?: string; macAddress?: string }, state: AppState) {
  const isLocalOta = utilsSlice.selectors.isFirmwareUpdate(state);
  const scope = getCheckEnrollmentScope(isLocalOta, enrollmentSelectors.isChangeWifiOnly(state));
  return httpClients.enrollmentMicroService.checkEnrollment({ ...identity, scope }).pipe(
    map(({ data }) => {
      const { appliance, ownerEmail } = data.payload;
      if (!appliance) return undefined;
      const resultCode = String(data.payload.resultCode);
      const isOwnAccount = isApplianceAlreadyEnrolledInYourAccount(resultCode);
      // Whoever changes the network of their own appliance, or updates it, has it in their account.
      const isTaken = isOwnAccount
        ? scope === CheckEnrollmentScope.ENROLLMENT
        : isApplianceAlreadyEnrolledInOtherAccount(resultCode);
      const owner = isTaken ? { isOwnAccount, ownerEmail } : undefined;
      return {
        ...appliance,
        // The cloud may not repeat what it was asked for.
        serialNumber: appliance.serialNumber ?? identity.serialNumber,
        macAddress: appliance.macAddress ?? identity.macAddress,
        attributes: mapApplianceAttributes(appliance.attributes),
        owner,
      };
    }),
  );
}
