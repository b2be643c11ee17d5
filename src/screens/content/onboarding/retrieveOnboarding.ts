/*
 * Fetches an onboarding from the endpoint service and returns the first element of the body that
 * was read.
 */
import { exchange } from '@/services/exchange';
import { addressOf } from '@/services/model/microServices';
import { readBody } from '@/services/model/readBody';
import { onboardingEndpoints, type OnboardingQuery, type OnboardingRecord } from '@/services/model/onboardingEndpoints';

const TIMEOUT_MS = 10_000;

/** Sends the request without access tokens, cache and demo data. Undefined parameters are left out. */
export async function retrieveOnboarding(query: OnboardingQuery) {
  const { method, path, holds } = onboardingEndpoints.retrieveOnboarding;
  try {
    const baseURL = addressOf({ service: 'endpoint' });
    const { data } = await exchange({ method, baseURL, url: path, params: query, timeout: TIMEOUT_MS });
    // An answer without a body gives undefined here instead of failing, and the loader takes that
    // as no onboarding.
    const [body] = readBody(data, holds) || [];
    return body as { payload?: Partial<OnboardingRecord> | null } | undefined;
  } catch (cause) {
    // The loader catches this and logs it, with the original error as its cause.
    throw new Error(`Error in retrieveOnboarding(): ${String(cause)}`, { cause });
  }
}
