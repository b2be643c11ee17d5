export interface Country {
  'alpha-2': string;
  name: string;
}

/** Something that a person has to accept, and where it can be read. */
interface Policy {
  url?: string;
}

/** What the sign-up offers: its policies and the countries. */
export interface ApplicationProfile {
  signup?: unknown;
  policies?: { termsAndCondition?: Policy & { privacy_version?: string }; eula?: Policy };
  countries?: Country[];
}
