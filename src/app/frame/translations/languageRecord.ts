import { logger } from '@/app/core/logger';
import { storage } from '@/platform/storage/storage';

/** What the phone remembers of the app's language. It's the phone's, not the person's: a sign-out leaves it. */
interface LanguageRecord {
  /** Nothing while the app follows the device. */
  chosen?: string;
  /** By language: when the cloud was last asked for a newer file, and whether one was stored. */
  files?: Readonly<Record<string, { askedAt: number; isStored: boolean } | undefined>>;
}

const KEY = '@kuv/language';

let record: LanguageRecord = {};

export const languageRecord = {
  /** As it was last read or changed. */
  get: () => record,

  async read(): Promise<LanguageRecord> {
    try {
      record = (JSON.parse((await storage.getItem(KEY)) ?? '{}') as LanguageRecord | null) ?? {};
    } catch (error) {
      logger.warn('[translations] the chosen language is not readable', error);
    }
    return record;
  },

  /** Holds at least until the app is closed, should the storage refuse. */
  async change(changes: LanguageRecord): Promise<void> {
    record = { ...record, ...changes };
    await storage
      .setItem(KEY, JSON.stringify(record))
      .catch((error: unknown) => logger.warn('[translations] the language was not stored', error));
  },
};
