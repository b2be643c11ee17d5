/*
 * Checks the choice of the green band, the cutting of windows and the fallback for a program's
 * duration. The tests share one tariff that counts midnight as hour 24, and pass in the current
 * time where a result depends on it.
 */
import { expect, test } from 'vitest';
import { getRemainingTime } from './cycleSummary';
import { cheapestCluster } from './priceBands';
import { getSmartTariffTimeSlots, getTimeSlots } from './timeSlots';

/**
 * Band 3 costs about 0.4 - 0.3 = 0.1, the least of the three. Its hours are 2 to 5, 14 to 16, and
 * 23 and 24.
 */
const GREEN = 3;
/** Hours 1 to 24; the higher the band, the cheaper. */
const tariff = Array.from('233332111222233321111233', (band, index) => ({
  hour: index + 1,
  cluster: Number(band),
  PUN: String(0.4 - Number(band) / 10).replace('.', ','),
  color: band,
  colorLabel: band,
}));

const hoursOf = ({ timeSlotsVisible }: { timeSlotsVisible: { hour: number }[] }) =>
  timeSlotsVisible.map(({ hour }) => hour);
/**
 * Local time, because the code under test reads getHours().
 */
const at = (hour: number) => new Date(2026, 5, 1, hour, 10);

test('green is the band with the lowest price, whatever its number', () => {
  expect([cheapestCluster(tariff), cheapestCluster([])]).toEqual([GREEN, undefined]);
});

// The two functions differ here: the first begins after hour 22 and keeps hour 24, while the
// second includes 22 and writes midnight as 0.
test('a window over midnight ends in hours without a price', () => {
  const all = getSmartTariffTimeSlots(tariff, 22, 6, GREEN);
  expect([hoursOf(all), all.firstGreenSlot]).toEqual([
    [23, 24, 1, 2, 3, 4, 5, 6],
    [23, 24],
  ]);
  expect(all.timeSlotsVisible.slice(1, 3)).toMatchObject([{ isPastMidnight: true }, { PUN: '', cluster: 0 }]);
  expect(hoursOf(getTimeSlots(tariff, 22, 6, undefined, false, at(10)))).toEqual([22, 23, 0, 1, 2, 3, 4, 5, 6]);
});

test('hour 24 leads a day that ends before it', () => {
  expect(hoursOf(getSmartTariffTimeSlots(tariff, 0, 23)).slice(0, 2)).toEqual([0, 1]);
  expect(hoursOf(getSmartTariffTimeSlots(tariff, 0, 24))).toEqual(tariff.map(({ hour }) => hour));
});

// At 15 the run from 14 has begun, so only its rest is left. At 0 the day starts with hour 24, and
// hour 1 in band 2 ends the run.
test.each([
  [8, [14, 15, 16]],
  [15, [15, 16]],
  [17, [23, 24]],
  [0, [24]],
])('at hour %i the next green hours are %j', (hour, green) => {
  expect(getTimeSlots(tariff, 0, 24, GREEN, false, at(hour)).firstGreenSlot).toEqual(green);
});

test('a window without a green hour is shown whole, and suggests nothing', () => {
  const slots = getTimeSlots(tariff, 7, 10, GREEN, false, at(6));
  expect([hoursOf(slots), slots.firstGreenSlot]).toEqual([[7, 8, 9, 10], []]);
});

test.each([
  ['PT1H30M', 90],
  ['95', 95],
  [undefined, 60],
])('a program with the duration %s takes %i minutes', (duration, minutes) => {
  const listed = { activeCommandId: 'ECO', allProgramsList: [{ key: 'ECO', duration: 60 }] };
  const sources = { currentProgram: { duration }, selectedCommand: null, applianceType: 'WM', ...listed };
  expect(getRemainingTime(sources)).toBe(minutes);
});
