import { env } from '@/app/core/rootConfig';

/** The CRM's addresses. */
export interface SfConfig {
  /** Takes a PATCH of `PersonAccountChanges`, with the CRM access token as bearer token. */
  updateSfUserURL(sfPersonAccountId: string): string;
}

/** Fields of a person account as the CRM names them. */
export interface PersonAccountChanges {
  Country_ISO_Code_1__c?: string;
  Privacy_clearance_2__pc?: boolean;
  Privacy_clearance_3__pc?: boolean;
  Accepted_Privacy_Version__pc?: string;
  Requires_Progressive_Login__pc?: boolean;
  External_Source__c?: string;
  Registration_Sub_Channel__c?: string;
}

export const getSfConfig = async (): Promise<SfConfig> => ({
  updateSfUserURL: (sfPersonAccountId) => `${env.CRM_URL}person-accounts/${encodeURIComponent(sfPersonAccountId)}`,
});
