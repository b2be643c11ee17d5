import { BehaviorSubject, defer, distinctUntilChanged, filter, firstValueFrom, takeUntil, type Observable } from 'rxjs';
import { AuthDataService } from '@/account/session/AuthDataService';
import type { AuthData } from '@/account/model/AuthData';
import { authSlice } from '@/account/state/authSlice';
import { HOUR_MS } from '@/app/core/durations';
import { logger } from '@/app/core/logger';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { env } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { getStore } from '@/app/core/storeHandle';
import { logMixPanelEvent } from '@/app/frame/analytics/logMixPanelEvent';
import { device } from '@/platform/device/device';
import { exchange, joinAddress, type Exchange } from './exchange';
import { HttpFailure, statusOf } from './HttpFailure';
import { joinAuthHeaders } from './joinAuthHeaders';
import type { Answer, Headers, HttpMethod, QueryParams } from './model/endpoint';

const CACHED_ATTEMPT_MS = 3000;
const REFRESH_WAIT_MS = 10_000;
const FAILED_REFRESH_PAUSE_MS = 3000;
/** Faults of the identity service that are closer together count as one. */
const OCCASION_MS = 12 * HOUR_MS;
/** How long a service that has refused fresh tokens causes no further refresh. */
const REFUSAL_HOLDS_MS = 60_000;

interface SessionTokens {
  cognito_token: string;
  id_token: string;
}

/** The result of a token refresh: new tokens, or false. */
type RefreshResult = { data: { tokens: SessionTokens } } | false;

type RequestArguments = Parameters<HttpService['request$']>;

/** What completes the key of each client, as JSON: `{"labels": "…"}`. Without an entry it's the client's name. */
const apiKeys = JSON.parse(process.env.EXPO_PUBLIC_API_KEYS || '{}') as Record<string, string | undefined>;
/** The API key for requests without a session. */
const apiKeyHeaders = (client: string): Headers => ({ 'x-api-key': `${env.API_KEY}${apiKeys[client] ?? client}` });

/** Sends all REST requests to the maker's cloud. The clients of its services are in `httpClients`. */
export class HttpService extends Service {
  static override readonly outlivesSession = true;
  private readonly refreshing$ = new BehaviorSubject<0 | 1>(0);
  /** When each service has last refused fresh tokens, by its address: it refuses the person, not the tokens. */
  private readonly refusedAt = new Map<string, number>();
  private useFallbackUrl = false;
  private readonly isDemoModeSubject = new BehaviorSubject(false);
  private readonly localLanguageSubject = new BehaviorSubject('');

  readonly isDemoMode$ = this.isDemoModeSubject.pipe(distinctUntilChanged(), takeUntil(this.destroyed$));

  getIsDemoMode = () => this.isDemoModeSubject.value;
  setIsDemoMode = (isDemoMode: boolean) => this.isDemoModeSubject.next(isDemoMode);
  getLocalLanguage = () => this.localLanguageSubject.value;
  setLocalLanguage = (language: string) => this.localLanguageSubject.next(language);

  /** Sends one request per subscription. Unsubscribing ignores the response, but doesn't cancel the request. */
  request$(
    method: HttpMethod,
    baseURL: string,
    url: string,
    headers: Headers | null = null,
    data: unknown = null,
    params: QueryParams | null = null,
    timeout = 20_000,
    authenticate = true,
    withApiKeyString?: string,
  ): Observable<Answer<unknown>> {
    return defer(() =>
      this.send([method, baseURL, url, headers, data, params, timeout, authenticate, withApiKeyString]),
    );
  }

