/*
 * Tests the helpers that gather what the app assumes about the maker's cloud: texts, values,
 * pages, words and requests. Some tests give a helper a small made-up input, others run it on the
 * real sources and check that the files it names exist and contain the listed words. The latter
 * depend on the working directory, as the paths start at `src/`.
 */
import { existsSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { assumedPages } from './assumptions/assumedPages';
import { assumedValues } from './assumptions/assumedValues';
import { assumedWords } from './assumptions/assumedWords';
import { changedVariables } from './assumptions/changedVariables';
import { inventedNames } from './assumptions/inventedNames';
import { requestOf } from './assumptions/requestOf';
import { variables } from './checkTranslations.mjs';
import { readTexts } from './generate/texts.mjs';
import { keptTexts } from '@/app/frame/translations/model/keptTexts';

test("texts of the maker's with other variables are named, unless the app keeps its own", async () => {
  const filled = readTexts('.').filter(
    ({ language, key, text }) => language === 'en' && variables(text).size > 0 && !/\.(zero|one)$/.test(key),
  );
  // One text that the app keeps and one that it doesn't, both with variables in English.
  const kept = filled.find(({ key }) => keptTexts.has(key))!;
  const usual = filled.find(({ key }) => !keptTexts.has(key))!;
  // Both texts lose their variables, but just the usual one may be named. The nested key stands
  // for a text that only the maker's file has, and must go unnamed.
  const file = { [kept.key]: 'Nothing', [usual.key]: 'Ready at {{hour}}', MAKER: { ONLY: '{{hour}}' } };

  expect(await changedVariables(file)).toEqual([expect.stringContaining(`${usual.key}: {{hour}}; `)]);
  expect(await changedVariables({ [usual.key]: `Anders: ${usual.text}` })).toEqual([]);
});

test('what the maker is asked about is in the file that is named for it', async () => {
  const words = await assumedWords({}, {}, new Set());
  const files = [...(await assumedValues([])), ...(await assumedPages([])), ...words]
    .join('\n')
    .match(/src\/[\w./-]+/g);
  // If no path is found at all, `files` is null and the comparison with an empty list fails, so
  // the test can't pass on nothing.
  expect(files?.filter((file) => !existsSync(file))).toEqual([]);

  const gone = words.flatMap((line) => {
    // Reads lines such as `  word, word (file)`; others don't match and add nothing. Of
    // `PROGRAMS.WH.ECO`, just `ECO` is searched for in the file.
    const [, listed, file] = /^ {2}(.+?) +\((.+)\)$/.exec(line) ?? [];
    const text = file && readFileSync(file, 'utf8');
    // Names of programs may be composed, and "N" is a number.
    return listed?.split(', ').filter((word) => !text?.includes(word.replace(/^PROGRAMS\.\w+\.|N$/g, ''))) ?? [];
  });
  expect(gone).toEqual([]);
});

test('of a request only the names are asked about that the maker uses nowhere', () => {
  // A quoted name, optional ones and an index key within a list: `x` is no name of a field, so it
  // must not be asked about.
  const type = "{ payload: { 'alpha-2': string, title?: string, mood?: { [x: string]: number }[] } }";
  expect(inventedNames(type, ['macAddress', 'whim'])).toEqual(['  ? whim, mood']);
});

test('a request is shown as it is sent, also where its row takes the argument apart', () => {
  // The id goes into the path and the name into the body, so the expected result shows the name
  // alone, whether the argument's type is labelled or not.
  const rename = { request: ({ id, name }: { id: string; name: string }) => ({ path: { id }, body: { name } }) };
  const row = { method: 'PATCH', path: 'pets/:id', ...rename } as const;
  expect(requestOf(row, '[{ id: string, name: string }]')).toEqual({ query: [], body: { name: 'string' } });
  expect(requestOf(row, '[pet: { id: string, name: string }]')).toEqual({ query: [], body: { name: 'string' } });
});
