import { env } from '@/app/core/rootConfig';

/** The CRM's addresses. */
export interface SfConfig {
  endpoint: string;
  /** The app, as the CRM knows it. */
  client_id: string;
  brand: string;
  appUri: string;
  /** The page of one detergent-tank subscription. It takes a fresh access token. */
  dosivantSubscriptionURL(sfAccessToken: string, salesforceId: string, subscriptionNumber: string): string;
  /** The person's own page. */
  myProfileURL(sfAccessToken?: string): string;
  refreshTokenURL: string;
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

/** The default while the URLs aren't loaded. */
export const emptySfConfig: SfConfig = {
  endpoint: '',
  client_id: '',
  brand: '',
  appUri: '',
  dosivantSubscriptionURL: () => '',
  myProfileURL: () => '',
  refreshTokenURL: '',
  updateSfUserURL: () => '',
};

const at = (...segments: string[]) => env.CRM_URL + segments.map(encodeURIComponent).join('/');

/** The token is in the fragment, which browsers never send: so it's neither in a server's log nor in a referrer. */
const withToken = (address: string, token = '') => `${address}#access_token=${encodeURIComponent(token)}`;

export const getSfConfig = async (): Promise<SfConfig> => ({
  endpoint: env.CRM_URL,
  client_id: 'kuv-app',
  brand: 'kuv',
  appUri: env.LINK_URL,
  dosivantSubscriptionURL: (sfAccessToken, salesforceId, subscriptionNumber) =>
    withToken(at('subscriptions', salesforceId, subscriptionNumber), sfAccessToken),
  myProfileURL: (sfAccessToken) => withToken(at('profile'), sfAccessToken),
  refreshTokenURL: at('token'),
  updateSfUserURL: (sfPersonAccountId) => at('person-accounts', sfPersonAccountId),
});
