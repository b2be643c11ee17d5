import { DeveloperCredentialsProvider, type CloudCredentials } from '../session/DeveloperCredentialsProvider';
import { cloudConfig } from '../model/cloudConfig';

/** Requests access to the cloud's file storage; null when the identity pool doesn't know the person. */
export async function federatedSignIn(
  provider: string,
  { token, identity_id }: { token?: string; identity_id?: string; expires_at?: number },
  _user?: { name: string },
): Promise<CloudCredentials | null> {
  const credentialsProvider = DeveloperCredentialsProvider.getInstance();
  if (provider && token) {
    const domain = provider === 'developer' ? cloudConfig.cognito.developerProvider : provider;
    credentialsProvider.loadFederatedLogin({ domain, token, identityId: identity_id });
  }
  return (await credentialsProvider.getCredentialsAndIdentityId()) ?? null;
}
