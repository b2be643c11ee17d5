import { createContext, use, useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { onSpeak, spokenTexts } from '@/app/core/translate';
import { locale } from '@/platform/locale/locale';
import { HttpService } from '@/services/HttpService';
import { languageRecord } from './languageRecord';
import { useLocalizationChange } from './useLocalizationChange';

/** The language on screen; another value with every load of texts. */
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

/** Draws the component anew when texts were loaded. What it shows follows by itself: a change of language opens every screen afresh. */
export function useLanguageContext() {
  const texts = use(LanguageContext);
  if (!texts) throw new Error('useI18n must be used within a LanguageProvider');
  return texts;
}
