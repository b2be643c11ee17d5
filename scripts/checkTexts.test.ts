/*
 * Runs compareTexts on one-file sources against a small fixed set of English texts, and checks
 * which keys come out as missing and which as used. The last test covers a key that two files
 * define.
 */
import { expect, test } from 'vitest';
import { compareTexts } from './checkTexts.mjs';
import { doubledTexts } from './generate/texts.mjs';

const text = (key: string, part = 'app', file = 'a/en.json') => ({ file, language: 'en', part, key, text: 'x' });
const keysOf = (rows: { key: string }[]) => rows.map(({ key }) => key);

const texts =
  `HOME.TITLE, HOME.ADD_ITEMS, HOME.DAYS.one, HOME.DAYS.other, HOME.OLD, HINTS.OVEN.CLEAN_TITLE, WM.name, Friday pizza`
    .split(', ')
    .map((key) => text(key));

// The fourth column holds the keys that the code does use. 'HOME.ADD_' ends in an underscore, so
// it becomes a pattern that fits HOME.ADD_ITEMS, while 'HOME.ADD' counts as a complete key and has
// no text.
test.each<[what: string, code: string, missing: string[], unused: string[]]>([
  ['a key in quotes', `translate('HOME.TITLE')`, [], ['HOME.TITLE']],
  ['the plural forms of a key', `translate("HOME.DAYS", { count })`, [], ['HOME.DAYS.one', 'HOME.DAYS.other']],
  ['a key that is put together', '`HINTS.${text}_TITLE`; hint("OVEN.CLEAN")', [], ['HINTS.OVEN.CLEAN_TITLE']],
  ['a prefix', `'HOME.ADD_' + what`, [], ['HOME.ADD_ITEMS']],
  ['keys that a comment names', `/** texts: *.name */`, [], ['WM.name']],
  ['a name that is its own key', `name: 'Friday pizza'`, [], ['Friday pizza']],
  ['a key without a text, also the beginning of another', `'HOME.ADD'`, ['HOME.ADD'], []],
  ['a pattern that no text fits', '`HOME.SUB_${name}`', ['HOME.SUB_${name}'], []],
  [
    'a group, a picture, an example and names in code',
    `'HOME'; assetKey: 'HOME.PICTURE'; Menu.Item;\n// 'HOME.X'`,
    [],
    [],
  ],
])('%s is told from the others', (_, code, missing, used) => {
  const result = compareTexts(texts, { 'a.ts': code });
  expect(keysOf(result.missing)).toEqual(missing);
  // Turns the unused texts into the used ones. The order of the texts is kept, so a row has to
  // list its keys in that order.
  expect(keysOf(texts.filter(({ key }) => !keysOf(result.unused).includes(key)))).toEqual(used);
});

test('a key is written once', () => {
  expect(doubledTexts([text('A.B'), text('A.C'), text('A.B', 'start', 'b/en.start.json')])).toEqual([
    { key: 'A.B', file: 'b/en.start.json, a/en.json' },
  ]);
});
