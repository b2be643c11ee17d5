/** An appliance that is being added. One without connectivity has a series instead of a MAC address. */
export interface EnrollmentRecord {
  /** MAC address or serial number, "_" and the time in UTC. */
  transactionId: string;
  serialNumber: string;
  applianceTypeName: string;
  brand?: string;
  modelName?: string;
  mobileId?: string;
  macAddress?: string;
  coords?: { latitude: number; longitude: number };
  connectivity?: string;
  series?: string;
}
