import { logger } from '@/app/core/logger';
import { files } from '@/platform/files/files';
import { languageRecord } from './languageRecord';
import { flatTexts, type Texts } from './model/flatTexts';
import { keptTexts } from './model/keptTexts';
import { packagedTexts } from './packagedTexts';

/** The suffix of a code that asks for the bundled file instead of a downloaded one. */
const BUNDLED = '-bund';

type SupportedLanguages = Readonly<Record<string, string>>;

export const translationsFolder = () => `${files.folders.documents}translations`;
export const translationFile = (code: string) => `${translationsFolder()}/${code}.json`;

/** The English texts, overwritten by those of the language: translators get a complete file. */
async function packagedFile(language: string): Promise<Texts> {
  const own = packagedTexts[language];
  const parts = await Promise.all([
    import('@/generated/texts/start.en.json'),
    import('@/generated/texts/app.en.json'),
    ...(own ? [own.start(), own.app()] : []),
  ]);
  return Object.assign({}, ...parts.map((part) => part.default)) as Texts;
}

async function downloadedFile(code: string): Promise<object | undefined> {
  const text = await files.read(translationFile(code), 'utf8').catch(() => '');
  return text.startsWith('{') ? (JSON.parse(text) as object) : undefined;
}

/** The translations of a code: the downloaded file, else the packaged one. */
export async function loadLang(code: string, supported: SupportedLanguages): Promise<object> {
  if (!Object.values(supported).includes(code)) throw new Error(`Language ${code} is not supported!`);
  if (code.endsWith(BUNDLED)) return packagedFile(code.replace(BUNDLED, ''));
  const downloaded = await downloadedFile(code);
  if (downloaded) return downloaded;
  if (code !== 'en' && !packagedTexts[code]) throw new Error(`No file for the language ${code}`);
  return packagedFile(code);
}

/**
 * The codes whose files make up a language, besides the English fallback. A newer file overwrites the bundled texts.
 */
function codesOf(language: string): string[] {
  const isStored = languageRecord.get().files?.[language]?.isStored;
  if (language === 'en' && !isStored) return [];
  const isPackaged = language === 'en' || language in packagedTexts;
  return [...(isPackaged ? [language + BUNDLED] : []), ...(isStored || !isPackaged ? [language] : [])];
}

export const supportedLanguages = (): SupportedLanguages => {
  const languages = ['en', ...Object.keys(packagedTexts), ...Object.keys(languageRecord.get().files ?? {})];
  return Object.fromEntries(languages.flatMap((code) => [code, code + BUNDLED]).map((code) => [code, code]));
};

const isObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

const withoutKept = (texts: Texts): Texts =>
  Object.fromEntries(Object.entries(texts).filter(([key]) => !keptTexts.has(key)));

/** The texts of a language, from all its files that could be loaded. Never rejects. */
export async function loadAll(language: string, supported = supportedLanguages()): Promise<Texts> {
  const codes = codesOf(language);
  if (codes.length === 0) return {};
  const loads = codes.map(async (code) => {
    try {
      const file = await loadLang(code, supported);
      if (isObject(file)) return code.endsWith(BUNDLED) ? flatTexts(file) : withoutKept(flatTexts(file));
      logger.warn(`Loaded invalid translations for lang=${code} with value:`, file);
    } catch (error) {
      logger.warn(`loadAll(lang = ${code}) err:`, error);
    }
    return undefined;
  });
  const loaded = await Promise.all(loads);
  if (loaded.includes(undefined)) logger.warn('Failed to load some translations!');
  else logger.log('All translations loaded successfully.');
  return Object.assign({}, ...loaded) as Texts;
}
