import { logger } from '@/app/core/logger';
import { addTexts, spokenLanguage } from '@/app/core/translate';

type Load = () => Promise<{ default: Readonly<Record<string, string>> }>;

/**
 * Texts that are loaded together with the feature that shows them. Returns the function that adds those of the current
 * language; if they can't be loaded, the texts stay English. A language from the cloud has them in its own file.
 */
export function lateTexts(packaged: Readonly<Record<string, Load | undefined>>) {
  const loaded = new Set<string>();
  return async function loadTexts() {
    const language = spokenLanguage();
    if (loaded.has(language)) return;
    try {
      const texts = await packaged[language]?.();
      if (texts && !loaded.has(language)) addTexts(texts.default, language);
      loaded.add(language);
    } catch (error) {
      logger.warn('[translations] some texts stay in English', error);
    }
  };
}
