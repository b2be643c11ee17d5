import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { firstValueFrom } from 'rxjs';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { env } from '@/app/core/rootConfig';
import { addTexts, onSpeak, speak, spokenLanguage, translate } from '@/app/core/translate';
import appTexts from '@/generated/texts/app.en.json';
import { files } from '@/platform/files/files';
import { storage } from '@/platform/storage/storage';
import { HttpService } from '@/services/HttpService';
import { startCloud } from '../../../../cloud/startCloud';
import { shrunkLanguage } from './deviceLanguage';
import { languageRecord } from './languageRecord';
import { startLanguage } from './startLanguage';
import { loadLang, translationFile } from './translationFiles';
import { TranslationsService } from './TranslationsService';
import { UpdaterService } from './UpdaterService';

const TITLE = 'MY_APPLIANCES.DASHBOARD.TITLE';
const device = vi.spyOn(navigator, 'language', 'get');

let cloud: Awaited<ReturnType<typeof startCloud>>;
let hotel: Server;
const hotelAddress = () => `http://127.0.0.1:${(hotel.address() as AddressInfo).port}/de.json`;

/** Simulates a restart: only stored data are left. */
async function restart() {
  TranslationsService.destroyInstance();
  speak('en', {});
  await startLanguage();
  await TranslationsService.getInstance().prepare();
}

beforeAll(async () => {
  cloud = await startCloud();
  env.API_URL = `${cloud.url}/api/`;
  env.API_URL_CACHED = env.API_URL;
  hotel = createServer((_, response) => response.end('<html>Welcome to our Wi-Fi</html>'));
  await new Promise<void>((resolve) => hotel.listen(0, '127.0.0.1', resolve));
});
afterAll(async () => {
  hotel.close();
  await cloud.close();
});

beforeEach(async () => {
  device.mockReturnValue('en-GB');
  await storage.removeItem('@kuv/language');
  await files.remove(translationFile('de')).catch(() => undefined);
  addTexts(appTexts);
  await restart();
});

test('a chosen language shows at once, and is there again after a restart', async () => {
  const drawn = vi.fn<() => void>();
  const forget = onSpeak(drawn);
  expect(await TranslationsService.getInstance().changeLanguage('de')).toBe(true);
  expect([translate(TITLE), drawn.mock.calls.length]).toEqual(['Meine Geräte', 1]);
  expect(HttpService.getInstance().getLocalLanguage()).toBe('de');
  forget();

  env.API_URL = 'http://127.0.0.1:9/';
  await restart();
  env.API_URL = `${cloud.url}/api/`;
  expect([translate(TITLE), spokenLanguage()]).toEqual(['Meine Geräte', 'de']);
});

test('a language without texts is refused, and the present one stays', async () => {
  const translations = TranslationsService.getInstance();
  expect(await translations.changeLanguage('sv')).toBe(false);
  expect([translations.getCurrentLanguageTag(), translate(TITLE)]).toEqual(['en', 'My appliances']);
});

test("on a German phone the home starts in German; the open sign-in doesn't change its language", async () => {
  device.mockReturnValue('de-DE');
  await restart();
  expect(spokenLanguage()).toBe('en');
  TranslationsService.getInstance().init();
  await vi.waitFor(() => expect(translate(TITLE)).toBe('Meine Geräte'));
  await startLanguage();
  expect(spokenLanguage()).toBe('de');
});

test('with the phone’s language setting an unsupported language shows English', async () => {
  device.mockReturnValue('cs-CZ');
  expect(await TranslationsService.getInstance().changeLanguage('cs')).toBe(true);
  expect([HttpService.getInstance().getLocalLanguage(), translate(TITLE)]).toEqual(['cs', 'My appliances']);
});

test('a language that the cloud lacks is requested only once', async () => {
  device.mockReturnValue('sv-SE');
  const request = vi.spyOn(globalThis, 'fetch');
  await restart();
  await restart();
  expect(request).toHaveBeenCalledOnce();
  request.mockRestore();
});

test('an HTML page instead of a translation file is ignored, and the former file stays', async () => {
  await TranslationsService.getInstance().changeLanguage('de');
  const before = await files.read(translationFile('de'), 'utf8');
  const isStored = await firstValueFrom(UpdaterService.getInstance().updateTranslations(hotelAddress(), 'de'));
  expect([isStored, await files.read(translationFile('de'), 'utf8')]).toEqual([false, before]);
});

test('a newer file overrides the bundled texts, and missing texts come from those', async () => {
  await files.write(
    translationFile('it'),
    JSON.stringify({ MY_APPLIANCES: { DASHBOARD: { TITLE: 'Casa mia' } } }),
    'utf8',
  );
  await languageRecord.change({ files: { it: { askedAt: 0, isStored: true } } });
  await TranslationsService.getInstance().changeLanguage('it');
  expect([translate(TITLE), translate('HUBS.HOME.SIGN_OUT')]).toEqual(['Casa mia', 'Esci']);
});

test.each([
  ['it-bund', 'Elettrodomestici'],
  ['de-bund', 'My appliances'],
  ['en', 'My appliances'],
])('the code %s needs no download', async (code, title) => {
  expect(await loadLang(code, { code })).toMatchObject({ [TITLE]: title });
});

test('a code that nobody supports is not loaded', async () => {
  await expect(loadLang('../secret', { en: 'en' })).rejects.toThrow('Language ../secret is not supported!');
});

test.each([
  ['zh-Hans-CN', 'zh-hk'],
  ['zh-Hant', 'zh-hk'],
  ['zh_TW', 'zh-hk'],
  ['zh-CN', 'zh'],
  ['en_GB', 'en'],
  ['fil-PH', 'fil'],
  ['it', 'it'],
])('the locale %s is the language %s', (tag, language) => {
  expect(shrunkLanguage(tag)).toBe(language);
});
