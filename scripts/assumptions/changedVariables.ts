import { join } from 'node:path';
import { keepsVariables, variables } from '../checkTranslations.mjs';
import { readTexts } from '../generate/texts.mjs';

const shown = (text: string) => [...variables(text)].join(' ') || 'none';

/**
 * The texts of a file of the maker's whose {{variables}} aren't those of the app's own text. The app fills in only its
 * own, so such a sentence would lose its number or its name.
 */
export async function changedVariables(file: object) {
  const { flatTexts } = await import('@/app/frame/translations/model/flatTexts');
  const { keptTexts } = await import('@/app/frame/translations/model/keptTexts');
  const theirs = flatTexts(file);
  return readTexts(join(import.meta.dirname, '../..')).flatMap(({ language, key, text }) => {
    const their = theirs[key];
    if (language !== 'en' || their === undefined || keptTexts.has(key) || keepsVariables(key, their, text)) return [];
    return [`${key}: ${shown(their)}; the app fills in ${shown(text)}`];
  });
}
