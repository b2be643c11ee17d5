/*
 * Turns the sleep, aroma and room schedules of a person's air purifiers into plans. Sleep and
 * aroma schedules each go through `weekly`, which makes one plan for the start and one for the
 * end. Rooms give reminders instead: their plans find no appliance, and all their work is done in
 * `finish`.
 */
import { parametersOfCustom } from '@/screens/appliance-dashboard/dashboards/climate/air-purifier/model/customDiffuser';
import { scheduledLevelOf } from '@/screens/appliance-dashboard/dashboards/climate/air-purifier/model/diffuserLevels';
import { runningModes } from '@/screens/appliance-dashboard/dashboards/climate/air-purifier/model/runningModes';
import { EnumFrequency } from '@/scheduling/model/frequency';
import type { NewPurifierSchedule, PurifierRoom, PurifierScheduleKind } from '@/services/model/records/purifier';
import type { Person } from '../accounts/Person';
import type { HomeAppliance, Status } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import { sendNotice } from '../notices/sendNotice';
import { MINUTES_OF_DAY, minutesOfTime, type Plan } from './Plan';

type KeptSchedule = NewPurifierSchedule & { timezoneOffset?: number };

const WEEK_MS = 7 * 24 * 3_600_000;

const scheduleAddress = (macAddress = '', kind = '') => `api/schedule/air-purifier/${macAddress}/${kind}`;
export const roomsAddress = (macAddress = '') => `api/schedule/qbrevia/${macAddress}`;

export const purifierScheduleOf = ({ records }: Person, macAddress: string | undefined, kind: PurifierScheduleKind) =>
  records.read(scheduleAddress(macAddress, kind)) as KeptSchedule | undefined;
export const roomsOf = ({ records }: Person, macAddress: string | undefined) =>
  records.list(roomsAddress(macAddress)) as PurifierRoom[];

/** The end is a plan of its own, since it doesn't switch the purifier off. */
function weekly(purifier: HomeAppliance, schedule: KeptSchedule, atStart: Status, atEnd: Status): Plan[] {
  // Both plans carry the offset saved with the schedule, so start and end are read by the same
  // clock.
  const { start, end, days, timezoneOffset } = schedule;
  const plan = (time: string, onDays: readonly number[], parameters: Status): Plan => ({
    start: time,
    days: onDays,
    timezoneOffset,
    frequency: EnumFrequency.WEEKLY,
    appliancesAt: () => [purifier],
    commandFor: () => ({ commandName: 'setParameters', parameters }),
    finish() {},
  });
  // An end earlier than its start belongs to the next day. From 22:00 to 06:00 on days 5 and 6,
  // the ends fall on days 6 and 0, as the remainder wraps the week around. Equal times stay on the
  // same day.
  const endDays = minutesOfTime(end) < minutesOfTime(start) ? days.map((day) => (day + 1) % 7) : days;
  // The start also switches the purifier on, whatever `atStart` holds.
  return [plan(start, days, { ...atStart, onOffStatus: '1' }), plan(end, endDays, atEnd)];
}

function sleepPlans(person: Person, purifier: HomeAppliance) {
  const schedule = purifierScheduleOf(person, purifier.macAddress, 'sleepMode');
  const { sleep, auto } = runningModes;
  return schedule ? weekly(purifier, schedule, { machMode: sleep.index }, { machMode: auto.index }) : [];
}

function aromaPlans(person: Person, purifier: HomeAppliance) {
  const schedule = purifierScheduleOf(person, purifier.macAddress, 'aromaDiffuser');
  const level = scheduledLevelOf(schedule?.scheduledMode);
  // No plans are made without a schedule, nor for a mode to which no level belongs.
  if (!schedule || !level) return [];
  // Adding a day before taking the remainder keeps sessions over midnight positive: from 23:00 to
  // 01:00 it's 60 - 1380 + 1440 = 120. From 08:00 to 09:30 it's 1530 % 1440 = 90.
  const minutes = (minutesOfTime(schedule.end) - minutesOfTime(schedule.start) + MINUTES_OF_DAY) % MINUTES_OF_DAY;
  // The order matters: custom values may replace the level's `aromaStatus`, but the time left is
  // always that of the schedule.
  const session = {
    aromaStatus: level.value,
    ...(schedule.custom && parametersOfCustom(schedule.custom)),
    aromaTimeLeft: String(minutes),
  };
  return weekly(purifier, schedule, session, { aromaStatus: '0' });
}

/** A reminder drives nothing. When it's due it tells the household, and moves on by a week. */
const reminderPlans = (cloud: Cloud, person: Person, purifier: HomeAppliance) =>
  roomsOf(person, purifier.macAddress)
    .filter(({ active }) => active)
    .map(({ id, date = '' }): Plan => ({
      start: '00:00',
      dateISOstart: date,
      frequency: EnumFrequency.ONCE,
      // With no appliances there is nothing to send a command to; `commandFor` is only there
      // because a plan has to have one.
      appliancesAt: () => [],
      commandFor: () => ({ commandName: 'setParameters' }),
      // The frequency is `ONCE`, yet the reminder comes back because its record gets a new date
      // here. That is counted from the stored date and not from now, so 2 March becomes 9 March
      // even if this runs late.
      finish() {
        person.records.merge(`${roomsAddress(purifier.macAddress)}/${id}`, {
          date: new Date(Date.parse(date) + WEEK_MS).toISOString(),
        });
        sendNotice(cloud, purifier, { type: 'SANITISING_REMINDER', title: 'NOTICES.SDA.SANITISING_TITLE' });
      },
    }));

export const purifierPlansOf = (cloud: Cloud, person: Person): Plan[] =>
  cloud.homes
    .of(person)
    .filter(({ record }) => record.applianceTypeName === 'AP')
    .flatMap((purifier) => [
      ...sleepPlans(person, purifier),
      ...aromaPlans(person, purifier),
      ...reminderPlans(cloud, person, purifier),
    ]);
