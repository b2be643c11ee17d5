export interface Country {
  'alpha-2': string;
  name: string;
}

/** What the sign-up offers: its policies and the countries. */
export interface ApplicationProfile {
  signup?: unknown;
  policies?: { termsAndCondition?: { privacy_version?: string } };
  countries?: Country[];
}
