/*
 * Checks, for nine kinds of plans, that one made in New York keeps its time zone when it is opened
 * and saved on a phone in Rome. Most rows turn a stored plan into a form and the form back into
 * what is sent, once untouched and once with the phone's zone put into the form. The table holds
 * the expected result of both, and the single test body runs every row under a Roman clock. Some
 * kinds store the zone as an offset and others as a name, so the rows differ in the field that
 * they replace.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { formOfScenario, scenarioOfForm } from '@/screens/appliance-dashboard/dashboards/energy/model/acScenario';
import { recordOfDraft } from '@/screens/appliance-dashboard/dashboards/heat-pumps/schedules/model/globalSchedule';
import {
  emptyForm,
  formOfSchedule,
  getPayload,
} from '@/screens/appliance-dashboard/dashboards/heat-pumps/schedules/model/weeklyForm';
import {
  formOf,
  scheduledProgramOf,
} from '@/screens/appliance-dashboard/dashboards/robot/schedule/model/RobotSchedule';
import {
  solarOptions,
  solarPlanOf,
} from '@/screens/appliance-dashboard/dashboards/water-heaters/heat-pump/model/solarPlan';
import { acScheduleOfForm, groupScheduleOfForm } from '../model/acPayloads';
import { formOfPlan } from '../smart-energy/model/planForm';
import { smartGridOptionsOf } from '../smart-energy/model/setSmartGridOptionsFunction';
import { formOfAcSchedule, formOfGroupSchedule, formOfItem } from './model/loadForm';
import { scheduledProgramOfForm } from './model/programForm';

// The stubbed TZ belongs to the process, so it would otherwise stay in force for later tests.
afterEach(() => void vi.unstubAllEnvs());

/**
 * Noon in UTC is 07:00 in New York and 13:00 in Rome, so the start times used below are still
 * ahead on the same day in both cities.
 */
const now = new Date('2026-12-28T12:00Z');
/**
 * Offsets are UTC minus local time in minutes, as getTimezoneOffset gives them: five hours behind
 * UTC is 300, one hour ahead is -60. Both are winter values, which fits the date above.
 */
const newYork = { offset: 300, name: 'America/New_York' };
const rome = { offset: -60, name: 'Europe/Rome' };
type Zone = typeof rome;

/**
 * The same 18:00 means two moments: 18:00 plus 300 minutes is 23:00 UTC, while 18:00 minus 60
 * minutes is 17:00 UTC. The expected dateISOstart values show whether the zone was really applied
 * or merely copied.
 */
const daily = { frequency: 'daily', start: '18:00', timezoneOffset: newYork.offset };
const unit = { macAddress: 'a', applianceTypeName: 'AC' } as const;
/**
 * Its start of 15:00 becomes 20:00 UTC with the offset of New York and 14:00 UTC with that of
 * Rome.
 */
const plan = {
  macAddress: 'a',
  startAfter: '15:00',
  startBefore: '17:00',
  scheduledCommand: { frequency: 'once', timezoneOffset: newYork.offset },
};
/**
 * The same plan with the zone as a name, for the kind that doesn't work with offsets.
 */
const solarPlan = { ...plan, scheduledCommand: { frequency: 'once', timezone: newYork.name } };
/**
 * Built by the same function that the test exercises, so the stored week has the shape that the
 * form reads back.
 */
const week = getPayload({ ...emptyForm, timezone: newYork.name }, {});
/**
 * This one is already a draft and goes to recordOfDraft directly, without a form being loaded
 * first.
 */
const season = {
  name: 'Winter',
  period: { startDate: '2026-12-01', endDate: '2027-02-28' },
  command: { machMode: '2' },
  timeSlots: { startTime: '06:00', endTime: '08:00' },
  timezone: newYork.name,
};

/** What is sent for a plan from New York after its form got a time zone. */
test.each<[string, (chosen?: Zone) => object | undefined, former: object, present: object]>([
  [
    'an air conditioner’s schedule',
    (zone) => acScheduleOfForm({ ...formOfAcSchedule(daily), ...(zone && { timezoneOffset: zone.offset }) }, now),
    { timezoneOffset: 300, dateISOstart: '2026-12-28T23:00:00.000Z' },
    { timezoneOffset: -60, dateISOstart: '2026-12-28T17:00:00.000Z' },
  ],
  [
    'a group’s schedule',
    (zone) =>
      groupScheduleOfForm({ ...formOfGroupSchedule(daily), ...(zone && { timezoneOffset: zone.offset }) }, 'g', now),
    { timezoneOffset: 300, dateISOstart: '2026-12-28T23:00:00.000Z' },
    { timezoneOffset: -60, dateISOstart: '2026-12-28T17:00:00.000Z' },
  ],
  [
    'a water heater’s schedule',
    (zone) =>
      scheduledProgramOfForm({ ...formOfItem(daily), ...(zone && { timezoneOffset: zone.offset }) }, 'WH', false),
    { timezoneOffset: 300 },
    { timezoneOffset: -60 },
  ],
  [
    'a robot’s schedule',
    (zone) => scheduledProgramOf({ ...formOf(daily), ...(zone && { timezoneOffset: zone.offset }) }),
    { timezoneOffset: 300 },
    { timezoneOffset: -60 },
  ],
  [
    'an air conditioner’s solar scenario',
    (zone) => scenarioOfForm({ ...formOfScenario(daily), ...(zone && { timezoneOffset: zone.offset }) }, 'AC', {}, now),
    { timezoneOffset: 300 },
    { timezoneOffset: -60 },
  ],
  [
    'an energy plan',
    (zone) => {
      // Without a chosen zone the spread adds nothing, so the form keeps what it read from the
      // plan.
      const form = { ...formOfPlan(plan), ...(zone && { timezoneOffset: zone.offset }) };
      return smartGridOptionsOf(unit, plan, form, 'EDF', true, now).scheduledCommand;
    },
    { timezoneOffset: 300, dateISOstart: '2026-12-28T20:00:00.000Z' },
    { timezoneOffset: -60, dateISOstart: '2026-12-28T14:00:00.000Z' },
  ],
  [
    'a heat-pump water heater’s plan',
    (zone) => {
      // Here the chosen zone replaces the name, and the start must still be computed from it.
      const times = { ...solarPlanOf(solarPlan), ...(zone && { timezone: zone.name }) };
      const wish = { plan: times, programName: 'ECO', temperature: 50 };
      return solarOptions(unit, solarPlan, wish, 'EDF', now).scheduledCommand;
    },
    { timezone: newYork.name, dateISOstart: '2026-12-28T20:00:00.000Z' },
    { timezone: rome.name, dateISOstart: '2026-12-28T14:00:00.000Z' },
  ],
  [
    'a heat pump’s week',
    (zone) => getPayload({ ...formOfSchedule(week), ...(zone && { timezone: zone.name }) }, { stored: week }),
    { timezone: newYork.name },
    { timezone: rome.name },
  ],
  [
    'a heat pump’s season',
    (zone) => recordOfDraft({ ...season, ...(zone && { timezone: zone.name }) }),
    { timezone: newYork.name },
    { timezone: rome.name },
  ],
])('%s from New York keeps its time zone, unless its person chooses that of the phone', (_, sent, former, present) => {
  // The phone is in Rome for both calls. If a form fell back on the device's zone, the first
  // expectation would fail.
  vi.stubEnv('TZ', rome.name);
  // Only the listed fields are compared, so a row can leave out the start where just the zone
  // matters.
  expect(sent()).toMatchObject(former);
  expect(sent(rome)).toMatchObject(present);
});
