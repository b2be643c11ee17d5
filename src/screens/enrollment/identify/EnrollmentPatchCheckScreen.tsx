/*
 * Runs the cloud check for the serial number and MAC address in the enrollment state and names
 * AddApplianceInfo as the step that follows.
 */
import { useAppSelector } from '@/app/core/hooks';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { EnrollmentPatchCheck } from './EnrollmentPatchCheck';

export function EnrollmentPatchCheckScreen() {
  const serialNumber = useAppSelector(selectors.serialNumber);
  const macAddress = useAppSelector(selectors.getApplianceMacAddress);
  return (
    <EnrollmentPatchCheck serialNumber={serialNumber} macAddress={macAddress} next={{ screen: 'AddApplianceInfo' }} />
  );
}
