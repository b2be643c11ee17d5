import type {
  AirConditionerSchedule,
  AirConditionerSchedules,
  GroupSchedule,
  GroupSchedules,
  ScheduledProgram,
} from './records/schedules';
import type { HeatPumpSchedule } from './records/heatPump';
import type { NewPurifierSchedule, PurifierRoom, PurifierSchedule } from './records/purifier';
import { endpoints, type Body } from './endpoint';
import { isRecord, maybe, maybeAsSent, numeric, text, withoutAnyNulls } from './shape';
import { freshFor, get, inDemo, keptFor, notInDemo, post, put, remove, whole, type Done } from './rows';

type OfMac<More = {}> = { macAddress: string } & More;
type InZone<Schedule> = Schedule & { timezoneOffset: number };
type OfGroup = InZone<GroupSchedule & { groupId: string }>;
type EndOf<Target> = Target & { scheduleEnd?: boolean };

/** In the demo it completes without a value after the usual delay, so that loaders are shown and hidden. */
const laterNothing = { demo: 'emptyLater' } as const;

/** May also be an object with indices as keys. A service that has none leaves it out. */
const groupSchedules = Object.assign((list: unknown) => Array.isArray(list) || isRecord(list), { form: [] as const });
const groupChange = { drops: 'air-conditioner-group', ...notInDemo };
const HEAT_PUMP = 'air-to-water/schedule/:macAddress';
/** Without its key a schedule can't be told from others. Some hold their temperatures as text. */
const heatPumpSchedule = withoutAnyNulls({
  SK: text,
  days: maybe([{ timeSlots: maybe([{ temperature: numeric }]) }]),
});
const heatPumpChange = { drops: HEAT_PUMP, ...whole };

/** The scheduling service: programs that start by themselves, and reminders. */
export const cronEndpoints = endpoints({
  getACScheduledPrograms: get<(macAddress: string) => Body<AirConditionerSchedule[]>>(
    'air-conditioner/:macAddress',
    freshFor(0),
    laterNothing,
  ),
  sendACScheduledProgram: post<(schedule: OfMac<AirConditionerSchedule>) => Body<AirConditionerSchedules>>(
    'air-conditioner',
    inDemo,
  ),
  updateACScheduledProgram: put<(schedule: OfMac<AirConditionerSchedule>, id?: string) => Done>(
    'air-conditioner/:id',
    laterNothing,
  ),
  deleteACScheduledProgram: remove<(schedule: EndOf<OfMac<{ maintenance: boolean }>>, id?: string) => Done>(
    'air-conditioner/:id',
    laterNothing,
  ),
  getACGroupScheduledPrograms: get<(groupId: string) => GroupSchedules>(
    'air-conditioner-group/:groupId',
    keptFor(0),
    laterNothing,
    { holds: { scheduledGroupPrograms: groupSchedules, scheduledGroupProgramEnd: groupSchedules } },
  ),
  sendACGroupScheduleProgram: post<(schedule: OfGroup) => Done>('air-conditioner-group', groupChange),
  updateACGroupScheduleProgram: put<(schedule: OfGroup, id: string) => Done>('air-conditioner-group/:id', groupChange),
  deleteACGroupScheduleProgram: remove<(group: EndOf<{ groupId: string }>, id: string) => Done>(
    'air-conditioner-group/:id',
    groupChange,
  ),

  getAirToWaterSchedule: get<(macAddress: string) => { scheduling: HeatPumpSchedule[] }>(
    HEAT_PUMP,
    keptFor(0),
    inDemo,
    {
      holds: { scheduling: [heatPumpSchedule] },
    },
  ),
  insertATWSchedule: post<(schedule: OfMac<HeatPumpSchedule>) => Done>(HEAT_PUMP, heatPumpChange),
  updateATWSchedule: put<(schedule: OfMac<HeatPumpSchedule>) => Done>(HEAT_PUMP, heatPumpChange),
  deleteATWSchedule: remove<(schedule: OfMac<{ SK: string }>) => Done>(HEAT_PUMP, heatPumpChange),

  /** The response may contain the id, and the start time in UTC. */
  sendScheduledProgram: post<(program: OfMac<InZone<ScheduledProgram>>) => Partial<Body<Partial<ScheduledProgram>>>>(
    'program',
    notInDemo,
  ),
  editScheduledProgram: put<(program: OfMac<InZone<ScheduledProgram & { isActive: boolean }>>) => Done>(
    'program/:id',
    notInDemo,
    whole,
  ),
  deleteScheduledProgram: remove<(program: { macaddress: string; creationdate: string }) => Done>(
    'program/:creationdate',
    notInDemo,
    whole,
  ),
  scheduledSuperBoostProgramRef: post<(macAddress: string, command: { setup: unknown }) => Done>(
    'refrigerator/:macAddress/super-boost',
    inDemo,
  ),

  getScheduledDataAP: get<(macAddress: string) => Body<PurifierSchedule>>('air-purifier/:macAddress', inDemo, {
    holds: { payload: {} },
  }),
  sendScheduleAP: post<(schedule: OfMac<NewPurifierSchedule & { timezoneOffset: number }>) => Done>(
    'air-purifier/:macAddress/:type',
    inDemo,
    whole,
    { sets: true },
  ),
  deleteSchedulation: remove<(schedule: OfMac<{ type: string }>) => Done>(
    'air-purifier/:macAddress/:type',
    inDemo,
    whole,
  ),
  getQBreviaData: get<(macAddress: string) => Body<PurifierRoom[]>>('qbrevia?macAddress=:macAddress', inDemo, {
    holds: { payload: [maybeAsSent({ roomName: 'name' })] },
  }),
  sendCreationRoom: post<(room: OfMac<{ roomName: string; active: boolean; date: string }>) => Done>('qbrevia', inDemo),
  editReminderRoom: put<(room: OfMac<{ id: string; roomName: string; active: boolean; date: string }>) => Done>(
    'qbrevia/:id',
    inDemo,
    whole,
  ),
  deleteCreatedRoom: remove<(room: OfMac<{ roomId: string }>) => Done>('qbrevia/:roomId', inDemo, whole),

  deleteFilterClean: remove<(appliance: OfMac) => Done>('reminder/:macAddress/filter-cleaning', notInDemo, whole),
  deleteFilterCleanComplete: remove<(appliance: OfMac) => Done>(
    'reminder/:macAddress/filter-cleaned',
    notInDemo,
    whole,
  ),
  deleteFavoriteReminder: remove<(reminder: OfMac<{ reminderId: string }>) => Done>(
    'reminder/:macAddress/favourite/:reminderId',
    inDemo,
    whole,
  ),
  updatePeriodicalReminder: put<(reminder: { data: OfMac<Record<string, unknown>> }) => Done>('reminder', inDemo),
  getAsCleanCoilDustReminder: get<(macAddress: string) => Done>('reminder/:macAddress/coil-dust', inDemo),
  putAsCleanCoilDustReminder: put<(macAddress: string) => Done>('reminder/:macAddress/coil-dust', inDemo),
});
