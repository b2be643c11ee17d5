/*
 * Compares the texts of the iPhone's questions in the app's configuration with the languages that
 * the app is translated into. The English texts come from the configuration itself, the others
 * from the file that it names for each language. All of them then have to mention what the
 * position is used for.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { translatedLanguages } from '../../../../scripts/generate/texts.mjs';

const read = (path: string) => JSON.parse(readFileSync(path, 'utf8'));
/**
 * The paths are relative to the working directory, so the tests have to run from the folder with
 * `app.json`.
 */
const { locales, ios, plugins } = read('app.json').expo;
const location = plugins.find(([name]: [string]) => name === 'expo-location')[1];

/** An iPhone shows these texts below its own questions. They have to name what the position is really used for. */
const english = {
  NSLocationWhenInUseUsageDescription: location.locationWhenInUsePermission,
  NSLocationAlwaysAndWhenInUseUsageDescription: location.locationAlwaysAndWhenInUsePermission,
  NSLocationAlwaysUsageDescription: location.locationAlwaysPermission,
};
const asked = Object.entries<string>(locales).map(([language, path]) => [language, read(path).ios] as const);

test('an iPhone asks in each language of the app, and gives its reason for every question', () => {
  expect(asked.map(([language]) => language).sort()).toEqual([...translatedLanguages].sort());
  // English has no file among the locales, so it's added to the expected list here.
  expect(ios.infoPlist.CFBundleLocalizations.toSorted()).toEqual(['en', ...translatedLanguages].sort());
  // The first language is the measure: it needs at least the location texts, and the others
  // exactly the same names as it has.
  const names = Object.keys(asked[0]![1]).sort();
  expect(names).toEqual(expect.arrayContaining(Object.keys(english)));
  expect(asked.filter(([, texts]) => Object.keys(texts).sort().join() !== names.join())).toEqual([]);
});

test.each([['en', english] as const, ...asked])('what the position is used for is told: %s', (_, texts) => {
  // One pattern covers the word for an offer in all the languages, so a new language may need its
  // own word here.
  expect(texts.NSLocationWhenInUseUsageDescription).toMatch(/offer|Angebot|offres|offerte|ofert/);
  for (const always of [texts.NSLocationAlwaysAndWhenInUseUsageDescription, texts.NSLocationAlwaysUsageDescription])
    expect(always).toMatch(/super(market|markt|mercato|marché|mercado)|sklep|market/i);
});
