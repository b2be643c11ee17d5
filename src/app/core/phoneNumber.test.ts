/*
 * Checks how typed phone numbers are reduced to what is dialled, stored and placed after a chosen
 * country prefix. The tables hold one spelling a row, since the functions strip separators first
 * and only then look for a trunk prefix.
 */
import { expect, test } from 'vitest';
import { bareNumber, dialled, isPhoneNumber, numberAfter } from './phoneNumber';

test.each([
  ['+49', '0170 1234567', '1701234567'],
  ['+49', '+49 (0)170 1234567', '1701234567'],
  ['+49', '0049 170/1234567', '1701234567'],
  ['+33', '06.12.34.56.78', '612345678'],
  ['+36', '06 30 123 4567', '301234567'],
  ['+1', '1 (212) 555-0114', '2125550114'],
  ['+1', '+1 (0)212 555 0114', '2125550114'],
  // Italian landlines keep their 0.
  ['+39', '06 6982 1234', '0669821234'],
  ['+39', '+49 170 1234567', '+491701234567'],
])('after %s, the number of "%s" is %s', (prefix, typed, number) => {
  // A number with another country's prefix stays whole: "+491701234567" doesn't start with "+39",
  // so nothing is cut off.
  expect(numberAfter(prefix, typed)).toBe(number);
});

test('a number is recognised however it’s written', () => {
  const copied = '\u202A+49 170 1234567\u202C';
  expect(['06.12.34.56.78', copied, '(030) 12-34/56'].map(isPhoneNumber)).toEqual([true, true, true]);
  // Five and sixteen digits lie just outside the accepted 6 to 15; letters are kept and so fail
  // the pattern.
  expect(['12345', '1234567890123456', '030 call me 1234567'].map(isPhoneNumber)).toEqual([false, false, false]);
});

test.each([
  ['+49 (0)89 1234', '+49891234'],
  ['+49 (0) 89 1234', '+49891234'],
  ['0049 (0)89 1234', '0049891234'],
  ['+49 (089) 1234', '+49891234'],
  ['(+49) (0)89 1234', '+49891234'],
  ['(0)89 1234', '(0)891234'],
  // Without its 0 this one rings at a stranger's.
  ['+39 (0)2 5550 114', '+39025550114'],
  ['+39 06 (012) 345678', '+3906(012)345678'],
  ['+36 (06) 30 123 4567', '+36301234567'],
  ['+1 (212) 555 0114', '+12125550114'],
  // Copied from a phone's contacts, with its invisible marks and another hyphen.
  ['\u202A+49\u2011(0)89/12.34\u202C', '+49891234'],
])('%s is dialled as %s, and stored so that it can be', (written, number) => {
  expect(dialled(written)).toBe(number);
  // Brackets that don't directly follow a country code survive dialling but not storing:
  // "(0)891234" becomes "0891234".
  expect(bareNumber(written)).toBe(number.replace(/[()]/g, ''));
});
