import { weekdayOf } from '@/app/core/dates';
import { timeZone } from '@/app/core/timeZone';
import { isLC } from '@/appliances/model/ApplianceType';
import { namedForUnit, unitOfProgram } from '@/appliances/model/laundryUnits';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import type { ScheduledCommand, SmartGridOptions } from '@/services/configuration/model/Configuration';
import { switchingOn } from '../../model/acPayloads';
import { isProgramNameUV } from '../../model/acPrograms';
import { EnumFrequency, getFrequency } from '../../model/frequency';
import { homeClock } from '../../model/homeClock';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import { repeatedOn } from './planForm';
import { isAllDay, windowAhead, windowOf, type StartWindow } from './startWindow';

interface Owner {
  macAddress: string;
  applianceTypeName: string;
}

/** Fields of a form or of stored options. Missing fields aren't changed. */
export type PlanChanges = Partial<
  Pick<
    SchedulingInfo,
    | 'programName'
    | 'programUVType'
    | 'aCOptions'
    | 'acAncillaryParameters'
    | 'temperature'
    | 'frequency'
    | 'days'
    | 'timeSmartGrid'
  >
> & {
  /** As a number, or the zone's name. */
  timezoneOffset?: number | string;
  applianceOptions?: unknown;
};

/** The command that the service keeps for a plan. It has the same members for all types of appliances. */
function commandOf(
  applianceType: Owner['applianceTypeName'],
  known: ScheduledCommand,
  changes: PlanChanges,
  window: StartWindow,
  now: Date,
): ScheduledCommand {
  const { programName, programUVType, aCOptions, acAncillaryParameters, temperature, applianceOptions } = changes;
  const frequency = getFrequency(changes.frequency ?? known.frequency);
  const days = repeatedOn({ frequency, days: changes.days ?? known.days });
  const isRepeated = days.length > 0;
  const zone = changes.timezoneOffset ?? known.timezone ?? known.timezoneOffset;
  const clock = homeClock(zone, now);
  const timezone = typeof zone === 'string' ? zone : clock.zone ? known.timezone : timeZone();
  const { opening, closing } = windowAhead(window, clock.read(now));
  const first = clock.momentOf(opening);
  const unit = isLC(applianceType) ? unitOfProgram(programName ?? '') : '';
  const setupStart = {
    ...known.setupStart,
    parameters: {
      ...(aCOptions ? namedForUnit(unit, switchingOn(aCOptions)) : switchingOn(known.setupStart?.parameters ?? {})),
      ...(temperature ? { tempSel: String(temperature) } : {}),
    },
    ...(acAncillaryParameters && { ancillaryParameters: acAncillaryParameters }),
    ...(applianceOptions !== undefined && { applianceOptions }),
  };
  return {
    ...known,
    groupId: 'general',
    isActive: true,
    scheduledProgram: (isProgramNameUV(programName) && programUVType) || programName || known.scheduledProgram,
    frequency: isRepeated ? frequency : EnumFrequency.ONCE,
    days: isRepeated ? days : [weekdayOf(opening)],
    dateISOstart: (isRepeated || first < now ? now : first).toISOString(),
    dateISOend: isRepeated ? '' : clock.momentOf(closing).toISOString(),
    timezone,
    timezoneOffset: clock.offset,
    ...(applianceType === 'HW' && { command: 'HWCommandtBD', timezoneOffset: timezone }),
    // The service expects the one name, and its stored plans come back with the other.
    setUpStart: setupStart,
    setupStart,
  };
}

/** A plan that no longer starts its appliance, neither by its options nor by its command. */
export const endedPlan = (plan: SmartGridOptions): SmartGridOptions => ({
  ...plan,
  toggleFeature: ToggleFeature.DISABLE,
  scheduledCommand: plan.scheduledCommand && { ...plan.scheduledCommand, isActive: false },
});

/** The options after a change. A plan keeps its program when switched off; a one-time plan gets the next time range. */
export function smartGridOptionsOf(
  { macAddress, applianceTypeName }: Owner,
  options: Partial<SmartGridOptions> | undefined,
  changes: PlanChanges,
  provider: string | undefined,
  isActive: boolean,
  now = new Date(),
): SmartGridOptions {
  const window = changes.timeSmartGrid?.timeFrame ?? windowOf(options);
  const known = options?.scheduledCommand;
  const scheduledCommand = isActive
    ? commandOf(applianceTypeName, known ?? {}, changes, window, now)
    : known && { ...known, isActive };
  return {
    macAddress,
    applianceType: applianceTypeName,
    provider,
    toggleFeature: isActive ? ToggleFeature.ENABLE : ToggleFeature.DISABLE,
    programName: scheduledCommand?.scheduledProgram ?? changes.programName ?? options?.programName,
    startAfter: window.start,
    startBefore: window.end,
    timeFrame: window,
    timeSmartGrid: { allDay: isAllDay(window), timeFrame: window },
    scheduledCommand,
  };
}

/** Switches an appliance's plan on or off, by calling `save` with the new options. */
export const setSmartGridOptionsFunction = (
  save: (options: SmartGridOptions) => unknown,
  ...change: Parameters<typeof smartGridOptionsOf>
) => void save(smartGridOptionsOf(...change));
