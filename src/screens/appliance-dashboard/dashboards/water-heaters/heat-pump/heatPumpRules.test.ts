/*
 * Checks the rules that turn a heater's reported strings into plans for its pages, and those plans
 * back into commands. Several tests go both ways, so that a value which nobody touched comes out
 * as the heater wrote it. The others cover what is refused, what is asked first and what is sent
 * along. Days are passed in or computed from today, and one test replaces the time zone of the
 * process.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { heatPumpWaterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import { isoDay } from '@/app/core/dates';
import type { AppDispatch } from '@/app/core/storeHandle';
import { timeZone } from '@/app/core/timeZone';
import { createKuvStore } from '@/app/shell/store';
import { appliances } from '@/appliances/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { filterProgramsList } from '@/scheduling/model/programLists';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { heaterModesOf } from '../model/heaterModes';
import { sendMode } from '../sendMode';
import { ecoParameters, ecoPlanOf, ecoProblem } from './model/ecoPlan';
import { holidayOf, holidayProblem, holidayQuestion, holidaySections, noHoliday } from './model/holiday';
import { solarOptions, solarPlanOf, solarTemperature } from './model/solarPlan';
import { sterilisationCommand, sterilisationOf, sterilisationProblem } from './model/sterilisation';

// The last test sets TZ for the whole process. Without this reset, its zone would still apply to
// whatever runs next.
afterEach(() => void vi.unstubAllEnvs());

test('eco times are written back as they were read, and slots that are gone are cleared', () => {
  // The days are a hexadecimal bit mask: 1F is 11111 in binary, so bits 0 to 4 give the days 0 to
  // 4. The second slot runs from 00:00 to 00:00, which counts as empty, so the first list has one
  // entry. The opp2 times belong to the remaining days.
  const reported = {
    opp1EcoDays: '1F',
    opp1EcoStartTime1: '12:00',
    opp1EcoEndTime1: '16:00',
    opp1EcoStartTime2: '00:00',
    opp1EcoEndTime2: '00:00',
    opp2EcoStartTime1: '08:30',
    opp2EcoEndTime1: '10:00',
  };
  const plan = ecoPlanOf(reported);
  expect(plan).toMatchObject({
    days: [0, 1, 2, 3, 4],
    slots: { 1: [{ start: '12:00', end: '16:00' }], 2: [{ start: '08:30', end: '10:00' }] },
  });
  // The empty second slot has to come back as 00:00 too, though the plan has no entry for it.
  expect(ecoParameters(plan, {})).toMatchObject(reported);
  // A removed slot must be sent as 00:00 to 00:00. Leaving its names out of the command would fail
  // here.
  const without = { ...plan, slots: { ...plan.slots, 2: [] } };
  expect(ecoParameters(without, {})).toMatchObject({ opp2EcoStartTime1: '00:00', opp2EcoEndTime1: '00:00' });
});

// Compares the exact set of names for each model, so a time that the model lacks fails as well as
// one that is left out. Even a plan from an empty report must yield them all, since empty slots
// are written too. Sorting makes the order irrelevant.
test.each(Object.values(heatPumpWaterHeaters))('$modelName gets the times that it has', ({ modelName, settings }) => {
  const times = Object.keys(settings).filter((name) => name.startsWith('opp'));
  expect(Object.keys(ecoParameters(ecoPlanOf({}), { modelName })).sort()).toEqual(times.sort());
});

// The two lists come from different functions, and neither may contain the holiday program, as it
// can't start without dates. The order of the names counts too.
test.each(Object.values(heatPumpWaterHeaters))('$modelName offers no holiday without dates', ({ programs, record }) => {
  const commands = { startProgram: programs({}) };
  const names = ['PROGRAMS.HW.AUTO', 'PROGRAMS.HW.ECO', 'PROGRAMS.HW.ELEC'];
  expect(heaterModesOf('HW', commands).map(({ programName }) => programName)).toEqual(names);
  expect(filterProgramsList(commands, false, record).map(({ programName }) => programName)).toEqual(names);
});

// As bit masks, 15 is 10101 and means the days 0, 2 and 4, 41 is 1000001 and means 0 and 6, and 00
// means no day. Each leaves other days over, so the opp2 times have to survive as well.
test.each(['15', '41', '00'])(
  'times that were set at the heater for the days %s outlive a change of the mode',
  (days) => {
    const reported = { opp1EcoDays: days, opp1EcoStartTime1: '12:00', opp1EcoEndTime1: '16:00' };
    const others = { opp2EcoStartTime1: '22:00', opp2EcoEndTime1: '23:00' };
    expect(ecoParameters(ecoPlanOf({ ...reported, ...others }), {})).toMatchObject({ ...reported, ...others });
  },
);

// An empty report gives a plan for every day. The slot for other days is then written as 00:00,
// and as it doesn't count, the plan has no slot at all and is refused. With the days 0 and 1 there
// are other days again, and 08:30 is written.
test('times for other days count only while there are other days', () => {
  const slots = { 1: [], 2: [{ start: '08:30', end: '10:00' }] };
  const everyDay = { ...ecoPlanOf({}), slots };
  expect(ecoParameters(everyDay, {}).opp2EcoStartTime1).toBe('00:00');
  expect(ecoProblem(everyDay, true)).toBe('HPWH.MODE_SETTINGS.SLOT_MISSING');
  expect(ecoParameters({ ...everyDay, days: [0, 1] }, {}).opp2EcoStartTime1).toBe('08:30');
});

// The second argument decides whether a plan without slots is a problem. A start at midnight is
// refused even when it is false, because 00:00 is also how an empty slot is written.
test('an eco plan that the heater would misread is refused', () => {
  const plan = ecoPlanOf({});
  const atMidnight = { ...plan, slots: { 1: [{ start: '00:00', end: '06:00' }], 2: [] } };
  expect([ecoProblem(plan, false), ecoProblem(plan, true), ecoProblem(atMidnight, false)]).toEqual([
    undefined,
    'HPWH.MODE_SETTINGS.SLOT_MISSING',
    'HPWH.MODE_SETTINGS.STARTS_AT_MIDNIGHT',
  ]);
});

test('sterilisation goes on with time and rhythm only, and off with what the heater had', () => {
  // The heater writes 7:0 for seven o'clock, which the page needs as 07:00. The interval that it
  // doesn't report becomes an empty string.
  const reported = { sterilizationStatus: '0', sterilizationTime: '7:0', sterilizationTempSel: '65' };
  const known = sterilisationOf(reported);
  expect(known).toMatchObject({ sterilizationTime: '07:00', sterilizationInterval: '' });
  const on = { ...known, sterilizationStatus: '1', sterilizationTime: '14:15' };
  expect(sterilisationProblem(on)).toBe('HPWH.OPTION_SETTINGS.FREQUENCY_MISSING');
  // Time and interval are both empty here, and the time is named first.
  expect(sterilisationProblem({ ...on, sterilizationTime: '' })).toBe('HPWH.OPTION_SETTINGS.TIME_MISSING');
  // A time that means the same as the reported one goes back in the heater's own spelling.
  expect(sterilisationCommand({ ...on, sterilizationTime: '07:00' }, reported).sterilizationTime).toBe('7:0');
  // Switching off drops the 14:15 from the draft and sends exactly what was reported, without an
  // interval.
  expect(sterilisationCommand({ ...on, sterilizationStatus: '0' }, reported)).toEqual(reported);
});

test('a holiday has two dates, at least a night apart, and is over on its last day', () => {
  const values = { machMode: '4', vacStartDate: '2026-03-01', vacEndDate: '2026-03-09' };
  // The holiday counts as set before its first day and up to the day before its end. On 9 March,
  // the end date itself, it is over.
  const stateOn = (day: string) => holidayOf(values, day).holiday;
  expect(['2026-02-20', '2026-03-08', '2026-03-09'].map(stateOn)).toEqual(['1', '1', '0']);
  // A heater may keep its mode until the first day.
  const inOtherMode = (day: string) => holidayOf({ ...values, machMode: '1' }, day).holiday;
  // In another mode the holiday still counts before 1 March. From then on, the other mode means
  // that it has ended.
  expect(['2026-02-20', '2026-03-02'].map(inOtherMode)).toEqual(['1', '0']);
  const chosen = holidayOf(values, '2026-03-02');
  expect(holidayProblem({ ...chosen, vacEndDate: '' })).toBe('HPWH.VAC_MODE.DATES_MISSING');
  // This row sets the first day, and `also` returns what else changes with it. A start on 9 March
  // leaves no night before the end on 9 March, so the end is cleared. A start on 8 March leaves
  // one night, and the end stays.
  const start = holidaySections[1]!.rows[0]!;
  expect(start.also?.('2026-03-09', chosen)).toEqual({ vacEndDate: '' });
  expect(start.also?.('2026-03-08', chosen)).toEqual({});
});

test('a holiday asks first while an energy plan would heat the water, or may', () => {
  // Takes the third part of the description's key, or undefined if no question is asked. The
  // results are in the order on, unread, off.
  const described = (holiday: string) =>
    (['on', 'unread', 'off'] as const).map(
      (plan) => holidayQuestion({ ...holidayOf({}), holiday }, plan)?.description.split('.')[2],
    );
  expect(described('1')).toEqual(['ENDS_PLAN', 'PLAN_UNREAD', undefined]);
  expect(described('0')).toEqual([undefined, undefined, undefined]);
});

test('another mode on the first day of a holiday ends it, as the heater may not have begun it yet', () => {
  const store = createKuvStore();
  store.register([appliances]);
  // The holiday starts today while the heater reports another mode, so it may be about to begin.
  // The end lies far ahead to keep the test valid.
  const reported = { machMode: '3', vacStartDate: isoDay(Date.now()), vacEndDate: '2090-07-14' };
  const parameters = Object.fromEntries(
    Object.entries(reported).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
  const heater = { ...heatPumpWaterHeaters.usual.record, macAddress: 'a', lastShadow: { parameters } };
  store.dispatch(appliancesSlice.actions.storeAppliances([heater]));
  // The thunk runs against the real state but a mocked dispatch, so its request can be inspected
  // without being sent.
  const dispatch = vi.fn<AppDispatch>();
  sendMode('a', { programName: undefined, more: { machMode: '1' } })(dispatch, store.getState, undefined);
  // The caller asks for the mode alone, and the values that clear the holiday have to be added.
  // The parameters are compared exactly, so a surplus one fails.
  const sent = { machMode: '1', ...noHoliday };
  const request = expect.objectContaining({ sendCommandPayload: expect.objectContaining({ parameters: sent }) });
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: expect.objectContaining({ request }) }));
});

test('a solar plan keeps its days, hours and temperature on the way to its service and back', () => {
  const heater = { macAddress: 'a', applianceTypeName: 'HW' } as const;
  const plan = { ...solarPlanOf(undefined), frequency: 'weekly', days: [0, 2] };
  const wish = { plan, programName: 'PROGRAMS.HW.ECO', temperature: 52 };
  const setupStart = { parameters: { machMode: '1', tempSel: '60' } };
  const options = solarOptions(heater, { macAddress: 'a', scheduledCommand: { setupStart } }, wish, 'EDISON');
  expect(options.scheduledCommand).toMatchObject({ command: 'HWCommandtBD', days: [0, 2], isActive: true });
  // The mode of an earlier plan would heat with the wrong program.
  expect(options.scheduledCommand).toHaveProperty('setUpStart.parameters', { tempSel: '52' });
  // The temperature goes in as the number 52, is stored as the string '52' and is read back as a
  // number.
  expect(solarTemperature(options)).toBe(52);
  // The general page for plans changes it too.
  const changed = smartGridOptionsOf(heater, options, { temperature: 60 }, 'EDISON', true).scheduledCommand;
  // The earlier options name no zone, so the phone's is expected, in both fields.
  const timezone = timeZone();
  expect(changed).toMatchObject({ command: 'HWCommandtBD', groupId: 'general', timezone, timezoneOffset: timezone });
  expect(changed).toHaveProperty('setUpStart.parameters.tempSel', '60');
  expect(solarPlanOf(options)).toMatchObject({ frequency: 'weekly', days: [0, 2] });
});

test.each(['America/New_York', 'Europe/London', 'Europe/Rome'])(
  'a solar plan for one day has the hours of the heater’s home, also when it is changed in %s',
  (zone) => {
    const heater = { macAddress: 'a', applianceTypeName: 'HW' } as const;
    const timeFrame = { start: '15:00', end: '17:00' };
    const plan = { ...solarPlanOf(undefined), frequency: 'once', timeSmartGrid: { allDay: false, timeFrame } };
    const known = { macAddress: 'a', scheduledCommand: { timezone: 'Europe/Rome' } };
    // The phone's zone must not matter. In December Rome is an hour ahead of UTC, so 15:00 there
    // is 14:00Z, whereas 15:00 in New York would be 20:00Z.
    vi.stubEnv('TZ', zone);
    // This is 13:00 in Rome, so the window from 15:00 is still ahead on the same day.
    const now = new Date('2026-12-28T12:00Z');
    const wish = { plan, programName: 'PROGRAMS.HW.ECO', temperature: 52 };
    expect(solarOptions(heater, known, wish, 'EDISON', now).scheduledCommand).toMatchObject({
      dateISOstart: '2026-12-28T14:00:00.000Z',
      dateISOend: '2026-12-28T16:00:00.000Z',
      timezone: 'Europe/Rome',
    });
  },
);
