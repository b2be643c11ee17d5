/** The appliance that its owner removes from the account, with what analytics tells of it. */
export interface DisenrollmentRequest {
  applianceMacAddress?: string;
  serialNumber?: string;
  enrollmentDate?: string;
  /** False for one that only shows contents. */
  connectivity?: string | false;
  applianceType?: string;
  applianceBrand?: string;
  applianceModel?: string;
  applianceSerialNumber?: string;
  applianceSeries?: string;
  applianceConnectivity?: string | false;
}
