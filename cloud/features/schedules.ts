import { cronDemoAnswers } from '@/services/clients/CronDemoAnswers';
import { cronEndpoints } from '@/services/model/cronEndpoints';
import type { PurifierRoom } from '@/services/model/records/purifier';
import type { AirConditionerSchedule, GroupSchedule, HeatPumpSchedule } from '@/services/model/records/schedules';
import type { Person } from '../accounts/Person';
import { above, merged } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import { reminderAddress } from '../api/reminderAddress';
import type { Feature } from '../Feature';

type Kept<Schedule> = Schedule & { id: string };

const AIR_CONDITIONER = 'api/schedule/air-conditioner';
const schedulesOf = ({ records }: Person, macAddress?: string) => {
  const all = records.list(AIR_CONDITIONER) as Kept<AirConditionerSchedule & { maintenance?: boolean }>[];
  const own = all.filter((schedule) => schedule.macAddress === macAddress);
  return {
    scheduledPrograms: own.filter(({ maintenance }) => !maintenance),
    scheduledProgramsMaintenance: own.filter(({ maintenance }) => maintenance),
  };
};

const rooms = ['LIVING_ROOM', 'BEDROOM', 'KITCHEN'].map((name) => ({ id: name, name: `AP.ROOMS.${name}` }));

const handlers: Handlers<typeof cronEndpoints> = {
  getACScheduledPrograms: ({ person, path }) => ({ payload: schedulesOf(person, path.macAddress) }),
  sendACScheduledProgram({ person, address, body }) {
    person.records.add(address, { isActive: true, ...body });
    return { payload: schedulesOf(person, body.macAddress) };
  },
  updateACScheduledProgram: merged(),

  getACGroupScheduledPrograms({ person, address, path }) {
    const all = person.records.list(above(address)) as Kept<GroupSchedule & { scheduleEnd?: boolean }>[];
    const own = all.filter(({ groupId }) => groupId === path.groupId);
    return {
      scheduledGroupPrograms: own.filter(({ scheduleEnd }) => !scheduleEnd),
      scheduledGroupProgramEnd: own.filter(({ scheduleEnd }) => scheduleEnd),
    };
  },
  updateACGroupScheduleProgram: merged(),

  getAirToWaterSchedule: ({ person, address }) => ({ scheduling: person.records.list(address) as HeatPumpSchedule[] }),
  insertATWSchedule({ person, address, body }) {
    const id = crypto.randomUUID();
    return { payload: person.records.add(address, { ...body, id, SK: id }) };
  },
  updateATWSchedule: ({ person, address, body }) => ({
    payload: person.records.merge(`${address}/${body.SK}`, body),
  }),
  deleteATWSchedule: ({ person, address, body }) => ({ payload: person.records.remove(`${address}/${body.SK}`) }),

  updatePeriodicalReminder({ person, body }) {
    const { macAddress, id } = body as { macAddress: string; id?: string };
    return { payload: person.records.replace(reminderAddress(macAddress, id), body) };
  },

  getQBreviaData({ person, address, query }) {
    const saved = (person.records.list(address) as (PurifierRoom & { macAddress: string; roomName: string })[]).filter(
      ({ macAddress }) => macAddress === query.macAddress,
    );
    const known = rooms.map(({ id, name }) => ({ id, name, active: false, editable: false }));
    const own = saved.map(({ id, roomName, active }) => ({ id, name: roomName, active, editable: true }));
    return { payload: [...known.filter(({ id }) => !own.some((room) => room.id === id)), ...own] };
  },
  editReminderRoom: merged(),
};

export const feature: Feature = () => ({ clients: [serve('schedule', cronEndpoints, handlers, cronDemoAnswers)] });
