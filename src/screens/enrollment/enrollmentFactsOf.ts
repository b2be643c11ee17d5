import type { AppState } from '@/app/core/AppState';
import type { EnrollmentFacts } from '@/app/frame/analytics/enrollmentFacts';
import { ConnectionType } from './model/enrollmentEnums';
import { enrollmentSelectors, enrollmentSlice } from './state/enrollmentSlice';

/** What events tell of the appliance that is being added. Nothing of the home network is among it. */
export function enrollmentFactsOf(state: AppState): EnrollmentFacts {
  const { appliance, enteredSerialNumber, singlePairingStatus, connectionType } = enrollmentSlice.select(state);
  const { applianceTypeName, brand, model: modelName, serialNumber, connectivity, series } = appliance;
  return {
    applianceType: applianceTypeName,
    applianceData: { applianceTypeName, brand, modelName, serialNumber, connectivity, series },
    serialNumber: enteredSerialNumber,
    connectionType: singlePairingStatus.enabled || connectionType === ConnectionType.BLE ? 'Ble' : 'Wifi',
    isDosivant: enrollmentSelectors.getIsDosivant(state),
  };
}
