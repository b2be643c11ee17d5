/*
 * Runs the heater rules against simulated water heaters: heating the tank in advance, giving back
 * the heater's own target, and leaving heaters alone that are off or on holiday. It also covers a
 * hygiene program that ends by itself. Commands go through the simulation, whose progress hangs on
 * timers, so the tests move a fake clock instead of waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { heatPumpWaterHeaters, waterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import type { Model } from '@/appliances/catalogue/Model';
import { createPerson } from '../accounts/Person';
import { Clock } from '../appliances/Clock';
import { Listeners } from '../appliances/Listeners';
import { Simulation } from '../appliances/Simulation';
import { createAppliance } from '../homes/createAppliance';
import { canStoreHeat, endStoring, hasRuleTemperature, isStoringHeat, storeHeat } from './heaterRules';

// Has to come before a simulation is created or a command executed, so that their timers are the
// fake ones.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Each call makes a new heater. The rules remember former targets per heater object, so nothing
 * carries over from another test.
 */
function home(model: Model) {
  const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });
  const heater = createAppliance(person, 0, { model }, new Listeners());
  return { heater, simulation: new Simulation(new Clock()) };
}

test('the sun heats the tank for a while, and then the heater has its own temperature again', () => {
  const { heater, simulation } = home(heatPumpWaterHeaters.usual);
  // `storeHeat` notes the present target while the command is being made, before `execute`
  // overwrites it with 65.
  simulation.execute(heater, storeHeat(heater));
  expect(isStoringHeat(heater)).toBe(true);
  expect(heater.status).toMatchObject({ tempSel: '65', compressorHeatingCurrentStatus: '1' });

  vi.runAllTimers();
  // The water has reached 65, so it's no longer below the target, although the target itself is
  // still the rule's.
  expect(isStoringHeat(heater)).toBe(false);
  expect(heater.status).toMatchObject({ temp: '65', waterLevel: '12', compressorHeatingCurrentStatus: '0' });

  expect(hasRuleTemperature(heater)).toBe(true);
  // Brings back the 55 noted at the start and forgets it, so the rule no longer counts as being in
  // force.
  simulation.execute(heater, endStoring(heater));
  expect(heater.status).toMatchObject({ tempSel: '55' });
  expect(hasRuleTemperature(heater)).toBe(false);
});

test('the sun doesn’t heat the water of a heater that is off or on holiday', () => {
  const { heater } = home(heatPumpWaterHeaters.usual);
  expect(canStoreHeat(heater)).toBe(true);
  heater.change({ machMode: '4' });
  expect(canStoreHeat(heater)).toBe(false);
  // Leaves holiday mode as well, so that only the switched-off state can explain the result.
  heater.change({ machMode: '1', onOffStatus: '0' });
  expect(canStoreHeat(heater)).toBe(false);
});

test('hygiene mode ends by itself once the tank has been hot', () => {
  const { heater, simulation } = home(waterHeaters.ub5);
  simulation.execute(heater, { commandName: 'startProgram', programName: 'PROGRAMS.WH.BPS' });
  // Fires just the first timer, to see the heater while it's still in hygiene mode.
  vi.advanceTimersToNextTimer();
  expect(heater.status).toMatchObject({ machMode: '3', heatingStatus: '2' });
  vi.runAllTimers();
  expect(heater.status).toMatchObject({ machMode: '0', heatingStatus: '1', temp: '60' });
});
