import { personalValue } from '@/account/session/personalStorage';
import { logger } from '@/app/core/logger';
import type { OnboardingRecord } from '@/services/model/onboardingEndpoints';

/** Keyed by event code and by MAC address. An appliance without an onboarding has an entry without an event code. */
const stored = personalValue<Record<string, Partial<OnboardingRecord> & { isShown?: boolean }>>('onboardings');

export async function getOnboarding(code: string | null | undefined): Promise<OnboardingRecord | null> {
  if (!code) {
    logger.warn('Missing or undefined eventCode passed to getOnboarding function');
    return null;
  }
  const { eventCode, steps = [] } = (await stored.get().catch(() => undefined))?.[code] ?? {};
  return eventCode ? { eventCode, steps } : null;
}

export const checkIfOnboardingShowed = async (id: string) =>
  (await stored.get().catch(() => undefined))?.[id]?.isShown ?? false;

/** Stores the response. If there is no onboarding, it's marked as shown. */
export const storeOnboarding = (id: string, onboarding: OnboardingRecord | undefined) =>
  stored.change((all = {}) => {
    if (!onboarding) return { ...all, [id]: { isShown: true } };
    const row = { ...onboarding, isShown: all[onboarding.eventCode]?.isShown };
    return { ...all, [id]: row, [onboarding.eventCode]: row };
  });

/** Marks it as shown for every appliance with this onboarding. */
export const setOnboardingShowed = (eventCode: string) =>
  stored.change((all = {}) =>
    Object.fromEntries(
      Object.entries(all).map(([id, row]) => [id, row.eventCode === eventCode ? { ...row, isShown: true } : row]),
    ),
  );
