/** The reason for looking up an appliance. */
export const CheckEnrollmentScope = {
  ENROLLMENT: 'enrollment',
  UPDATE_WIFI_CREDENTIALS: 'update-wifi-credentials',
  LOCAL_OTA: 'local-ota',
} as const;
export type CheckEnrollmentScope = (typeof CheckEnrollmentScope)[keyof typeof CheckEnrollmentScope];

/** The factory data of an appliance. */
export interface MadeAppliance {
  serialNumber?: string;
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
  /** Whether it's paired by Bluetooth only. */
  singlePairing?: { enabled: boolean };
  dvTransitionStatus?: string;
  /** True if it has never been in an account. */
  firstEnrollment?: boolean;
}

export interface EnrollmentCheck {
  /** "0"; "3001" in the caller's account already, "3002" in another's; "1005" unknown. */
  resultCode: string | number;
  appliance?: MadeAppliance;
  /** The masked e-mail address. */
  ownerEmail?: string;
}

/** The response to an enrollment. For an inverter, `alreadyEnrolled` is 1 if it's in an account. */
export interface Submitted {
  payload?: Partial<Omit<EnrollmentCheck, 'appliance'>> & { alreadyEnrolled?: number };
}
