export interface AllergyParams {
  /** For product analytics. */
  originScreen?: string;
  /** A profile is being changed, not made. */
  isFromOption?: boolean;
  activeApplianceId?: string | null;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** `open` explains the index. */
    AQIParameters: { open?: boolean };
    AllergicProfile: AllergyParams;
    AllergicChoicePage: AllergyParams;
    AllergicLevelPage: AllergyParams & { allergyIds: readonly string[] };
    AllergicOptions: AllergyParams;
    /** `completion` is in per cent. */
    AllergicSuccess: AllergyParams & { completion: number };
  }
}
