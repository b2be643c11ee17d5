export interface AllergyParams {
  /** For product analytics. */
  originScreen?: string;
  /** Edits an existing profile instead of creating one. */
  isFromOption?: boolean;
  activeApplianceId?: string | null;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** `open` shows the explanation of the index. */
    AQIParameters: { open?: boolean };
    AllergicProfile: AllergyParams;
    AllergicChoicePage: AllergyParams;
    AllergicLevelPage: AllergyParams & { allergyIds: readonly string[] };
    AllergicOptions: AllergyParams;
    /** `completion` is in per cent. */
    AllergicSuccess: AllergyParams & { completion: number };
  }
}
