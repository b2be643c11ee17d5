/*
 * Exchanges the person's token for storage credentials, signs a PUT of the joined log entries with
 * them, and sends it. Each step needs the result of the one before. Missing session data or a
 * failed sign-in throws, so the promise gives true only after the upload.
 */
import { firstValueFrom } from 'rxjs';
import { AuthDataService } from '@/account/session/AuthDataService';
import { federatedSignIn } from '@/account/sign-in/federatedSignIn';
import { cloudConfig } from '@/account/model/cloudConfig';
import { HOUR_MS } from '@/app/core/durations';
import { logger } from '@/app/core/logger';
import { LoggerService } from '@/app/core/LoggerService';
import { env } from '@/app/core/rootConfig';
import { exchange } from './exchange';
import { signRequest } from './signRequest';

/** Uploads the latest log file to the person's folder in the log storage. */
export async function sendLogFile(): Promise<true> {
  // Without the default, a stream that completes with no value would reject with RxJS's own
  // EmptyError, and the check below would not be reached.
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
  // The signed address is complete, so `url` stays empty. The body must be the same `data` that
  // was signed.
  await exchange({ method: 'PUT', baseURL: url.href, url: '', headers, data, timeout: HOUR_MS / 60 });
  logger.log('File uploaded successfully:', log.getFileName());
  return true;
}
