import { AuthDataService } from '@/account/AuthDataService';
import { getSfConfig } from '@/account/model/sfConfig';
import { HttpService } from '@/services/HttpService';

/** The address of a subscription's page, with a token that is new enough to outlast the visit. */
export async function getDosivantSubscriptionURL(salesforceId: string, subscriptionNumber: string) {
  await HttpService.getInstance().forceRefreshSfToken();
  const token = AuthDataService.getInstance().getAuthData()?.sfAccessToken ?? '';
  return (await getSfConfig()).dosivantSubscriptionURL(token, salesforceId, subscriptionNumber);
}
