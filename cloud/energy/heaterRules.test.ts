import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { heatPumpWaterHeaters, waterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import type { Model } from '@/appliances/catalogue/Model';
import { createPerson } from '../accounts/Person';
import { Clock } from '../appliances/Clock';
import { Listeners } from '../appliances/Listeners';
import { Simulation } from '../appliances/Simulation';
import { createAppliance } from '../homes/createAppliance';
import { startOf } from '../schedules/plansOf';
import { heaterStart, isStoringHeat } from './heaterRules';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function home(model: Model) {
  const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });
  const heater = createAppliance(person, 0, { model }, new Listeners());
  return { heater, simulation: new Simulation(new Clock()) };
}

test('the sun heats the tank until it holds what the rule has asked for', () => {
  const { heater, simulation } = home(heatPumpWaterHeaters.usual);
  const { programName, parameters } = heaterStart(heater);
  simulation.execute(heater, startOf(programName, parameters)(heater));
  expect(isStoringHeat(heater)).toBe(true);
  expect(heater.status).toMatchObject({ tempSel: '65', compressorHeatingCurrentStatus: '1' });

  vi.runAllTimers();
  expect(isStoringHeat(heater)).toBe(false);
  expect(heater.status).toMatchObject({ temp: '65', waterLevel: '12', compressorHeatingCurrentStatus: '0' });
});

test('hygiene mode ends by itself once the tank has been hot', () => {
  const { heater, simulation } = home(waterHeaters.ub5);
  simulation.execute(heater, { commandName: 'startProgram', programName: 'PROGRAMS.WH.BPS' });
  vi.advanceTimersToNextTimer();
  expect(heater.status).toMatchObject({ machMode: '3', heatingStatus: '2' });
  vi.runAllTimers();
  expect(heater.status).toMatchObject({ machMode: '0', heatingStatus: '1', temp: '60' });
});
