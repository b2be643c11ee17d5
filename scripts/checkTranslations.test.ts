/*
 * Builds the same text in several languages, leaves out or alters single ones, and checks whether
 * compareLanguages reports them as missing, changed or left.
 */
import { expect, test } from 'vitest';
import { compareLanguages } from './checkTranslations.mjs';
import { translatedLanguages } from './generate/texts.mjs';

const inAll = (key: string, text: string, languages = ['en', ...translatedLanguages]) =>
  languages.map((language) => ({ file: `a/texts/${language}.json`, language, part: 'app', key, text }));

test('every language has all texts, with their variables and markup', () => {
  // A language added to translatedLanguages must also join the written-out lists here, or its
  // texts turn up in missing.
  const result = compareLanguages([
    ...inAll('A.WHOLE', 'Hello **{{name}}**'),
    ...inAll('A.LACKING', 'Hello', ['en', 'it', 'fr', 'pl', 'es']),
    ...inAll('A.VARIABLE', 'Hello {{name}}', ['en', 'it', 'fr', 'es', 'de']),
    ...inAll('A.VARIABLE', 'Cześć {{nazwa}}', ['pl']),
    ...inAll('A.UNIT', 'Now {{temp}}', ['en', 'it', 'fr', 'pl', 'de']),
    ...inAll('A.UNIT', 'Ahora {{temp}} °C', ['es']),
    ...inAll('A.MARKUP', '**Hello**', ['en', 'it', 'pl', 'es', 'de']),
    ...inAll('A.MARKUP', 'Bonjour', ['fr']),
    ...inAll('A.OLD', 'Vecchio', ['it']),
  ]);
  expect(result.missing).toEqual([{ key: 'A.LACKING', file: 'a/texts/de.json' }]);
  // Rows follow the order of the English texts. Spanish is listed because a unit counts as part of
  // the variable: {{temp}}°C isn't {{temp}}.
  expect(result.changed.map(({ key, file }) => `${key} ${file}`)).toEqual([
    'A.VARIABLE a/texts/pl.json',
    'A.UNIT a/texts/es.json',
    'A.MARKUP a/texts/fr.json',
  ]);
  expect(result.left.map(({ key }: { key: string }) => key)).toEqual(['A.OLD']);
});

test('a counted text has all plural forms of its language, and only the general form needs the number', () => {
  const forms = [...inAll('A.DAYS.one', 'One day'), ...inAll('A.DAYS.other', '{{count}} days')];
  const polish = [...inAll('A.DAYS.few', '{{count}} dni', ['pl']), ...inAll('A.DAYS.many', '{{count}} dni', ['pl'])];
  // Only a key that ends in .other asks for further forms, so A.DAYS.one adds nothing to what
  // Polish lacks.
  expect(compareLanguages(forms).missing.map(({ key }) => key)).toEqual(['A.DAYS.few', 'A.DAYS.many']);
  expect(compareLanguages([...forms, ...polish])).toEqual({ missing: [], changed: [], left: [] });
});
