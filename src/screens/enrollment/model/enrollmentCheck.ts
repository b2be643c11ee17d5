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

interface Identity {
  macAddress?: string;
  serialNumber?: string;
}

/** Whether the connected appliance is the expected one. Values that aren't known yet are ignored. */
export function isExpectedAppliance(known: Identity, answering: Identity) {
  const { macAddress = answering.macAddress, serialNumber = answering.serialNumber } = known;
  const answeringAddress = answering.macAddress?.toLowerCase();
  return checkMacAddrAndSerialNumber(macAddress?.toLowerCase(), serialNumber, answeringAddress, answering.serialNumber);
}

export function getCheckEnrollmentScope(isLocalOta: boolean, isChangeWifiOnly: boolean): CheckEnrollmentScope {
  if (isLocalOta) return CheckEnrollmentScope.LOCAL_OTA;
  return isChangeWifiOnly ? CheckEnrollmentScope.UPDATE_WIFI_CREDENTIALS : CheckEnrollmentScope.ENROLLMENT;
}
