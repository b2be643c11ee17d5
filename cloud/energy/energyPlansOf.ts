/*
 * Turns what is stored about a person's energy provider and inverter into plans, each with a time,
 * the appliances it concerns and the command to send. Provider options get their start from the
 * cheapest or sunniest hour, while scenarios and rules bring their own times. Rules without a
 * command concern heaters, which get one plan for heating the tank in advance and one for going
 * back. The plans are built from the records at each call, so a change to a record shows in the
 * next list.
 */
import { MINUTE_MS } from '@/app/core/durations';
import { offsetIn } from '@/app/core/timeZone';
import type { Choices } from '@/appliances/model/commandValues';
import { NoticeType } from '@/notifications/model/NoticeType';
import { EnumFrequency, isOnce } from '@/scheduling/model/frequency';
import { EnergyProviderCategory, ToggleFeature } from '@/services/configuration/model/configEnums';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { InverterPreset } from '@/services/model/records/scenarios';
import type { Person } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import { sendNotice } from '../notices/sendNotice';
import { minuteOf, minutesOfTime, type Plan, type Times } from '../schedules/Plan';
import { startOf } from '../schedules/plansOf';
import { bestStart, byTheSun, byTheTariff } from './bestStart';
import {
  canStoreHeat,
  endStoring,
  hasRuleTemperature,
  isHeater,
  storeHeat,
  SUN_IS_HIGH,
  SUN_IS_LOW,
} from './heaterRules';
import { categoryOf, optionsAddress, optionsOf, presetsOf, rulesOf } from './keptEnergy';

const DAY = 24 * 60;

/** The channel of the commands that an inverter sends. */
export const SCENARIO = 'scenario';

const PLAN_MISSED = {
  type: NoticeType.ENERGY_PLAN_MISSED,
  title: 'NOTICES.ENERGY_PLAN_MISSED.TITLE',
  message: 'NOTICES.ENERGY_PLAN_MISSED.MESSAGE',
};

/**
 * Hours and minutes aren't padded, and whole days are dropped: 1920 gives "8:0".
 */
const timeOf = (minute: number) => `${Math.floor((minute % DAY) / 60)}:${minute % 60}`;

/**
 * `localMinute` counts from the epoch but in local time, so adding the offset gives UTC: local
 * noon with an offset of 480 becomes 20:00Z.
 */
const onceAt = (localMinute: number, timezoneOffset: number): Times => ({
  frequency: EnumFrequency.ONCE,
  start: timeOf(localMinute),
  dateISOstart: new Date((localMinute + timezoneOffset) * MINUTE_MS).toISOString(),
  timezoneOffset,
});

/** The time at which a provider starts an appliance, within the hours that the person allows. */
export function timesOfOptions({ provider, startAfter, startBefore, scheduledCommand = {} }: SmartGridOptions): Times {
  const { frequency, days = [], dateISOstart, dateISOend } = scheduledCommand;
  const { timezoneOffset: zone = 0 } = scheduledCommand;
  // Some plans have the zone's name.
  const timezoneOffset = typeof zone === 'string' ? (offsetIn(zone, Date.parse(dateISOstart ?? '')) ?? 0) : zone;
  // A provider without a known category goes by the tariff too.
  const costOf = categoryOf(provider) === EnergyProviderCategory.SMARTSOLAR ? byTheSun : byTheTariff;
  if (isOnce(frequency)) {
    // Starts in the next minute at the earliest, since the one of saving has already been checked.
    const first = minuteOf(dateISOstart) + 1 - timezoneOffset;
    // Both ends are shifted to local time first, because the costs are looked up by the local
    // minute of the day. `onceAt` shifts the result back.
    return onceAt(bestStart(first, minuteOf(dateISOend) - timezoneOffset, costOf), timezoneOffset);
  }
  const [first, last] = [minutesOfTime(startAfter), minutesOfTime(startBefore)];
  // A window that ends before it starts runs past midnight: 23:30 to 09:00 becomes 1410 to 1980.
  // Equal times allow a whole day.
  const best = bestStart(first, last > first ? last : last + DAY, costOf);
  // A best minute after midnight moves each day on by one, and the last day of the week wraps
  // around: with 1920, day 6 becomes 0.
  const startDays = days.map((day) => (day + Math.floor(best / DAY)) % 7);
  return { frequency, start: timeOf(best), days: startDays, dateISOstart, timezoneOffset };
}

