import type { Appliance } from '../../model/Appliance';
import type { DisenrollmentRequest } from './DisenrollmentRequest';

/** What it takes to remove an appliance from the account. */
export const disenrollmentOf = (appliance: Appliance): DisenrollmentRequest => ({
  connectivity: false,
  serialNumber: appliance.serialNumber,
  enrollmentDate: appliance.enrollmentDate,
  applianceType: appliance.applianceTypeName,
  applianceBrand: appliance.brand,
  applianceMacAddress: appliance.macAddress,
  applianceModel: appliance.modelName,
  applianceSerialNumber: appliance.serialNumber,
  applianceSeries: appliance.series,
  applianceConnectivity: appliance.connectivity,
});
