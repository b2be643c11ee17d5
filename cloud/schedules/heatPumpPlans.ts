/*
 * Turns the active schedules of a person's heat pumps and tanks into plans. A schedule with `days`
 * becomes a weekly plan for each time slot of each day; any other becomes a pair of daily plans,
 * one for its start and one for its end. The pair works through `former`, which the start fills
 * and the end reads and empties. That map is keyed by the appliance object and lives outside the
 * functions, so plans built anew for the same object still find the entry.
 */
import { MINUTE_MS } from '@/app/core/durations';
import { heatPumpModes } from '@/screens/appliance-dashboard/dashboards/heat-pumps/model/heatPumpModes';
import { EnumFrequency } from '@/scheduling/model/frequency';
import {
  WEEK_DAYS,
  type GlobalSchedule,
  type HeatPumpSchedule,
  type WeeklySchedule,
} from '@/services/model/records/heatPump';
import type { Person } from '../accounts/Person';
import type { HomeAppliance, Status } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import { localMinute } from './homeClock';
import type { Plan } from './Plan';

/** A tank by itself follows schedules too. */
export const HEAT_PUMPS: readonly string[] = ['AW', 'WT'];

export const heatPumpSchedules = (macAddress = '') => `api/schedule/air-to-water/schedule/${macAddress}`;

export const heatPumpSchedulesOf = ({ records }: Person, macAddress?: string) =>
  records.list(heatPumpSchedules(macAddress)) as HeatPumpSchedule[];

type Change = (pump: HomeAppliance) => ReturnType<Plan['commandFor']>;

/** The pump keeps what it was told until the next time of a plan: no plan here ends by switching it off. */
const at = (
  pump: HomeAppliance,
  { timezone }: HeatPumpSchedule,
  start: string,
  more: Partial<Plan>,
  commandFor: Change,
) => ({
  timeZone: timezone,
  start,
  // Only a default: `more` is spread after it, and the daily plans bring their own.
  appliancesAt: () => [pump],
  finish() {},
  ...more,
  commandFor,
});

/** At the beginning of a slot the tank, or each room of the schedule, gets its temperature. */
function weeklyPlans(pump: HomeAppliance, schedule: WeeklySchedule): Plan[] {
  const rooms = (schedule.zones ?? []).flatMap((zones) => Object.values(zones)).flatMap((zone) => zone?.rooms ?? []);
  // A room with id 2 gives the parameter `tempSelTempCon2`, a tank gives `tempSelDhw`.
  const places = schedule.isWaterTank ? ['Dhw'] : rooms.map(({ id }) => `TempCon${id}`);
  return schedule.days.flatMap(({ day, timeSlots }) =>
    timeSlots.map(({ startTime, temperature }) => {
      const parameters: Status = Object.fromEntries(places.map((place) => [`tempSel${place}`, String(temperature)]));
      const weekly = { frequency: EnumFrequency.WEEKLY, days: [WEEK_DAYS.indexOf(day)] };
      return at(pump, schedule, startTime, weekly, () => ({ commandName: 'setParameters', parameters }));
    }),
  );
}

/** What pumps did before a schedule told them something else. */
const former = new WeakMap<HomeAppliance, Status>();

const start = (parameters: Status) => ({
  commandName: 'startProgram' as const,
  programName: heatPumpModes.find(({ machMode }) => machMode === parameters.machMode)?.programName,
  parameters,
});

/** Within its hours the pump runs the mode of the schedule, and then again what it ran before. */
function globalPlans(pump: HomeAppliance, schedule: GlobalSchedule) {
  const { period, once, timeSlots, timezone, command, intensity } = schedule;
  const [first, last] = once ? [once, once] : [period.startDate, period.endDate];
  // Empty and undefined values are left out, but the string '0' is truthy and stays. `onOffStatus`
  // comes after `command`, which therefore can't replace it.
  const orders: Status = Object.fromEntries(
    Object.entries({
      ...command,
      curveOffsetZ1: intensity?.zone1,
      curveOffsetZ2: intensity?.zone2,
      onOffStatus: '1',
    }).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
  function isInPeriod(minute: number) {
    // After the shift to local time the ISO text shows the local date, and dates in this form can
    // be compared as strings. The first and the last day both count.
    const today = new Date(localMinute({ timeZone: timezone }, minute) * MINUTE_MS).toISOString().slice(0, 10);
    return first.slice(0, 10) <= today && today <= last.slice(0, 10);
  }
  const daily = (isDue: () => boolean) => ({
    frequency: EnumFrequency.DAILY,
    appliancesAt: (minute: number) => (isInPeriod(minute) && isDue() ? [pump] : []),
  });
  const starts = at(
    pump,
    schedule,
    timeSlots.startTime,
    daily(() => true),
    () => {
      // Only parameters that `orders` is about to set are remembered, so the end sends back no
      // others.
      former.set(pump, Object.fromEntries(Object.entries(pump.status).filter(([name]) => name in orders)));
      return start(orders);
    },
  );
  // Due only if a start has left an entry. This is asked at the end time itself, not when the plan
  // is built.
  const ends = at(
    pump,
    schedule,
    timeSlots.endTime,
    daily(() => former.has(pump)),
    () => {
      const parameters = former.get(pump) ?? {};
      former.delete(pump);
      // A pump that was off just gets its old values back, with '0' for `onOffStatus`; otherwise
      // the program of its former `machMode` is started.
      return parameters.onOffStatus === '0' ? { commandName: 'setParameters', parameters } : start(parameters);
    },
  );
  return { starts, ends };
}

export const heatPumpPlansOf = ({ homes }: Pick<Cloud, 'homes'>, person: Person): Plan[] =>
  homes
    .of(person)
    .filter(({ record }) => HEAT_PUMPS.includes(record.applianceTypeName))
    .flatMap((pump) => {
      const schedules = heatPumpSchedulesOf(person, pump.macAddress).filter(({ active }) => active);
      // Say one schedule ends at 08:00 and another begins then. If the start came first, it would
      // overwrite the pump's single entry in `former`, and the end would then replay that entry
      // over the mode just begun.
      const ofPump = schedules.flatMap((schedule) => ('days' in schedule ? [] : [globalPlans(pump, schedule)]));
      return [
        // One may begin in the minute in which another is over.
        ...ofPump.map(({ ends }) => ends),
        ...ofPump.map(({ starts }) => starts),
        ...schedules.flatMap((schedule) => ('days' in schedule ? weeklyPlans(pump, schedule) : [])),
      ];
    });
