import { createContext, use, useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { onSpeak, spokenTexts } from '@/app/core/translate';
import { locale } from '@/platform/locale/locale';
import { HttpService } from '@/services/HttpService';
import { languageRecord } from './languageRecord';
import { useLocalizationChange } from './useLocalizationChange';

/** The current language; a new object whenever texts are loaded. */
export const LanguageContext = createContext<ReturnType<typeof spokenTexts> | null>(null);

/** Follows the device's language, unless the person has chosen one in the app. */
async function followDevice(language: string) {
  if (languageRecord.get().chosen || HttpService.getInstance().getLocalLanguage() === language) return;
  const { TranslationsService } = await import('./TranslationsService');
  await TranslationsService.getInstance().changeLanguage(language);
}

export function LanguageContextWrapper({ children }: { children: ReactNode }) {
  useLocalizationChange((language) => void followDevice(language));
  const texts = useSyncExternalStore(onSpeak, spokenTexts);
  useEffect(() => locale.announce(texts.language), [texts.language]);
  return <LanguageContext value={texts}>{children}</LanguageContext>;
}

/**
 * Renders the component again when texts were loaded. The return value isn't needed: a change of language mounts every
 * screen anew.
 */
export function useLanguageContext() {
  const texts = use(LanguageContext);
  if (!texts) throw new Error('useI18n must be used within a LanguageProvider');
  return texts;
}
