/*
 * Names the record addresses of schedules and holiday modes, and reads each with its type from a
 * person's records. The casts check nothing, so whoever writes to an address must keep to its
 * type.
 */
import type {
  AirConditionerSchedule,
  GroupSchedule,
  HolidayMode,
  ScheduledProgram,
} from '@/services/model/records/schedules';
import type { Person } from '../accounts/Person';

type Kept<Schedule> = Schedule & { id: string };

export const PROGRAMS = 'api/schedule/program';
export const UNIT_SCHEDULES = 'api/schedule/air-conditioner';
export const GROUP_SCHEDULES = 'api/schedule/air-conditioner-group';

export const holidayAddress = (macAddress: string | undefined) => `api/commands/holiday-mode/${macAddress}`;

export const programsOf = ({ records }: Person) => records.list(PROGRAMS) as ScheduledProgram[];
export const unitSchedulesOf = ({ records }: Person) => records.list(UNIT_SCHEDULES) as Kept<AirConditionerSchedule>[];
export const groupSchedulesOf = ({ records }: Person) => records.list(GROUP_SCHEDULES) as Kept<GroupSchedule>[];

/**
 * Without a record the holiday is inactive and has no dates, so look at `isActive` before reading
 * them.
 */
export const holidayOf = ({ records }: Person, macAddress: string | undefined) =>
  (records.read(holidayAddress(macAddress)) ?? { isActive: false }) as HolidayMode;
