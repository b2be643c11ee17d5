/*
 * Checks the scanner's rules at their borders: dust levels, dust bands and the joining of history
 * entries.
 */
import { expect, test } from 'vitest';
import { dustBandOf, dataDustInfoDrawer } from './dustBands';
import { historyPoints } from './historyPoints';
import { pm10Level, pm25Level } from './pmLevels';

test('readings fall into their levels', () => {
  expect([49, 50, 79, 80, 159, 160, -1, Number.NaN].map(pm25Level)).toEqual([0, 1, 1, 2, 2, 3, 3, 3]);
  // 100.5 already counts as the worst level, although that level's text starts at 101.
  expect([24, 25, 49, 50, 100, 100.5].map(pm10Level)).toEqual([0, 1, 1, 2, 2, 3]);
  expect([0, 10_000, 39_999, 900_000, undefined].map(dustBandOf)).toEqual([...dataDustInfoDrawer, undefined]);
  // Both ends of a printed range must fall into the band that prints it, which ties the texts to
  // the starts. '40000+' has no dash, and parseInt ignores its plus sign.
  const explained = dataDustInfoDrawer.map(({ range }) => range.split('–').map((end) => dustBandOf(parseInt(end, 10))));
  expect(explained.map((ends) => new Set(ends))).toEqual(dataDustInfoDrawer.map((band) => new Set([band])));
});

test('a month joins the entries of a day that follow each other, a week takes the last seven as they are', () => {
  const [a, b] = ['2026-03-01', '2026-03-02'];
  const payload = [
    { day: a, aqi_value: 40 },
    { day: a, aqi_value: '55.9' },
    { day: b, aqi_value: 30 },
    { day: a, aqi_value: 10 },
  ];
  // 55.9 is cut to 55. The last entry has the first day again but follows another day, so it
  // remains a point of its own.
  expect(historyPoints({ payload }, true)).toMatchObject([
    { date: a, aqi: 40, max: 55, timestamp: new Date(2026, 2, 1).getTime() / 1000 },
    { date: b, aqi: 30, max: 30 },
    { date: a, aqi: 10, max: 10 },
  ]);
  // Eight entries go in, so the first 40 drops out.
  expect(historyPoints({ payload: [...payload, ...payload] }, false).map(({ max }) => max)).toEqual([
    55, 30, 10, 40, 55, 30, 10,
  ]);
  expect([historyPoints({}, true), historyPoints(undefined, false)]).toEqual([[], []]);
});
