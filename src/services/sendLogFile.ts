import { firstValueFrom } from 'rxjs';
import { AuthDataService } from '@/account/AuthDataService';
import { federatedSignIn } from '@/account/federatedSignIn';
import { cloudConfig } from '@/account/model/cloudConfig';
import { logger } from '@/app/core/logger';
import { LoggerService } from '@/app/core/LoggerService';
import { env } from '@/app/core/rootConfig';
import { exchange } from './exchange';
import { signRequest } from './signRequest';

const HOUR_MS = 60 * 60_000;

/** Puts the log that was last made into a file into the person's part of the log storage. */
export async function sendLogFile(): Promise<true> {
  const auth = await firstValueFrom(AuthDataService.getInstance().getAuthData$(), { defaultValue: undefined });
  if (!auth) throw new Error('UtilityMicroservice.sendLogFile(): Invalid auth data!');
  const { cognitoIdToken: token, cognitoIdentityId: identity_id, sfUserId: name, sfPersonAccountId } = auth;
  const login = await federatedSignIn('developer', { token, identity_id, expires_at: Date.now() + HOUR_MS }, { name });
  if (!login) throw new Error('UtilityMicroservice.sendLogFile(): cannot signin');

  const { region } = cloudConfig.cognito;
  const log = LoggerService.getInstance();
  const data = log.getEntries().join('\n');
  const url = new URL(`${env.LOGS_URL}/logs/${encodeURIComponent(sfPersonAccountId)}/${log.getFileName()}`);
  const headers = await signRequest({
    method: 'PUT',
    url,
    headers: { 'content-type': 'text/plain' },
    body: data,
    region,
    keys: login.credentials,
  });
  await exchange({ method: 'PUT', baseURL: url.href, url: '', headers, data, timeout: HOUR_MS / 60 });
  logger.log('File uploaded successfully:', log.getFileName());
  return true;
}
