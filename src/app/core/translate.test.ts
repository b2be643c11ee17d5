/*
 * Checks text lookup, filling of variables and plural forms against the module's shared state,
 * with Polish spoken over English. A lookup tries the spoken texts, then the English ones, then
 * the default value, and at last the key itself in words.
 */
import { beforeEach, expect, test } from 'vitest';
import { pluralForm } from './pluralForm';
import { addTexts, checkTranslationAccuracy, speak, translate, type TextVariables } from './translate';

// Texts live in the module and outlast a test. Each run puts another, equal copy in front of the
// English ones, which changes no result.
beforeEach(() => {
  addTexts({
    'HOME.HELLO': 'Hello {{name}}',
    'HOME.ONLY_ENGLISH': 'Only English',
    'HOME.BOTTLES.zero': 'No bottles',
    'HOME.BOTTLES.one': 'One bottle',
    'HOME.BOTTLES.other': '{{count}} bottles',
  });
  // The gaps are deliberate: HOME.DAYS has no "few", so a count of 3 falls back to "other", and
  // HOME.BOTTLES is missing, so English texts and rules apply.
  speak('pl', {
    'HOME.HELLO': 'Cześć {{name}}',
    'HOME.DAYS_AT': '{{days}} at {{time}}',
    'HOME.DAYSAT': '{{days}}at noon',
    'HOME.DAYS.one': '{{count}} dzień',
    'HOME.DAYS.other': '{{count}} dni',
    'HOME.MINUTES.few': '{{count}} minuty',
    'HOME.MINUTES.many': '{{count}} minut',
  });
});

// A value's trailing blank is kept only if a word character follows the placeholder directly:
// "{{days}}at" keeps it, "{{days}} at" trims it, so neither shows two blanks or none.
test.each<[what: string, key: string, variables: TextVariables | undefined, text: string]>([
  ['the text of the language', 'HOME.HELLO', { name: 'Ada' }, 'Cześć Ada'],
  ['a value that brings its own blank', 'HOME.DAYS_AT', { days: 'Mo, We ', time: '7:05 ' }, 'Mo, We at 7:05'],
  ['the same where the text leaves the blank to it', 'HOME.DAYSAT', { days: 'Mo, We ' }, 'Mo, We at noon'],
  ['a missing variable', 'HOME.HELLO', {}, 'Cześć '],
  ['a value that the cloud has sent in another type', 'HOME.HELLO', { name: true as never }, 'Cześć true'],
  ['the English text where there is no other', 'HOME.ONLY_ENGLISH', undefined, 'Only English'],
  ['a plural form', 'HOME.DAYS', { count: 1 }, '1 dzień'],
  ['a form that only some languages have', 'HOME.MINUTES', { count: 3 }, '3 minuty'],
  ['the many of such a language', 'HOME.MINUTES', { count: 25 }, '25 minut'],
  ['the general form in place of a missing one', 'HOME.DAYS', { count: 3 }, '3 dni'],
  ['English forms by English rules', 'HOME.BOTTLES', { count: 3 }, '3 bottles'],
  ['a form for nothing', 'HOME.BOTTLES', { count: 0 }, 'No bottles'],
  ['what stands in for a missing text', 'HOME.NOTHING', { defaultValue: 'Something' }, 'Something'],
  ['a key that nobody knows, in words', 'PROGRAMS.WM_WD.QUICK_CARE', undefined, 'Quick care'],
  ['a name that somebody has typed', 'Grandma’s soup', undefined, 'Grandma’s soup'],
  ['a name that every object has', 'constructor', undefined, 'constructor'],
  ['the star of a required field', '** *', undefined, '** *'],
  ['nothing', '', undefined, ''],
  ['nothing for a text that a record lacks', undefined as never, undefined, ''],
])('%s is shown', (_, key, variables, text) => {
  expect(translate(key, variables)).toBe(text);
});

test('names that people have entered are distinguished from text keys', () => {
  // "HOME" only begins other keys, and "toString" is inherited, not an own property of the texts.
  expect(['HOME.HELLO', 'Milk', 'HOME', 'toString'].map(checkTranslationAccuracy)).toEqual([true, false, false, false]);
});

// In Polish 22 is "few" but 12 is "many", since a 1 before the last digit rules "few" out;
// fractions are "other".
test.each([
  ['pl', { one: [1], few: [2, 4, 22, 104], many: [0, 5, 11, 12, 14, 25, 112, 1000], other: [0.5, 1.5] }],
  ['fr', { one: [0, 1, 1.5], other: [2, 100] }],
  ['it', { one: [0.5, 1], other: [0, 2, 11, 1.5] }],
])('the plural forms of %s', (language, forms) => {
  // The count is compared along with its form so that a failure names the number.
  for (const [form, counts] of Object.entries(forms))
    for (const count of counts) expect([count, pluralForm(language, count)]).toEqual([count, form]);
});
