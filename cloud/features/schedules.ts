/*
 * Keeps people's schedules in their records and turns them into one agenda. The cron handlers
 * create, replace, list and delete programs, timers and reminders, a second set of handlers reads
 * and writes holiday mode, and the dashboard modules read the same records. The agenda gets a
 * callback that gathers the plans of all people from those records, so a handler changes what will
 * run by writing a record and never calls the agenda. The clock controls read the agenda's time or
 * skip it forwards, and lived-in homes are furnished with resting schedules.
 */
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { cronDemoAnswers } from '@/services/clients/CronDemoAnswers';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import { reminderAddress } from '../api/reminderAddress';
import { energyPlansOf } from '../energy/energyPlansOf';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { Agenda } from '../schedules/Agenda';
import { firstPrograms, firstUnitSchedule } from '../schedules/firstSchedules';
import { heatPumpPlansOf } from '../schedules/heatPumpPlans';
import { zoneOf } from '../schedules/homeClock';
import {
  GROUP_SCHEDULES,
  groupSchedulesOf,
  holidayAddress,
  holidayOf,
  PROGRAMS,
  programsOf,
  UNIT_SCHEDULES,
  unitSchedulesOf,
} from '../schedules/keptSchedules';
import { minuteOf } from '../schedules/Plan';
import { plansOf } from '../schedules/plansOf';
import { purifierPlansOf } from '../schedules/purifierPlans';

const MINUTES_OF_DAY = 24 * 60;
/**
 * In minutes: 366 × 1440 = 527040, so a skip over a whole leap year is still accepted.
 */
const LONGEST_SKIP = 366 * MINUTES_OF_DAY;

function schedulesOfUnit(person: Person, macAddress?: string) {
  // The list is split by a flag instead of being kept in two places, so a schedule changes lists
  // when a replacement changes its `maintenance`.
  const own = unitSchedulesOf(person).filter((schedule) => schedule.macAddress === macAddress);
  return {
    scheduledPrograms: own.filter(({ maintenance }) => !maintenance),
    scheduledProgramsMaintenance: own.filter(({ maintenance }) => maintenance),
  };
}

function schedulesOfGroup(person: Person, groupId?: string) {
  const own = groupSchedulesOf(person).filter((schedule) => schedule.groupId === groupId);
  return {
    scheduledGroupPrograms: own.filter(({ scheduleEnd }) => !scheduleEnd),
    scheduledGroupProgramEnd: own.filter(({ scheduleEnd }) => scheduleEnd),
  };
}

/** A unit or a group has one end timer at most, which is kept under its owner's id. */
const endTimerId = (ownerId: string | undefined) => `end-${ownerId}`;

/** Its id is the time of its creation. */
function addProgram(person: Person, program: ScheduledProgram) {
  // Two programs added in the same millisecond still get different ids: if the clock says 1000 and
  // an id 1000 exists, the new one is 1001. This needs numeric ids, as a single NaN would make the
  // maximum NaN.
  const id = Math.max(Date.now(), ...programsOf(person).map((other) => Number(other.id) + 1));
  return person.records.add(PROGRAMS, { ...program, id });
}

/** Replaces the whole schedule. A change to a deleted one is refused: it would create it again. */
function replaceKept({ person, address, body }: Call) {
  // The address is that of the request. The known id is written last, so a body with another id or
  // none can't change it.
  const known = person.records.read(address) as { id: unknown } | undefined;
  if (!known) throw new Refusal(404, { message: 'No such schedule' });
  return { payload: person.records.replace(address, { ...body, id: known.id }) };
}

