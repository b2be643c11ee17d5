import { CheckEnrollmentScope } from '@/services/model/records/EnrollmentCheck';

export const isApplianceAlreadyEnrolledInYourAccount = (code: unknown) => code === '3001';
export const isApplianceAlreadyEnrolledInOtherAccount = (code: unknown) => code === '3002';
export const isApplianceInverterAlreadyEnrolled = (value: unknown) => value === 1;

export const checkMacAddrAndSerialNumber = (
  macAddress: unknown,
  serialNumber: unknown,
  otherMacAddress: unknown,
  otherSerialNumber: unknown,
) => macAddress === otherMacAddress && serialNumber === otherSerialNumber;

export interface Identity {
  macAddress?: string;
  serialNumber?: string;
}

/** Without separators, as they differ. */
const plain = (name: string | undefined) => name?.replace(/\W/g, '').toLowerCase();

/**
 * Whether the connected appliance is the expected one. Ignores what isn't known yet, and what it doesn't tell. The address
 * only counts without a serial number, as a repair may change it.
 */
export function isExpectedAppliance(known: Identity, answering: Identity) {
  const isNumbered = !!known.serialNumber && !!answering.serialNumber;
  const macAddress = (!isNumbered && known.macAddress) || answering.macAddress;
  return checkMacAddrAndSerialNumber(
    plain(macAddress),
    plain(known.serialNumber || answering.serialNumber),
    plain(answering.macAddress || macAddress),
    plain(answering.serialNumber || known.serialNumber),
  );
}

/** Whether the two have anything in common by which `isExpectedAppliance` can tell. */
export const canBeCompared = (known: Identity, answering: Identity) =>
  !!(known.macAddress && answering.macAddress) || !!(known.serialNumber && answering.serialNumber);

export function getCheckEnrollmentScope(isLocalOta: boolean, isChangeWifiOnly: boolean): CheckEnrollmentScope {
  if (isLocalOta) return CheckEnrollmentScope.LOCAL_OTA;
  return isChangeWifiOnly ? CheckEnrollmentScope.UPDATE_WIFI_CREDENTIALS : CheckEnrollmentScope.ENROLLMENT;
}
