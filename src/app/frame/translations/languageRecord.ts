import { logger } from '@/app/core/logger';
import { storage } from '@/platform/storage/storage';

/** The stored language settings. They belong to the phone, not to a person, so a sign-out doesn't delete them. */
interface LanguageRecord {
  /** Undefined while the app follows the device's language. */
  chosen?: string;
  /** By language: when the cloud was last asked for a newer file, and whether one was stored. */
  files?: Readonly<Record<string, { askedAt: number; isStored: boolean } | undefined>>;
}

const KEY = '@kuv/language';

let record: LanguageRecord = {};

export const languageRecord = {
  /** The cached value of the last read or change. */
  get: () => record,

  async read(): Promise<LanguageRecord> {
    try {
      record = (JSON.parse((await storage.getItem(KEY)) ?? '{}') as LanguageRecord | null) ?? {};
    } catch (error) {
      logger.warn('[translations] the chosen language is not readable', error);
    }
    return record;
  },

  /** Also changes the cache, so that it holds until the app is closed even if it can't be stored. */
  async change(changes: LanguageRecord): Promise<void> {
    record = { ...record, ...changes };
    await storage
      .setItem(KEY, JSON.stringify(record))
      .catch((error: unknown) => logger.warn('[translations] the language was not stored', error));
  },
};
