/*
 * Tests the timed modes of a heat pump water heater: sterilisation, eco slots and holidays. Each
 * test builds a fresh heater and simulation with `home`, gives a command, and then moves the fake
 * clock to check the status before and after the set moment. The fake timers must be in place
 * before `home` runs, because the simulation has to start on the faked time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MINUTE_MS } from '@/app/core/durations';
import { heatPumpWaterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import { createPerson } from '../accounts/Person';
import { Clock } from '../appliances/Clock';
import { Listeners } from '../appliances/Listeners';
import { Simulation } from '../appliances/Simulation';
import { createAppliance } from '../homes/createAppliance';

/** A Sunday. */
beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-03-08T01:50') }));
afterEach(() => void vi.useRealTimers());

function home() {
  const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });
  const heater = createAppliance(person, 0, { model: heatPumpWaterHeaters.usual }, new Listeners());
  const simulation = new Simulation(new Clock());
  return { heater, simulation };
}

// Interval 2 stands for once a week on Sunday, the day on which the fake clock starts.
test('a heater sterilises at its time, and goes back to its usual temperature', () => {
  const { heater, simulation } = home();
  simulation.set(heater, {
    temp: '55',
    sterilizationStatus: '1',
    sterilizationTime: '2:0',
    sterilizationInterval: '2',
  });
  // The clock now shows 01:58, two minutes too early.
  vi.advanceTimersByTime(8 * MINUTE_MS);
  expect(heater.status.sterilizationCurrentStatus).toBe('0');
  // At 02:03 the start has happened, as it's allowed within five minutes of the set time.
  vi.advanceTimersByTime(5 * MINUTE_MS);
  expect(heater.status).toMatchObject({ sterilizationCurrentStatus: '1', compressorHeatingCurrentStatus: '1' });
  vi.advanceTimersByTime(60 * MINUTE_MS);
  // Only the current run ends. The setting stays on for the next week, whereas interval 1 would
  // switch it off.
  expect(heater.status).toMatchObject({ sterilizationCurrentStatus: '0', sterilizationStatus: '1' });
  expect(Number(heater.status.temp)).toBeGreaterThan(60);
});

test('eco mode heats within its slots', () => {
  const { heater, simulation } = home();
  simulation.set(heater, { machMode: '2', temp: '45', opp1EcoStartTime1: '02:30', opp1EcoEndTime1: '04:00' });
  expect(heater.status.compressorHeatingCurrentStatus).toBe('0');
  // This leads from 01:50 to 02:35, inside the slot that opens at 02:30.
  vi.advanceTimersByTime(45 * MINUTE_MS);
  expect(heater.status.compressorHeatingCurrentStatus).toBe('1');
});

test('a heater keeps its mode and its temperature until its holiday begins', () => {
  const { heater, simulation } = home();
  const parameters = { machMode: '4', tempSel: '35', vacStartDate: '2026-03-09', vacEndDate: '2026-03-20' };
  simulation.execute(heater, { commandName: 'startProgram', programName: 'PROGRAMS.HW.VAC', parameters });
  // The dates are stored at once, but the mode and the temperature sent with them are held back.
  expect(heater.status).toMatchObject({ machMode: '1', tempSel: '55', vacStartDate: '2026-03-09' });
  // Setting the system time fires no timers, so the two minutes after it are needed for a drift to
  // notice the new date.
  vi.setSystemTime(new Date('2026-03-09T00:01'));
  vi.advanceTimersByTime(2 * MINUTE_MS);
  expect(heater.status).toMatchObject({ machMode: '4', tempSel: '35' });
});