const handlers: Handlers<typeof cronEndpoints> = {
  sendScheduledProgram({ person, body }) {
    const { id, hours = 0, minutes = 0, timezoneOffset = 0 } = addProgram(person, body);
    // The record keeps the hours as sent, and just the answer is in UTC. 23:30 with an offset of
    // 60 gives (1410 + 60 + 1440) % 1440 = 30, so 0:30. The added day keeps the remainder from
    // going negative: 1:00 with an offset of -120 gives 1380, so 23:00.
    const utc = (hours * 60 + minutes + timezoneOffset + MINUTES_OF_DAY) % MINUTES_OF_DAY;
    return { payload: { id, hours: Math.floor(utc / 60), minutes: utc % 60 } };
  },
  editScheduledProgram: replaceKept,

  getACScheduledPrograms: ({ person, path }) => ({
    payload: unitSchedulesOf(person).filter(({ macAddress }) => macAddress === path.macAddress),
  }),
  sendACScheduledProgram({ person, body }) {
    const timer = body.scheduleEnd && { id: endTimerId(body.macAddress) };
    // The order of the spreads matters: the body may switch off the default `isActive`, while the
    // id of an end timer wins over one in the body. For other schedules `timer` is falsy and adds
    // nothing.
    person.records.add(UNIT_SCHEDULES, { isActive: true, ...body, ...timer });
    return { payload: schedulesOfUnit(person, body.macAddress) };
  },
  updateACScheduledProgram: replaceKept,
  // An end timer is found by its owner, as it was stored, and the id in the path is then ignored.
  deleteACScheduledProgram: ({ person, path, body }) => ({
    payload: person.records.remove(`${UNIT_SCHEDULES}/${body.scheduleEnd ? endTimerId(body.macAddress) : path.id}`),
  }),

  getACGroupScheduledPrograms: ({ person, path }) => schedulesOfGroup(person, path.groupId),
  sendACGroupScheduleProgram({ person, body }) {
    const id = endTimerId(body.groupId);
    // For an end timer the command of the body is replaced as a whole by one that holds just the
    // id.
    return {
      payload: person.records.add(GROUP_SCHEDULES, { ...body, ...(body.scheduleEnd && { id, command: { id } }) }),
    };
  },
  updateACGroupScheduleProgram: replaceKept,
  deleteACGroupScheduleProgram: ({ person, path, body }) => ({
    payload: person.records.remove(`${GROUP_SCHEDULES}/${body.scheduleEnd ? endTimerId(body.groupId) : path.id}`),
  }),

  updatePeriodicalReminder({ person, body }) {
    const { macAddress, id } = body.data as { macAddress: string; id?: string };
    return { payload: person.records.replace(reminderAddress(macAddress, id), body.data) };
  },
  deleteFavoriteReminder: ({ person, address }) => ({ payload: person.records.remove(address) }),
};

const holidayHandlers: Handlers<typeof appliancesEndpoints> = {
  getHolidayMode: ({ person, query }) => ({ payload: holidayOf(person, query.macAddress) }),
  setHolidayMode: ({ person, body }) => ({ payload: person.records.replace(holidayAddress(body.macAddress), body) }),
};

export const feature: Feature = (cloud) => {
  // A plan that names its own time zone keeps it; the others get one from `zoneOf` for that person
  // and plan.
  const agenda = new Agenda(cloud, () =>
    [...cloud.people.all()].flatMap((person) =>
      [plansOf, purifierPlansOf, heatPumpPlansOf, energyPlansOf]
        .flatMap((read) => read(cloud, person))
        .map((plan) => ({ ...plan, timeZone: plan.timeZone ?? zoneOf(person, plan) })),
    ),
  );
  const time = () => ({ now: new Date(agenda.now).toISOString() });
  return {
    clients: [
      serve('schedule', cronEndpoints, handlers, cronDemoAnswers),
      serve('commands', appliancesEndpoints, holidayHandlers),
    ],
    dashboardModules: {
      // `entries()` pairs each program with its position, so the answer is an object with the keys
      // 0, 1, 2 and not an array.
      schedule: ({ person, body }) =>
        Object.fromEntries(
          programsOf(person)
            .filter(({ macAddress }) => macAddress === body.macAddress)
            .entries(),
        ),
      airConditionerSchedule: ({ person, body }) => schedulesOfUnit(person, body.macAddress),
      // For a group, the `macAddress` of the request is used as the group's id.
      airConditionerGroupSchedule: ({ person, body }) => schedulesOfGroup(person, body.macAddress),
    },
    furnishAppliance({ macAddress, record: { applianceTypeName: type } }, { person, isLivedIn }) {
      if (!isLivedIn) return;
      // Spread after the sample data, so that whatever the samples say, nothing starts by itself
      // in a new home.
      const resting = { macAddress, isActive: false };
      for (const program of firstPrograms[type] ?? [])
        addProgram(person, { ...program, ...resting, type, active: false });
      if (type === 'AC') person.records.add(UNIT_SCHEDULES, { ...firstUnitSchedule, ...resting });
    },
    controls: {
      'GET clock': time,
      async 'POST clock'({ body }) {
        const minutes = body.to ? minuteOf(body.to) - minuteOf(agenda.now) : Number(body.minutes);
        // Written as a negated range so that NaN is refused too, for example when the body has
        // neither `to` nor `minutes`.
        if (!(minutes >= 0 && minutes <= LONGEST_SKIP))
          throw new Refusal(400, { message: 'It goes forwards only, by a year at most' });
        // Awaited so that `time()` reads the clock after the skip and not before it.
        await agenda.skip(minutes);
        return time();
      },
    },
  };
};
