/*
 * Builds plans from three kinds of kept schedules: programs, those of single units and those of
 * groups. Each plan is a copy of its schedule with functions added that find the appliances, make
 * the command and finish the record. The schedules are read when the list is built, but homes and
 * holidays are looked up again whenever `appliancesAt` is called, so they count as they are at
 * that minute.
 */
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { commandValues, type Choices } from '@/appliances/model/commandValues';
import { isSwitchedOn } from '@/scheduling/model/Timed';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import type { Person } from '../accounts/Person';
import { orderedBy } from '../appliances/groupOrders';
import type { Cloud } from '../Cloud';
import {
  GROUP_SCHEDULES,
  groupSchedulesOf,
  holidayOf,
  PROGRAMS,
  programsOf,
  UNIT_SCHEDULES,
  unitSchedulesOf,
} from './keptSchedules';
import { minuteOf, type Plan } from './Plan';
import { isInSeason } from './robotWeeks';

/** Of the chosen values, each appliance is sent those that its program has. */
export const startOf =
  (programName = '', chosen: Choices = {}, channel = 'schedule'): Plan['commandFor'] =>
  ({ commands }) => {
    // If the appliance doesn't have the program, `parameters` is empty and every choice is dropped
    // below.
    const { parameters = {}, prStr } = commands.startProgram?.[programName] ?? {};
    // The usual position for all blades would outrank those that were chosen one by one.
    const wanted = '4SidesWindDirection1' in chosen ? { all4SidesWindDirection: '0', ...chosen } : chosen;
    // Filtering comes after the blade position is added, so that one too is only sent to a program
    // that has it.
    const choices = Object.fromEntries(Object.entries(wanted).filter(([name]) => name in parameters));
    return {
      commandName: 'startProgram',
      programName,
      parameters: commandValues(parameters, { choices }),
      attributes: { channel, origin: 'standardProgram', prStr },
    };
  };

/**
 * An option that is off becomes undefined rather than '0', so it isn't stated as a choice of its
 * own.
 */
const flag = (isOn: boolean | undefined) => (isOn ? '1' : undefined);

/**
 * Rooms 1 and 3 become '1,3'. An empty list would give an empty string, which is turned into
 * undefined.
 */
const choicesOf = ({ temperature, options, rooms = [] }: ScheduledProgram): Choices => ({
  tempSel: temperature || undefined,
  powerMode: options?.powerMode,
  edgeStatus: flag(options?.edgeStatus),
  fullAndGo: flag(options?.fullAndGo),
  rooms: rooms.join(',') || undefined,
});

/** All that a person has planned and switched on. */
export function plansOf({ homes }: Cloud, person: Person): Plan[] {
  const { records } = person;

  // Both ends of the holiday count. `isActive` is tested first, since an inactive holiday may have
  // no dates.
  function isOnHoliday(macAddress: string, minute: number) {
    const { isActive, dateISOstart, dateISOend } = holidayOf(person, macAddress);
    return isActive && minute >= minuteOf(dateISOstart) && minute <= minuteOf(dateISOend);
  }
  /** A holiday holds back schedules, but not the timer that ends what somebody has started. */
  const among =
    (macAddresses: readonly (string | undefined)[], isEndTimer = false) =>
    (minute: number) =>
      homes
        .of(person)
        .filter(
          ({ macAddress }) => macAddresses.includes(macAddress) && (isEndTimer || !isOnHoliday(macAddress, minute)),
        );
  // An end timer is used up and its record removed. Other schedules stay in the records, switched
  // off under both `isActive` and `active`.
  const finishOf =
    (address: string, isEndTimer = false) =>
    () =>
      isEndTimer ? records.remove(address) : void records.merge(address, { isActive: false, active: false });
  // An unknown group has no members, so its plan finds no appliances.
  const membersOf = (groupId: string | undefined) =>
    (records.read(`api/commands/appliance-group/${groupId}`) as ApplianceGroupRecord | undefined)?.appliances ?? [];

  const programs = programsOf(person)
    .filter(isSwitchedOn)
    .map((program): Plan => ({
      ...program,
      start: `${program.hours}:${program.minutes}`,
      // Outside its season a program finds no appliance. No end timer is passed on here, so a
      // holiday always holds programs back.
      appliancesAt: (minute) => (isInSeason(program, minute) ? among([program.macAddress])(minute) : []),
      commandFor: startOf(program.programName, choicesOf(program)),
      finish: finishOf(`${PROGRAMS}/${program.id}`),
    }));
  const ofUnits = unitSchedulesOf(person)
    .filter(isSwitchedOn)
    .map((schedule): Plan => ({
      ...schedule,
      appliancesAt: among([schedule.macAddress], schedule.scheduleEnd),
      commandFor: startOf(schedule.scheduledProgram, schedule.setupStart?.parameters),
      finish: finishOf(`${UNIT_SCHEDULES}/${schedule.id}`, schedule.scheduleEnd),
    }));
  const ofGroups = groupSchedulesOf(person)
    .filter(isSwitchedOn)
    .map((schedule): Plan => ({
      ...schedule,
      appliancesAt: among(membersOf(schedule.groupId), schedule.scheduleEnd),
      // `startOf` is applied to each unit by itself, so members of one group may get different
      // parameters from the same choices.
      commandFor: (unit) => orderedBy(schedule.groupId, startOf(schedule.command?.programName, schedule.command)(unit)),
      finish: finishOf(`${GROUP_SCHEDULES}/${schedule.id}`, schedule.scheduleEnd),
    }));
  return [...programs, ...ofUnits, ...ofGroups];
}
