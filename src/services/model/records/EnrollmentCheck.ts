/** What an appliance is looked up for. */
export const CheckEnrollmentScope = {
  ENROLLMENT: 'enrollment',
  UPDATE_WIFI_CREDENTIALS: 'update-wifi-credentials',
  LOCAL_OTA: 'local-ota',
} as const;
export type CheckEnrollmentScope = (typeof CheckEnrollmentScope)[keyof typeof CheckEnrollmentScope];

/** An appliance as it has left the factory. */
export interface MadeAppliance {
  serialNumber: string;
  applianceTypeName: string;
  modelName?: string;
  brand?: string;
  connectivity?: string;
  macAddress?: string;
  series?: string;
  seriesVersion?: string;
  installationType?: string;
  display?: string;
  applianceDate?: string;
  fwLabel?: string;
  fwVersion?: string;
  attributes?: { parName: string; parValue: string }[];
  enrollOption?: '1' | '2' | '3' | '4';
  /** It's paired by Bluetooth alone. */
  singlePairing?: { enabled: boolean };
  dvTransitionStatus?: string;
  /** It has never been in an account. */
  firstEnrollment?: boolean;
}

export interface EnrollmentCheck {
  /** "0"; "3001" in the caller's account already, "3002" in another's; "1005" unknown. */
  resultCode: string;
  appliance?: MadeAppliance;
  /** With most of its letters hidden. */
  ownerEmail?: string;
}

/** The cloud's answer to an enrollment. Of an inverter it says 1 when somebody has it already. */
export interface Submitted {
  payload?: Partial<Omit<EnrollmentCheck, 'appliance'>> & { alreadyEnrolled?: number };
}