/** A scenario begins in the first minute inside its slot. */
const timesOfPreset = ({ timeSlot, timezoneOffset = 0 }: InverterPreset) =>
  onceAt(minuteOf(`${timeSlot?.date}T${timeSlot?.start}Z`) + 1, timezoneOffset);

/** What a person's energy provider and inverter will start. */
export function energyPlansOf(cloud: Cloud, person: Person): Plan[] {
  // Returns a function, so the home is searched when the plan asks for its appliances and not when
  // the plan is made.
  const only = (macAddress: string | undefined) => () =>
    cloud.homes.of(person).filter((one) => one.macAddress === macAddress);

  const ofProvider = optionsOf(person)
    .filter(({ toggleFeature }) => toggleFeature === ToggleFeature.ENABLE)
    .map((options): Plan => {
      const { macAddress, applianceType, startBefore, scheduledCommand: command } = options;
      // Disabled options no longer pass the filter above, so they give no plan the next time.
      const finish = () => void person.records.merge(optionsAddress(options), { toggleFeature: ToggleFeature.DISABLE });
      return {
        ...timesOfOptions(options),
        end: applianceType === 'AC' ? startBefore : undefined,
        appliancesAt: only(macAddress),
        commandFor: startOf(command?.scheduledProgram, command?.setupStart?.parameters as Choices),
        finish,
        missed(appliance) {
          // Repeating options stay enabled after a miss and get another chance on their next day.
          // A single run has none, so it's switched off.
          if (isOnce(command?.frequency)) finish();
          sendNotice(cloud, appliance, PLAN_MISSED);
        },
      };
    });
  // A scenario is missed if it's still active after its start, so it stays active until its appliance has accepted the
  // command.
  const scenarios = presetsOf(person)
    .filter(({ isActive }) => isActive)
    .map((preset): Plan => ({
      ...timesOfPreset(preset),
      appliancesAt: only(preset.command?.macAddress),
      commandFor: startOf(preset.command?.programName, preset.command?.parameters, SCENARIO),
      finish() {},
    }));
  // Rules with a command run daily between their own times. Those without one are left to the
  // heaters below, so no rule gives plans in both lists.
  const rules = rulesOf(person)
    .filter(({ isActive, command }) => isActive && command)
    .map(({ macAddress, settings, timezoneOffset, command }): Plan => ({
      frequency: EnumFrequency.DAILY,
      start: settings?.timeStart,
      end: settings?.timeEnd,
      timezoneOffset,
      appliancesAt: only(macAddress),
      commandFor: startOf(command?.programName, command?.parameters, SCENARIO),
      // The rule applies again the next day, so there is nothing to switch off.
      finish() {},
    }));
  const ofHeaters = rulesOf(person)
    .filter(({ command, applianceType }) => !command && isHeater(applianceType))
    .flatMap(({ isActive, macAddress, timezoneOffset }): Plan[] => {
      const daily = { frequency: EnumFrequency.DAILY, timezoneOffset, finish() {} };
      const heaters = only(macAddress);
      return [
        {
          ...daily,
          start: SUN_IS_HIGH,
          // An inactive rule keeps its plan but has no appliances. The filter checks the heater's
          // state at the moment of asking.
          appliancesAt: () => (isActive ? heaters().filter(canStoreHeat) : []),
          commandFor: storeHeat,
        },
        // Also after the rule was switched off, since the heater may still have its temperature.
        {
          ...daily,
          start: SUN_IS_LOW,
          // Leaves out heaters whose target was never raised by the rule, or was changed by a
          // person in the meantime.
          appliancesAt: () => heaters().filter(hasRuleTemperature),
          commandFor: endStoring,
        },
      ];
    });
  return [...ofProvider, ...scenarios, ...rules, ...ofHeaters];
}
