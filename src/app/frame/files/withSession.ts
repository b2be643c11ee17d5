import { AuthDataService } from '@/account/session/AuthDataService';
import { isOwnPage } from '@/services/configuration/model/isOwnPage';
import { joinAuthHeaders } from '@/services/joinAuthHeaders';
import type { Headers } from '@/services/model/endpoint';

/** Adds the person's tokens for the hosts of the maker's cloud. They are never sent to another host. */
export function withSession(address: string, headers: Headers = {}): Headers {
  if (!isOwnPage(address)) return headers;
  const { sfIdToken = '', cognitoIdToken = '' } = AuthDataService.getInstance().getAuthData() ?? {};
  return joinAuthHeaders(headers, sfIdToken, cognitoIdToken);
}
