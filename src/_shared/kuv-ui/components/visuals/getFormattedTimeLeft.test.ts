/*
 * Checks how hours, minutes and seconds are joined, with texts registered here so that the result
 * does not depend on a language file.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { getFormattedTimeLeft } from './getFormattedTimeLeft';

addTexts({
  'GLOBALS.TIME_ABBREVIATIONS.HOURS': '{{h}}h',
  'GLOBALS.TIME_ABBREVIATIONS.MINUTES': '{{m}}m',
  'GLOBALS.TIME_ABBREVIATIONS.SECONDS': '{{s}}s',
});

test('the time left is made of the parts that there are', () => {
  expect(getFormattedTimeLeft(1, 20)).toBe('1h:20m');
  // "0" counts as zero although it is a non-empty string, so no hours appear.
  expect(getFormattedTimeLeft('0', 5, 9)).toBe('5m:9s');
  expect(getFormattedTimeLeft()).toBe('');
  expect(getFormattedTimeLeft(0, '', 0)).toBe('');
});
