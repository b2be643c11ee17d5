/*
 * Checks the pure helpers for versions, recipe quantities, texts, times, weather and pictures. The
 * tables hold the inputs first and the expected result last. Only the tests that depend on the
 * current time replace the clock, and they put it back afterwards.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { getAssetByKey } from './model/getAssetByKey';
import { isAppVersionOlder } from './model/isAppVersionOlder';
import { multiplyFraction } from './model/multiplyFraction';
import { checkIfPass24Hours } from './model/times';
import { stringUtils } from './model/valueUtils';
import {
  currentTempFormatted,
  fahrenheitToCelsius,
  getCurrentWeatherType,
  isDay,
  kelvinToCelsius,
} from './model/weather';

// Segments are compared as numbers, so 9 comes before 10 although it sorts after it as text. A
// fourth segment is ignored. One that isn't a number decides nothing: for "1.x.1" the last segment
// does, as 1 is less than 2.
test.each([
  ['2.9.1', '2.10.0', true],
  ['2.10.0', '2.9.1', false],
  ['3.0', '3.0.1', false],
  ['1.2.3.9', '1.2.3.10', false],
  ['1.x.1', '1.0.2', true],
  [undefined, '1.0.0', false],
])('version %s before %s: %s', (version, minimum, isOlder) => {
  expect(isAppVersionOlder(version, minimum)).toBe(isOlder);
});

test.each([
  ['1/2', 2, '1'],
  ['2/4', 4, '2'],
  ['1/4', 2, '1/2'],
  ['3/4', 3, '2 - 1/4'],
  ['2/6', 1, '2/6'],
])('%s taken %i times is %s', (fraction, factor, product) => {
  expect(multiplyFraction(fraction, factor)).toBe(product);
});

test('a text is formatted, and any other value gives an empty one', () => {
  // The text "null" counts as no value, just like null itself.
  expect(stringUtils('null').toUpperCase()).toBe('');
  expect(stringUtils('applianceTypeName').toKebabCase()).toBe('appliance-type-name');
  expect([stringUtils('four').truncate(4), stringUtils('longer').truncate(4)]).toEqual(['four', 'long...']);
});

describe('at half past two', () => {
  // Without a zone these times are local, as are those below, so the results don't depend on where
  // the tests run.
  const now = new Date('2026-03-01T14:30:00');
  const seconds = (time: string) => new Date(`2026-03-01T${time}`).getTime() / 1000;
  beforeEach(() => void vi.useFakeTimers({ now }));
  afterEach(() => void vi.useRealTimers());

  test('only whole hours have passed', () => {
    const since = new Date('2026-03-01T11:31:00');
    // From 11:31 to 14:30 it is 2 hours and 59 minutes, which counts as 2.
    expect([2, 3].map((hours) => checkIfPass24Hours(since, hours))).toEqual([true, false]);
  });

  test('it is day between sunrise and sunset', () => {
    expect(isDay(seconds('18:00'), seconds('06:00'))).toBe(true);
    // Sunset is exactly now here, and the bounds themselves no longer belong to the day.
    expect(isDay(seconds('14:30'), seconds('06:00'))).toBe(false);
  });
});

test('temperatures and weather are told as the forecast has them', () => {
  expect(kelvinToCelsius(293.15)).toBe(20);
  // The difference is rounded before it is multiplied: 38.5 becomes 39, and 39 * 0.5556 is
  // 21.6684.
  expect(fahrenheitToCelsius(70.5)).toBeCloseTo(21.6684, 4);
  expect([currentTempFormatted(68, true), currentTempFormatted(68, false)]).toEqual([20, 68]);
  const weather = [
    ['Snow', 602],
    ['Snow', 600],
    ['Rain', 500],
    ['Mist', 701],
  ] as const;
  const names = weather.map(([group, code]) => getCurrentWeatherType(group, code));
  expect(names).toEqual(['GLOBALS.FORECAST.HEAVY_SNOW', 'GLOBALS.FORECAST.SNOW', 'GLOBALS.FORECAST.RAIN', '']);
});

test('a picture is only found by its complete key', () => {
  const assets = { WM: { SMALL: { assetPath: 'a.png' } } };
  expect(getAssetByKey('WM.SMALL', assets)).toBe(assets.WM.SMALL);
  // The key that ends in "constructor" shows that inherited properties aren't taken for pictures.
  expect(['WM.LARGE', 'WM.SMALL.constructor', '', undefined].map((key) => getAssetByKey(key, assets))).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
