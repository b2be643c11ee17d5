/*
 * Derives the parameters from the enrollment slice on each call and changes nothing.
 */
import type { AppState } from '@/app/core/AppState';
import type { EnrollmentFacts } from '@/appliances/analytics/enrollmentFacts';
import { ConnectionType } from './model/enrollmentEnums';
import { enrollmentSelectors, enrollmentSlice } from './state/enrollmentSlice';

/** The parameters of tracking events about the appliance being added. They contain nothing about the home network. */
export function enrollmentFactsOf(state: AppState): EnrollmentFacts {
  const { appliance, enteredSerialNumber, singlePairingStatus, connectionType } = enrollmentSlice.select(state);
  const { applianceTypeName, brand, model: modelName, serialNumber, connectivity, series } = appliance;
  // The outer serial number is the entered one, while the nested one comes from the appliance
  // record, so the two can differ. Enabled single pairing yields 'Ble' even when the connection
  // type is WIFI.
  return {
    applianceType: applianceTypeName,
    applianceData: { applianceTypeName, brand, modelName, serialNumber, connectivity, series },
    serialNumber: enteredSerialNumber,
    connectionType: singlePairingStatus.enabled || connectionType === ConnectionType.BLE ? 'Ble' : 'Wifi',
    isDosivant: enrollmentSelectors.getIsDosivant(state),
  };
}