  /** Tries the cached API URL first, with a short timeout. After its first timeout only the main URL is used. */
  async makeRequestWithFallback(request: Exchange): Promise<Answer<unknown>> {
    const isCachedAttempt =
      request.baseURL.startsWith(env.API_URL_CACHED) && env.API_URL_CACHED !== env.API_URL && !this.useFallbackUrl;
    if (!isCachedAttempt) return exchange(request);
    try {
      return await exchange({ ...request, timeout: CACHED_ATTEMPT_MS });
    } catch (error) {
      const timedOut = error instanceof HttpFailure && error.aborted && error.message.includes('timeout');
      if (!timedOut) throw error;
      const { url, baseURL } = request;
      logger.warn('[API_URL_CACHED timeout, trying fallback to API_URL]', url, baseURL);
      this.useFallbackUrl = true;
      const mainURL = baseURL.replace(env.API_URL_CACHED, env.API_URL);
      const answer = await exchange({ ...request, baseURL: mainURL });
      logMixPanelEvent('IPV4_FALLBACK', {
        endpoint_url: joinAddress(mainURL, url),
        operating_system: 'android',
        phone_model: device.modelName,
        fallback_status_code: answer.status,
      });
      return answer;
    }
  }

  /** Resolves when no token refresh is in progress. */
  waitRefresh = () => firstValueFrom(this.refreshing$.pipe(filter((refreshing) => refreshing === 0)));

  /**
   * Refreshes the session's tokens after a 403. Concurrent callers share one refresh. Never rejects. For a session that
   * has ended in the meantime it does nothing: somebody else may be signed in. A refusal signs the person out, unless
   * the present tokens may still do. A fault of the identity service doesn't, as nobody could sign in again.
   */
  async refreshToken(
    sessionId: string | undefined,
    status: number | undefined,
    isNeeded = true,
  ): Promise<RefreshResult> {
    const refused = sessionId && authDataOf(sessionId);
    if (status !== 403 || !refused) return false;
    if (this.refreshing$.value === 1) {
      logger.log('[waiting for refresh token]');
      await promiseWithTimeout(this.waitRefresh(), REFRESH_WAIT_MS);
      return renewedSince(refused) ?? false;
    }
    this.refreshing$.next(1);
    try {
      logger.log('[refreshing token]');
      const { CiamMicroservice } = await import('./clients/CiamMicroservice');
      const answer = await firstValueFrom(CiamMicroservice.refreshToken({ session_id: sessionId })).catch(
        // An answer without tokens is a fault, too.
        (error: HttpFailure) => ({ status: error.isUnreadable ? 502 : statusOf(error) }) as never,
      );
      logger.log('[refresh token response status]', answer.status);
      const authData = authDataOf(sessionId);
      if (!authData) return this.endRefresh(false);
      if (answer.status >= 400) {
        if (!isNeeded) return this.endRefresh(false);
        if (!isFault(answer.status) || hasFailedForLong(authData)) this.signOutOnce();
        setTimeout(() => this.endRefresh(false), FAILED_REFRESH_PAUSE_MS);
        return false;
      }
      const { access_token, cognito_token, id_token } = answer.data.tokens;
      await store({
        ...authData,
        sfAccessToken: access_token,
        cognitoIdToken: cognito_token,
        sfIdToken: id_token,
        unrenewedAt: undefined,
      });
      return this.endRefresh(answer);
    } catch {
      return this.endRefresh(false);
    }
  }

  /**
   * Refreshes the tokens even if they are still valid. Resolves with the old record: read the session again for the new
   * tokens.
   */
  async forceRefreshSfToken(isNeeded = true): Promise<AuthData> {
    const authData = await currentAuthData();
    const renewed = authData?.sessionId && (await this.refreshToken(authData.sessionId, 403, isNeeded));
    if (!authData || !renewed) throw null;
    return authData;
  }

  private endRefresh<T extends RefreshResult>(result: T): T {
    this.refreshing$.next(0);
    return result;
  }

  private signOutOnce() {
    const { getState, dispatch } = getStore();
    if (authSlice.selectors.isLoggedIn(getState())) dispatch(authSlice.actions.logout('sessionEnded'));
  }

