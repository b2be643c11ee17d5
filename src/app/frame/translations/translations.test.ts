/*
 * Runs the start, choice and download of a language against a local HTTP server that plays both
 * the cloud's list of languages and the host of the files. Its answers depend on `offered` and
 * `makersFiles`, which the tests set before they call restart() or changeLanguage(). Before each
 * test the stored language and the downloaded files are removed and English is spoken again. The
 * server and env are shared, so a test that alters env or makersFiles puts them back itself.
 */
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
import { shrunkLanguage } from './deviceLanguage';
import { languageRecord } from './languageRecord';
import { startLanguage } from './startLanguage';
import { keptTexts } from './model/keptTexts';
import { loadLang, translationFile } from './translationFiles';
import { TranslationsService } from './TranslationsService';
import { UpdaterService } from './UpdaterService';

/**
 * Its text tells which file won: 'My appliances' is the bundled English, 'Meine Geräte' the
 * bundled German, 'Elettrodomestici' the bundled Italian, and 'Mijn apparaten' comes from the
 * server.
 */
const TITLE = 'MY_APPLIANCES.DASHBOARD.TITLE';
const device = vi.spyOn(navigator, 'language', 'get');

/** The maker's files, by their names: here without a form for each number, and without our variables. */
let makersFiles: Record<string, object> = {
  nl: { MY_APPLIANCES: { DASHBOARD: { TITLE: 'Mijn apparaten' } } },
  de: { RECIPE: { SALMON: 'Lachs' } },
  en: Object.fromEntries(
    Object.keys(appTexts).map((key) => [key.replace(/\.(zero|one|other)$/, ''), 'From the maker']),
  ),
};
/**
 * The codes in the server's list. A code can be listed although its file is missing from
 * makersFiles; its address then answers with the HTML page.
 */
let offered: string[];
/** Anything else is answered as a hotel's network does. */
let server: Server;
const asked = vi.fn<(url: string) => void>();
/**
 * Reads the port at each call, as the system picks it when the server starts to listen. Before
 * that, address() is null and this throws.
 */
const addressOf = (name: string) => `http://127.0.0.1:${(server.address() as AddressInfo).port}/${name}`;

/** Simulates a restart: only stored data are left. */
async function restart() {
  TranslationsService.destroyInstance();
  // startLanguage() speaks nothing for English or for a language without texts, so the language
  // from before the restart would otherwise stay on.
  speak('en', {});
  await startLanguage();
  await TranslationsService.getInstance().prepare();
}

beforeAll(async () => {
  server = createServer(({ url = '' }, response) => {
    asked(url);
    const list = offered.map((code) => ({ code, id: code, name: code, file: addressOf(code) }));
    // '/api/languages' gets the list, '/nl' the Dutch file, and '/hotel' the page. That page has
    // status 200 as well, so only its content tells it from a translation file.
    const answer = url.endsWith('/languages') ? list : makersFiles[url.slice(1)];
    response.end(answer ? JSON.stringify(answer) : '<html>Welcome to our Wi-Fi</html>');
  });
  // Port 0 asks for any free port. The addresses below can only be built once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  env.API_URL = addressOf('api/');
  env.API_URL_CACHED = env.API_URL;
});
afterAll(() => void server.close());

beforeEach(async () => {
  offered = [];
  asked.mockClear();
  device.mockReturnValue('en-GB');
  await storage.removeItem('@kuv/language');
  // Has to happen before restart(), which would take up what the former test stored. A removal
  // that fails is ignored, as few tests download a file.
  for (const code of Object.keys(makersFiles)) await files.remove(translationFile(code)).catch(() => undefined);
  // startLanguage() loads no English texts, so those of the app part, TITLE among them, are added
  // here.
  addTexts(appTexts);
  await restart();
});

test('a chosen language shows at once, and is there again after a restart', async () => {
  offered = ['nl'];
  const drawn = vi.fn<() => void>();
  const forget = onSpeak(drawn);
  expect(await TranslationsService.getInstance().changeLanguage('nl')).toBe(true);
  // One call of the listener means that the new language and its texts arrive together, with a
  // single redraw.
  expect([translate(TITLE), drawn.mock.calls.length]).toEqual(['Mijn apparaten', 1]);
  expect(HttpService.getInstance().getLocalLanguage()).toBe('nl');
  forget();

  // No server of this test answers here, so Dutch, which isn't bundled, has to come from the
  // stored file.
  env.API_URL = 'http://127.0.0.1:9/';
  await restart();
  env.API_URL = addressOf('api/');
  expect([translate(TITLE), spokenLanguage()]).toEqual(['Mijn apparaten', 'nl']);
});

test('a chosen language that comes with the app gets the maker’s texts, too', async () => {
  offered = ['de'];
  expect(await TranslationsService.getInstance().changeLanguage('de')).toBe(true);
  expect(translate(TITLE)).toBe('Meine Geräte');
  // The bundled German shows first. The maker's file has no TITLE and is laid over it later, hence
  // the wait.
  await vi.waitFor(() => expect(translate('RECIPE.SALMON')).toBe('Lachs'));
});

