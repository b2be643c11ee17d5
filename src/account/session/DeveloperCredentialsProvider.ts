import { env } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { exchange } from '@/services/exchange';
import { cloudConfig } from '../model/cloudConfig';

/** A person's identity in the identity pool, confirmed by the maker's cloud. */
export interface FederatedLogin {
  /** The provider's name in the pool, for which the token is valid. */
  domain: string;
  token: string;
  identityId?: string;
}

export interface CloudCredentials {
  credentials: { accessKeyId: string; secretAccessKey: string; sessionToken?: string; expiration?: Date };
  identityId: string;
}

interface PoolAnswer {
  IdentityId?: string;
  Credentials?: { AccessKeyId?: string; SecretKey?: string; SessionToken?: string; Expiration?: number };
}

async function askPool(operation: string, data: object): Promise<PoolAnswer> {
  const answer = await exchange({
    method: 'POST',
    baseURL: env.IDENTITY_POOL_URL,
    url: '',
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': `AWSCognitoIdentityService.${operation}`,
    },
    data,
    timeout: 20_000,
  });
  return answer.data ?? {};
}

/**
 * Exchanges the pool's token for temporary credentials. Credentials aren't cached, and the login is only held in memory
 * until the session ends.
 */
export class DeveloperCredentialsProvider extends Service {
  private login: FederatedLogin | undefined;

  loadFederatedLogin(login: FederatedLogin) {
    this.login = login;
  }

  clearCredentialsAndIdentityId() {
    this.login = undefined;
  }

  async getCredentialsAndIdentityId(): Promise<CloudCredentials | undefined> {
    if (!this.login?.token) return undefined;
    const { domain, token, identityId } = this.login;
    const Logins = { [domain]: token };
    const IdentityId =
      identityId ?? (await askPool('GetId', { IdentityPoolId: cloudConfig.cognito.identityPoolId, Logins })).IdentityId;
    const { Credentials: given = {} } = await askPool('GetCredentialsForIdentity', { IdentityId, Logins });
    return {
      credentials: {
        accessKeyId: given.AccessKeyId ?? '',
        secretAccessKey: given.SecretKey ?? '',
        sessionToken: given.SessionToken,
        expiration: given.Expiration === undefined ? undefined : new Date(given.Expiration * 1000),
      },
      identityId: IdentityId ?? '',
    };
  }
}
