import { logger } from '@/app/core/logger';
import { speak } from '@/app/core/translate';
import { HttpService } from '@/services/HttpService';
import { getDeviceLang } from './deviceLanguage';
import { languageRecord } from './languageRecord';
import { packagedTexts } from './packagedTexts';

/**
 * Determines the app's language and loads the texts of the sign-in. The English ones are bundled, so English loads
 * nothing.
 */
export async function startLanguage(): Promise<void> {
  try {
    const { chosen, files } = await languageRecord.read();
    const language = chosen ?? getDeviceLang('shrunk');
    HttpService.getInstance().setLocalLanguage(language);
    if (packagedTexts[language]) speak(language, (await packagedTexts[language].start()).default);
    else if (files?.[language]?.isStored) {
      const texts = await (await import('./translationFiles')).loadAll(language);
      if (Object.keys(texts).length > 0) speak(language, texts);
    }
  } catch (error) {
    logger.warn('[translations] the app starts in English', error);
  }
}
