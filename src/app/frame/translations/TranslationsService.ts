import { BehaviorSubject, distinctUntilChanged, firstValueFrom } from 'rxjs';
import { DAY_MS } from '@/app/core/durations';
import { logger } from '@/app/core/logger';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { Service } from '@/app/core/Service';
import { isTextGroup, speak, spokenLanguage, translate, type TextVariables } from '@/app/core/translate';
import { CacheService } from '@/services/CacheService';
import { httpClients } from '@/services/httpClients';
import { HttpService } from '@/services/HttpService';
import { getDeviceLang } from './deviceLanguage';
import { languageRecord } from './languageRecord';
import type { Texts } from './model/flatTexts';
import { sanifyTranslationVariable } from './model/sanifyTranslationVariable';
import { packagedTexts } from './packagedTexts';
import { loadAll } from './translationFiles';
import { UpdaterService } from './UpdaterService';

/** How long the home waits for the first download of a language. After that it opens in English. */
const PATIENCE_MS = 3000;

/** Checked because the code becomes part of a file name. */
const isCode = /^[a-z]{2,3}(-[a-z]{2,4})?$/i;

/** Manages the app's language: which one it is, its texts, and everything else that depends on it. */
export class TranslationsService extends Service {
  static override readonly outlivesSession = true;
  private readonly loading$ = new BehaviorSubject(false);
  private found?: { language: string; texts: Promise<Texts | undefined> };

  /** The text of a key; undefined when the key names a group of texts. */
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
   * Loads the texts before the first screen after the sign-in opens. The sign-in keeps its language: mounted anew, it
   * would lose the typed text.
   */
  async prepare(): Promise<void> {
    const language = this.getCurrentLanguageTag();
    const texts = await promiseWithTimeout(this.textsOf(language), PATIENCE_MS);
    if (texts && language === spokenLanguage()) speak(language, texts);
  }

  init() {
    void this.whileLoading(() => this.speakOnceLoaded(this.getCurrentLanguageTag())).then(() => this.renew());
  }

  /** Switches the app's language and stores the choice. False when its texts can't be loaded. */
  async changeLanguage(language: string): Promise<boolean> {
    const isChanged = await this.whileLoading(async () => {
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
    if (isChanged) void this.renew();
    return isChanged;
  }

  private async speakOnceLoaded(language: string) {
    const texts = await this.textsOf(language);
    // The language may have been changed while the texts were loading.
    if (texts && language === this.getCurrentLanguageTag()) speak(language, texts);
  }

  private async whileLoading<Result>(work: () => Promise<Result>): Promise<Result> {
    this.loading$.next(true);
    try {
      return await work();
    } finally {
      this.loading$.next(false);
    }
  }

  /** Caches the promise of the last language; a failed one is replaced by the next call. */
  private async textsOf(language: string, isChosen = false): Promise<Texts | undefined> {
    if (this.found?.language !== language) this.found = { language, texts: this.find(language, isChosen) };
    const texts = await this.found.texts;
    if (!texts) this.found = undefined;
    return texts;
  }

  private async find(language: string, isChosen: boolean): Promise<Texts | undefined> {
    // Don't wait again for a language that the cloud doesn't have.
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
      // Only a language that the cloud doesn't have can wait for another day.
      if (file && !isStored) return false;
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

  /**
   * Downloads newer texts. They are used from the next start on, so that the wording doesn't change while the app is
   * open. Only the first ones are used at once: nothing else names the cloud's recipes and programs.
   */
  private async renew() {
    const language = this.getCurrentLanguageTag();
    const { askedAt = 0, isStored = false } = languageRecord.get().files?.[language] ?? {};
    if (Date.now() - askedAt <= DAY_MS || !(await this.download(language)) || isStored) return;
    this.found = undefined;
    await this.speakOnceLoaded(language);
  }
}
