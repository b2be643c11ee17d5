/*
 * Checks the simulation together with real appliances, listeners and a clock on fake timers, so
 * that whole programs pass instantly. One test follows cycles to their end, the other repeats a
 * start during a program.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { microwaves, ovens } from '@/appliances/catalogue/families/ovens';
import { createPerson } from '../accounts/Person';
import { createAppliance } from '../homes/createAppliance';
import { Clock } from './Clock';
import { Listeners } from './Listeners';
import { Simulation } from './Simulation';

// Both tests replace the global timers, and the first also silences `console.error`; neither may
// carry over to the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });

test('listeners are called once at the end of each cycle, even after one that throws', () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const ends: string[] = [];
  const listeners = new Listeners();
  listeners.add({
    cycleEnded() {
      throw new Error('broken');
    },
  });
  // Added after the listener that throws, so it hears of an end only if `tell` carries on after an
  // error.
  listeners.add({ cycleEnded: (_, { programName }, how) => ends.push(`${programName} ${how}`) });
  const dishwasher = createAppliance(person, 0, { model: dishwashers.q36 }, listeners);
  const simulation = new Simulation(new Clock());

  simulation.execute(dishwasher, { commandName: 'startProgram', programName: 'PROGRAMS.DW.ECO' });
  simulation.execute(dishwasher, { commandName: 'stopProgram' });
  simulation.execute(dishwasher, { commandName: 'startProgram', programName: 'PROGRAMS.DW.PREWASH' });
  // Each simulated minute sets the timer for the next, so this runs until the second program has
  // ended and the appliance is ready again. The stopped program must not add another entry.
  vi.runAllTimers();
  expect(ends).toEqual(['PROGRAMS.DW.ECO stopped', 'PROGRAMS.DW.PREWASH completed']);
});

test.each([
  ['a microwave starts over', microwaves.combi, 'PROGRAMS.MW.MICROWAVE', undefined],
  ['an oven has to be stopped first', ovens.vision, 'PROGRAMS.OV.FAN', 'WRONG_STATE'],
])('while it runs, %s', (_, model, programName, obstacle) => {
  vi.useFakeTimers();
  const appliance = createAppliance(person, 0, { model }, new Listeners());
  const simulation = new Simulation(new Clock());
  // A delay of zero makes the program run immediately instead of being scheduled.
  const start = { commandName: 'startProgram', programName, parameters: { delayTime: '0' } } as const;
  expect(simulation.obstacleTo(appliance, start)).toBeUndefined();
  simulation.execute(appliance, start);
  expect(simulation.obstacleTo(appliance, start)).toBe(obstacle);
});