  private async send(request: RequestArguments): Promise<Answer<unknown>> {
    const [method, baseURL, url, headers, data, params, timeout = 20_000, authenticate, apiKey] = request;
    const sendWith = (allHeaders: Headers) =>
      this.makeRequestWithFallback({ method, baseURL, url, headers: allHeaders, data, params, timeout });

    if (!authenticate) return sendWith({ ...headers, ...(apiKey !== undefined && apiKeyHeaders(apiKey)) });

    const authData = await currentAuthData();
    if (!authData) throw new HttpFailure('No session');
    const sendAs = async ({ data: { tokens } }: Exclude<RefreshResult, false>) => {
      const answer = await sendWith(joinAuthHeaders(headers ?? null, tokens.id_token, tokens.cognito_token));
      // If the person has signed out in the meantime, the response must not reach the next person's screens.
      if (!authDataOf(authData.sessionId)) throw new HttpFailure('The session has ended');
      return answer;
    };
    try {
      return await sendAs(tokensOf(authData));
    } catch (error) {
      if (!isRefused(error)) throw error;
      const renewed = renewedSince(authData);
      if (!renewed && Math.abs(Date.now() - (this.refusedAt.get(baseURL) ?? 0)) < REFUSAL_HOLDS_MS) throw error;
      const refreshed = renewed ?? (await this.refreshToken(authData.sessionId, 403));
      error.isOfTokens = !refreshed;
      if (!refreshed || !authDataOf(authData.sessionId)) throw error;
      return sendAs(refreshed).catch((again: unknown) => {
        if (isRefused(again)) this.refusedAt.set(baseURL, Date.now());
        throw again;
      });
    }
  }
}

/** A gateway's page counts as well, as it may be about the tokens. */
const isRefused = (failure: unknown): failure is HttpFailure =>
  failure instanceof HttpFailure && failure.response?.status === 403;

const tokensOf = ({ cognitoIdToken, sfIdToken }: AuthData) => ({
  data: { tokens: { cognito_token: cognitoIdToken, id_token: sfIdToken } },
});

/** The tokens of this session; undefined if it has ended. */
function authDataOf(sessionId: string) {
  const current = AuthDataService.getInstance().getAuthData();
  return current?.sessionId === sessionId ? current : undefined;
}

/** The current tokens, if another request has refreshed them since this one was sent. */
function renewedSince({ sessionId, sfIdToken, cognitoIdToken }: AuthData) {
  const current = authDataOf(sessionId);
  const isRenewed = current && (current.sfIdToken !== sfIdToken || current.cognitoIdToken !== cognitoIdToken);
  return isRenewed ? tokensOf(current) : undefined;
}

/** They count at once, also where they can't be stored: after a restart they're just renewed again. */
const store = (authData: AuthData) =>
  firstValueFrom(AuthDataService.getInstance().updateAuthData(authData), { defaultValue: undefined }).catch(
    (error: unknown) => logger.warn('[session] not stored', error),
  );

/** Whether the identity service is busy or out of order. Any other error is its refusal. */
const isFault = (status: number) => status >= 500 || status === 408 || status === 429;

/**
 * A session may also have ended if the service answers nothing but faults: then only a new sign-in helps. Two of them
 * prove nothing, as a phone may have slept for a week in between, or corrected its clock.
 */
function hasFailedForLong(authData: AuthData) {
  const { unrenewedAt = [] } = authData;
  if (Math.abs(Date.now() - (unrenewedAt.at(-1) ?? 0)) < OCCASION_MS) return false;
  if (unrenewedAt.length === 2) return true;
  void store({ ...authData, unrenewedAt: [...unrenewedAt, Date.now()] });
  return false;
}

/** The session in memory, or the stored one after a restart. */
async function currentAuthData(): Promise<AuthData | undefined> {
  const service = AuthDataService.getInstance();
  return service.getAuthData() ?? firstValueFrom(service.retrieveAuthDataFromStorage());
}
