import { deviceValue, personalValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { logger } from '@/app/core/logger';
import { HttpService } from '@/services/HttpService';
import type { OnboardingRecord } from '@/services/model/onboardingEndpoints';

/** By event code. It outlives a sign-out, so it names no appliance. */
const stored = personalValue<Record<string, OnboardingRecord & { lang?: string; isShown?: boolean }>>('onboardings');

/** The event code that was found for an appliance's MAC address or another id; empty if there is no onboarding. */
const found = deviceValue<Record<string, string>>(AsyncStorageKeys.FOUND_ONBOARDINGS);

const language = () => HttpService.getInstance().getLocalLanguage();

async function read(id: string) {
  const [rows = {}, codes = {}] = await Promise.all([stored.get(), found.get()]).catch(() => []);
  const code = codes[id] ?? id;
  return { hasNone: code === '', row: rows[code] };
}

/** Null if it was stored in another language. */
export async function getOnboarding(id: string | null | undefined): Promise<OnboardingRecord | null> {
  if (!id) {
    logger.warn('Missing or undefined eventCode passed to getOnboarding function');
    return null;
  }
  const { row } = await read(id);
  return row?.lang === language() ? { eventCode: row.eventCode, steps: row.steps } : null;
}

/** Also true if there is no onboarding to show. */
export async function checkIfOnboardingShowed(id: string) {
  const { hasNone, row } = await read(id);
  return hasNone || (row?.isShown ?? false);
}

export async function storeOnboarding(id: string, onboarding: OnboardingRecord | undefined) {
  if (onboarding) {
    const { eventCode } = onboarding;
    const row = { ...onboarding, lang: language() };
    await stored.change((all = {}) => ({ ...all, [eventCode]: { ...row, isShown: all[eventCode]?.isShown } }));
  }
  await found.change((all = {}) => ({ ...all, [id]: onboarding?.eventCode ?? '' }));
}

/** Marks it as shown for every appliance with this onboarding. */
export const setOnboardingShowed = (eventCode: string) =>
  stored.change((all = {}) => (all[eventCode] ? { ...all, [eventCode]: { ...all[eventCode], isShown: true } } : all));