test('a language without texts is refused, and the present one stays', async () => {
  const translations = TranslationsService.getInstance();
  expect(await translations.changeLanguage('sv')).toBe(false);
  expect([translations.getCurrentLanguageTag(), translate(TITLE)]).toEqual(['en', 'My appliances']);
});

test("on a Dutch phone the home starts in Dutch; the open sign-in doesn't change its language", async () => {
  offered = ['nl'];
  device.mockReturnValue('nl-NL');
  await restart();
  // Dutch is neither bundled nor stored when startLanguage() runs, and prepare() leaves the spoken
  // language alone.
  expect(spokenLanguage()).toBe('en');
  TranslationsService.getInstance().init();
  await vi.waitFor(() => expect(translate(TITLE)).toBe('Mijn apparaten'));
  await startLanguage();
  expect(spokenLanguage()).toBe('nl');
});

test('with the phone’s language setting an unsupported language shows English', async () => {
  device.mockReturnValue('cs-CZ');
  // Accepted without any texts, unlike 'sv' above, because here the device itself is set to the
  // language.
  expect(await TranslationsService.getInstance().changeLanguage('cs')).toBe(true);
  expect([HttpService.getInstance().getLocalLanguage(), translate(TITLE)]).toEqual(['cs', 'My appliances']);
});

test('a language that the cloud lacks is requested only once', async () => {
  device.mockReturnValue('sv-SE');
  await restart();
  await restart();
  // The calls are cleared before the restart in beforeEach, so this counts three starts: one in
  // English and two in Swedish.
  expect(asked).toHaveBeenCalledOnce();
});

test('a first file that couldn’t be downloaded is asked for again at the next start', async () => {
  offered = ['nl'];
  device.mockReturnValue('nl-NL');
  // The list still offers Dutch, but its file is now answered with the HTML page.
  const { nl, ...others } = makersFiles;
  makersFiles = others;
  await restart();
  // Also needed by beforeEach, which takes the names of the files to remove from these keys.
  makersFiles = { nl: nl!, ...others };
  await restart();
  TranslationsService.getInstance().init();
  await vi.waitFor(() => expect(translate(TITLE)).toBe('Mijn apparaten'));
});

test('an HTML page instead of a translation file is ignored, and the former file stays', async () => {
  offered = ['nl'];
  await TranslationsService.getInstance().changeLanguage('nl');
  const before = await files.read(translationFile('nl'), 'utf8');
  const isStored = await firstValueFrom(UpdaterService.getInstance().updateTranslations(addressOf('hotel'), 'nl'));
  expect([isStored, await files.read(translationFile('nl'), 'utf8')]).toEqual([false, before]);
});

test('the maker’s first file is used at once; its sentences take no number and no warning away', async () => {
  offered = ['en'];
  TranslationsService.getInstance().init();
  await vi.waitFor(() => expect(translate(TITLE)).toBe('From the maker'));
  const texts = Object.entries(appTexts);
  // The maker has one sentence under 'X' where the app has 'X.one' and 'X.other'. Asked for 'X'
  // with a count of 37, the app's own form has to win, as 'From the maker' shows no 37.
  const counted = texts.filter(([key, text]) => key.endsWith('.other') && text.includes('{{count}}'));
  const lost = counted.filter(([key]) => !translate(key.replace('.other', ''), { count: 37 }).includes('37'));
  // The minimum keeps the check from passing on an empty list.
  expect([counted.length > 50, lost]).toEqual([true, []]);
  expect(texts.filter(([key]) => keptTexts.has(key) && translate(key) === 'From the maker')).toEqual([]);
});

test('a newer file overrides the bundled texts, and missing texts come from those', async () => {
  await files.write(
    translationFile('it'),
    JSON.stringify({ MY_APPLIANCES: { DASHBOARD: { TITLE: 'Casa mia' } } }),
    'utf8',
  );
  // Without isStored, codesOf('it') gives only 'it-bund' and the file is never read. With it, the
  // codes are 'it-bund' and 'it', and the later one overwrites the earlier.
  await languageRecord.change({ files: { it: { askedAt: 0, isStored: true } } });
  await TranslationsService.getInstance().changeLanguage('it');
  expect([translate(TITLE), translate('HUBS.HOME.SIGN_OUT')]).toEqual(['Casa mia', 'Esci']);
});

// 'nl-bund' gives plain English, as no Dutch is bundled to lay over it. 'en' first looks for a
// downloaded file, so it relies on beforeEach having removed en.json.
test.each([
  ['it-bund', 'Elettrodomestici'],
  ['de-bund', 'Meine Geräte'],
  ['nl-bund', 'My appliances'],
  ['en', 'My appliances'],
])('the code %s needs no download', async (code, title) => {
  expect(await loadLang(code, { code })).toMatchObject({ [TITLE]: title });
});

test('a code that nobody supports is not loaded', async () => {
  // Refused before a path is built from the code.
  await expect(loadLang('../secret', { en: 'en' })).rejects.toThrow('Language ../secret is not supported!');
});

// Hyphen and underscore both end the language, and 'fil' keeps its three letters: cut to 'fi' it
// would be Finnish.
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
