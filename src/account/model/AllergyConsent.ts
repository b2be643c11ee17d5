/** The first flag is the consent to keeping allergy data. */
export interface AllergyConsent {
  Special_consent_1__pc?: boolean;
  Special_consent_2__pc?: boolean;
}
