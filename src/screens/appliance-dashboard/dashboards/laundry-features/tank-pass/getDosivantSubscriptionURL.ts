import { AuthDataService } from '@/account/session/AuthDataService';
import { getSfConfig } from '@/account/model/sfConfig';
import { HttpService } from '@/services/HttpService';

/** The URL of a subscription's page. The token is refreshed first, so that it doesn't expire during the visit. */
export async function getDosivantSubscriptionURL(salesforceId: string, subscriptionNumber: string) {
  await HttpService.getInstance().forceRefreshSfToken();
  const token = AuthDataService.getInstance().getAuthData()?.sfAccessToken ?? '';
  return (await getSfConfig()).dosivantSubscriptionURL(token, salesforceId, subscriptionNumber);
}
