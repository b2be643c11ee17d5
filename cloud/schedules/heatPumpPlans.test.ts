/*
 * Tests that heat pump schedules take over from each other and afterwards restore what the pump
 * did before. `home` stores the schedules as a person's records and returns `at`, which carries
 * out whatever is due at one moment and reads the pump's status. The pump keeps its state between
 * calls, so the order of the `at` calls is part of each test.
 */
import { expect, test } from 'vitest';
import { heatPumps } from '@/appliances/catalogue/families/heatPumps';
import type { GlobalSchedule } from '@/services/model/records/heatPump';
import { createPerson } from '../accounts/Person';
import { Clock } from '../appliances/Clock';
import { Listeners } from '../appliances/Listeners';
import { Simulation } from '../appliances/Simulation';
import { createAppliance } from '../homes/createAppliance';
import { heatPumpPlansOf, heatPumpSchedules } from './heatPumpPlans';
import { minuteOf, startsAt } from './Plan';

/**
 * The given schedule is spread last, so a test can override the defaults, such as the period of
 * two days.
 */
function home(...schedules: Partial<GlobalSchedule>[]) {
  const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });
  const pump = createAppliance(person, 0, { model: heatPumps.twoZones }, new Listeners());
  const simulation = new Simulation(new Clock());
  for (const [SK, schedule] of schedules.entries())
    person.records.replace(`${heatPumpSchedules(pump.macAddress)}/${SK}`, {
      active: true,
      timezone: 'Europe/Berlin',
      period: { startDate: '2026-03-10', endDate: '2026-03-11' },
      ...schedule,
    });
  // The offset +01:00 is Berlin's winter time, which still applies on these dates in March. Only
  // starts are looked for, so the return to the former mode has to come as a plan that starts when
  // the run ends.
  const at = (time: string) => {
    const minute = minuteOf(`${time}+01:00`);
    const plans = heatPumpPlansOf({ homes: { of: () => [pump] } as never }, person);
    for (const plan of plans.filter((times) => startsAt(times, minute)))
      for (const appliance of plan.appliancesAt(minute)) simulation.execute(appliance, plan.commandFor(appliance));
    const { machMode, onOffStatus, tempSelZ1, curveOffsetZ1 } = pump.status;
    return [machMode, onOffStatus, tempSelZ1, curveOffsetZ1];
  };
  return { pump, simulation, at };
}

const cooling: Partial<GlobalSchedule> = {
  timeSlots: { startTime: '10:00', endTime: '12:00' },
  command: { machMode: '1', tempSelZ1: '24' },
  intensity: { zone1: '-2', zone2: '' },
};
const water: Partial<GlobalSchedule> = {
  timeSlots: { startTime: '08:00', endTime: '10:00' },
  command: { machMode: '3', tempSelDhw: '55' },
};

test('one schedule follows another, and then the pump returns to its former mode', () => {
  const { at } = home(cooling, water);
  // Mode, power, temperature and curve offset of zone 1, in the order that `at` returns them.
  const before = ['8', '1', '21', '0'];
  expect(at('2026-03-09T08:00')).toEqual(before);
  expect(at('2026-03-10T08:00')).toEqual(['3', '1', '21', '0']);
  // The water run ends in the minute in which cooling starts, and its return to the former mode
  // must not undo the cooling.
  expect(at('2026-03-10T10:00')).toEqual(['1', '1', '24', '-2']);
  expect(at('2026-03-10T12:00')).toEqual(before);
  expect(at('2026-03-12T08:00')).toEqual(before);
});

test('a pump that was off is off again, and the end of a run that never began changes nothing', () => {
  const { pump, simulation, at } = home(cooling);
  simulation.execute(pump, { commandName: 'setParameters', parameters: { onOffStatus: '0' } });
  // The run of 10:00 was never carried out, so its end must leave the pump off.
  expect(at('2026-03-10T12:00')[1]).toBe('0');
  // The command doesn't mention `onOffStatus`, yet the start has to switch the pump on.
  expect(at('2026-03-11T10:00')[1]).toBe('1');
  expect(at('2026-03-11T12:00')).toEqual(['8', '0', '21', '0']);
});
