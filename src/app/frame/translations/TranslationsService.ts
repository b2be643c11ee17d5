import { BehaviorSubject, distinctUntilChanged, firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { isTextGroup, speak, spokenLanguage, translate, type TextVariables } from '@/app/core/translate';
import { CacheService } from '@/services/CacheService';
import { httpClients } from '@/services/httpClients';
import { HttpService } from '@/services/HttpService';
import { promiseWithTimeout } from '@/services/promiseWithTimeout';
import { getDeviceLang } from './deviceLanguage';
import { languageRecord } from './languageRecord';
import type { Texts } from './model/flatTexts';
import { sanifyTranslationVariable } from './model/sanifyTranslationVariable';
import { packagedTexts } from './packagedTexts';
import { loadAll } from './translationFiles';
import { UpdaterService } from './UpdaterService';

/** How long the home waits for a language that comes for the first time. After that it opens in English. */
const PATIENCE_MS = 3000;
const DAY_MS = 24 * 60 * 60 * 1000;

/** It becomes the name of a file. */
const isCode = /^[a-z]{2,3}(-[a-z]{2,4})?$/i;

/** Owns the app's language: which one it is, its texts, and whatever else changes with it. */
export class TranslationsService extends Service {
  static override readonly outlivesSession = true;
  private readonly loading$ = new BehaviorSubject(false);
  private found?: { language: string; texts: Promise<Texts | undefined> };

  /** The text of a key; nothing when the key names a group of texts. */
  static translate(key: string, variables: Readonly<Record<string, unknown>> = {}): string | undefined {
    if (isTextGroup(key, variables.count as number | undefined)) return undefined;
    const clean = Object.entries(variables).map(([name, value]) => {
      const { isValid, cleanedValue } = sanifyTranslationVariable(name, value);
      if (!isValid) logger.warn(`The variable ${name} of the text ${key} is neither a text nor a number`);
      return [name, isValid && value != null ? cleanedValue : undefined];
    });
    return translate(key, Object.fromEntries(clean) as TextVariables);
  }

  getCurrentLanguageTag = () => HttpService.getInstance().getLocalLanguage() || spokenLanguage();
  isLoading$ = () => this.loading$.pipe(distinctUntilChanged());

  /**
   * Has the texts ready when the first screen behind the sign-in opens. The sign-in itself keeps its language: drawn
   * anew, it would lose what was typed.
   */
  async prepare(): Promise<void> {
    const language = this.getCurrentLanguageTag();
    const texts = await promiseWithTimeout(this.textsOf(language), PATIENCE_MS);
    if (texts && language === spokenLanguage()) speak(language, texts);
  }

  init() {
    void this.whileLoading(async () => {
      const language = this.getCurrentLanguageTag();
      const texts = await this.textsOf(language);
      // Another one may have been chosen meanwhile.
      if (texts && language === this.getCurrentLanguageTag()) speak(language, texts);
    }).then(() => this.renew());
  }

  /** Switches the app to a language, at once and for good. False when its texts can't be had. */
  changeLanguage(language: string): Promise<boolean> {
    return this.whileLoading(async () => {
      const texts = await this.textsOf(language, true);
      const isDevices = language === getDeviceLang('shrunk');
      if (!texts && !isDevices) return false;
      await languageRecord.change({ chosen: isDevices ? undefined : language });
      HttpService.getInstance().setLocalLanguage(language);
      await CacheService.getInstance()
        .clear()
        .catch((error: unknown) => logger.warn('Stored answers are still in the former language', error));
      speak(texts ? language : 'en', texts ?? {});
      return true;
    });
  }

  private async whileLoading<Result>(work: () => Promise<Result>): Promise<Result> {
    this.loading$.next(true);
    try {
      return await work();
    } finally {
      this.loading$.next(false);
    }
  }

  /** Looked for once, until another language is asked for; a search that failed is made again. */
  private async textsOf(language: string, isChosen = false): Promise<Texts | undefined> {
    if (this.found?.language !== language) this.found = { language, texts: this.find(language, isChosen) };
    const texts = await this.found.texts;
    if (!texts) this.found = undefined;
    return texts;
  }

  private async find(language: string, isChosen: boolean): Promise<Texts | undefined> {
    // Nobody waits twice for a language that the cloud doesn't have.
    if (!isChosen && languageRecord.get().files?.[language]?.isStored === false && !packagedTexts[language])
      return undefined;
    const known = await loadAll(language);
    if (language === 'en' || Object.keys(known).length > 0) return known;
    return (await this.download(language)) ? loadAll(language) : undefined;
  }

  private async download(language: string): Promise<boolean> {
    try {
      const { data: languages } = await firstValueFrom(httpClients.configMicroservice.fetchLanguagesList());
      const file = isCode.test(language) ? languages.find(({ code }) => code === language)?.file : undefined;
      const isStored = file
        ? await firstValueFrom(UpdaterService.getInstance().updateTranslations(file, language))
        : false;
      const { files } = languageRecord.get();
      const before = files?.[language]?.isStored ?? false;
      await languageRecord.change({
        files: { ...files, [language]: { askedAt: Date.now(), isStored: isStored || before } },
      });
      return isStored;
    } catch (error) {
      logger.warn('The translations could not be renewed', error);
      return false;
    }
  }

  /** A newer file serves from the next start on, so that the wording doesn't change under the person's eyes. */
  private async renew() {
    const language = this.getCurrentLanguageTag();
    const askedAt = languageRecord.get().files?.[language]?.askedAt ?? 0;
    if (Date.now() - askedAt > DAY_MS) await this.download(language);
  }
}
