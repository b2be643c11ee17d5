/*
 * Checks the simulated solar house at three levels: the energy balance of single steps, the
 * inverter's readings at a moment, and the hourly records of a day. The last test compares the
 * records with the readings, which both derive from `solarDay`.
 */
import { expect, test } from 'vitest';
import { inverterReadings } from './inverterReadings';
import { sumOf } from './chance';
import { BATTERY_KWH, energyOf, solarDay } from './solarHouse';
import { solarRecords } from './solarRecords';

test('the energy flows add up, and the battery stays within its capacity', () => {
  for (const day of ['2026-01-10', '2026-06-21', '2026-10-03']) {
    const steps = solarDay(new Date(`${day}T12:00`));
    for (const { sun, house, charged, discharged, exported, imported, stored } of steps) {
      // Whatever comes from the panels, battery and grid must equal what the house, battery and
      // grid take.
      expect(sun + discharged + imported).toBeCloseTo(house + charged + exported, 6);
      // The charge is summed over 144 steps, so the tolerance allows for floating-point errors.
      expect(stored).toBeGreaterThanOrEqual(-1e-9);
      expect(stored).toBeLessThanOrEqual(BATTERY_KWH + 1e-9);
    }
    expect(energyOf(steps, 'sun')).toBeGreaterThan(2);
  }
});

test('the readings of an inverter differ between noon and night, and show the other sources', () => {
  const total = (readings: Record<string, string>, name: (place: number) => string) =>
    [1, 2, 3].reduce((sum, place) => sum + Number(readings[name(place)]), 0);
  const noon = inverterReadings(new Date('2026-06-21T12:00'));
  const night = inverterReadings(new Date('2026-06-21T02:00'));
  const sun = (place: number) => `pvInput${place}Power`;
  expect(total(noon, sun)).toBeGreaterThan(1000);
  expect(total(night, sun)).toBe(0);
  // Without sun there is no surplus to charge from, so the battery can only discharge or rest.
  expect(Number(night.batteryCurrent)).toBeLessThanOrEqual(0);
  expect(Number(noon.dailyProduction)).toBeGreaterThan(Number(night.dailyProduction));
});

test('an inverter’s statistics for today add up to the figures that it reports', () => {
  // A time within an hour also tests that the last record is a partial one.
  const now = new Date('2026-06-21T13:40');
  const today = { from: '2026-06-21', to: '2026-06-21', timezoneOffset: now.getTimezoneOffset() };
  const records = solarRecords(
    { since: now.getTime(), until: now.getTime() },
    { ...today, macAddress: 'a', aggregation: 'hour' },
  );
  expect(records.at(-1)?.date).toBe('2026-06-21T13:00');
  const { dailyProduction } = inverterReadings(now);
  // Zero digits allow a difference below 0.5, as both sides are rounded before they are compared.
  expect(sumOf(records, ({ pvTotalEnergy }) => pvTotalEnergy)).toBeCloseTo(Number(dailyProduction), 0);
});
