import { personalValue, sessionValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { logger } from '@/app/core/logger';
import type { OnboardingRecord } from '@/services/model/onboardingEndpoints';

/** By event code. It outlives a sign-out, so it names no appliance. */
const stored = personalValue<Record<string, OnboardingRecord & { isShown?: boolean }>>('onboardings');

/** The event code that was found for an appliance's MAC address or another id; empty if there is no onboarding. */
const found = sessionValue<Record<string, string>>(AsyncStorageKeys.FOUND_ONBOARDINGS);

async function read(id: string) {
  const [rows = {}, codes = {}] = await Promise.all([stored.get(), found.get()]).catch(() => []);
  const code = codes[id] ?? id;
  return { hasNone: code === '', row: rows[code] };
}

export async function getOnboarding(id: string | null | undefined): Promise<OnboardingRecord | null> {
  if (!id) {
    logger.warn('Missing or undefined eventCode passed to getOnboarding function');
    return null;
  }
  const { row } = await read(id);
  return row ? { eventCode: row.eventCode, steps: row.steps } : null;
}

/** Also true if there is no onboarding to show. */
export async function checkIfOnboardingShowed(id: string) {
  const { hasNone, row } = await read(id);
  return hasNone || (row?.isShown ?? false);
}

export async function storeOnboarding(id: string, onboarding: OnboardingRecord | undefined) {
  if (onboarding) {
    const { eventCode } = onboarding;
    await stored.change((all = {}) => ({ ...all, [eventCode]: { ...onboarding, isShown: all[eventCode]?.isShown } }));
  }
  await found.change((all = {}) => ({ ...all, [id]: onboarding?.eventCode ?? '' }));
}

/** Marks it as shown for every appliance with this onboarding. */
export const setOnboardingShowed = (eventCode: string) =>
  stored.change((all = {}) => (all[eventCode] ? { ...all, [eventCode]: { ...all[eventCode], isShown: true } } : all));
