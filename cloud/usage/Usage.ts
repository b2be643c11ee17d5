/*
 * Tells what an appliance has done, as cycles (finished programs) and as runs (hours spent in a
 * mode). Each answer puts a generated past, asked for anew at each call and only if `past` is set,
 * before what was recorded here. Recording goes through count for cycles and switchTo for modes,
 * and both keep their entries in arrays of this instance.
 */
import { HOUR_MS } from '@/app/core/durations';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { plainStartMinutes } from '@/appliances/model/durations/plainStart';
import { isOfUnit } from '@/appliances/model/laundryUnits';
import type { Past } from '@/services/clients/usage/model/chance';
import { pastRuns, type Run } from '@/services/clients/usage/model/climate';
import { pastCycles, type Cycle, type Habit } from '@/services/clients/usage/model/cycles';
import { hobHabits, ovenRecipes } from '@/services/clients/usage/model/demoHabits';
import type { Activity, HomeAppliance } from '../appliances/HomeAppliance';

const HABITS = 7;
/**
 * Matches anywhere in the name, so AUTOCLEAN is caught too. It keeps such programs out of the
 * generated habits, while count still records them.
 */
const isUpkeep = (programName: string) => /CHECKUP|CLEAN|DISHWASHER_CARE/.test(programName);

/**
 * A missing temperature gives NaN, and `||` turns that into undefined, just as it does a 0.
 */
function habitOf(type: string, programName: string, program: CommandDefinition = {}): Habit {
  const { temp, WMtemp } = mapCommandParameters(program.parameters);
  return {
    programName,
    minutes: plainStartMinutes(type, program) || undefined,
    temperature: Number(temp ?? WMtemp) || undefined,
  };
}

/** The hours that a mode has touched, each with its share. */
function runsOf(mode: string, from: number, to: number): Run[] {
  // Slots begin on whole hours of the epoch. From 10:40 to 12:15 there are three: 10:00 with a
  // third of an hour, 11:00 with 1 and 12:00 with 0.25.
  const runs = [];
  for (let at = from - (from % HOUR_MS); at < to; at += HOUR_MS)
    runs.push({ mode, at, hours: (Math.min(to, at + HOUR_MS) - Math.max(from, at)) / HOUR_MS });
  return runs;
}

/** What an appliance has done: a made-up past, where it has one, and whatever it has run in this cloud. */
export class Usage {
  past?: Past;
  private readonly appliance: HomeAppliance;
  private readonly done: Cycle[] = [];
  /**
   * Only the last entry can lack an end, since switchTo closes it before it adds another.
   */
  private readonly modes: { mode: string; from: number; to?: number }[] = [];

  constructor(appliance: HomeAppliance) {
    this.appliance = appliance;
  }

  /** The oldest first; of a laundry centre those of one unit. */
  cycles(unit = ''): Cycle[] {
    const { macAddress, commands, record } = this.appliance;
    const habits = Object.entries(commands.startProgram ?? {})
      .filter(([name]) => isOfUnit(name, unit) && !isUpkeep(name))
      .slice(0, HABITS)
      .map(([name, program]) => habitOf(record.applianceTypeName, name, program));
    // Inserted from the third place on without replacing any; with fewer than two habits they go
    // to the end.
    if (record.applianceTypeName === 'OV') habits.splice(2, 0, ...ovenRecipes);
    // The list has at most HABITS entries by now, so this empties it and leaves only the hob's
    // own.
    if (record.applianceTypeName === 'IH') habits.splice(0, HABITS, ...hobHabits);
    const before = this.past ? pastCycles(macAddress + unit, habits, this.past) : [];
    return [...before, ...this.done.filter(({ programName }) => isOfUnit(programName, unit))];
  }

  runs(): Run[] {
    const before = this.past ? pastRuns(this.appliance.macAddress, this.past) : [];
    // A mode that is still on counts up to now, so its last slot grows from call to call.
    return [...before, ...this.modes.flatMap(({ mode, from, to = Date.now() }) => runsOf(mode, from, to))];
  }

  count({ programName, parameters = {}, attributes, activityStarted }: Activity) {
    if (!programName) return;
    // The start options are looked up in the history by program name. If no entry is found, the
    // cycle counts as not delayed and saves 0 kWh.
    const start = this.appliance.history.find(({ command }) => command?.programName === programName);
    const { ecoDelayStart, schedulingType } = start?.command?.ancillaryParameters ?? {};
    this.done.push({
      programName,
      ...(programName === 'PROGRAMS.IH.IOT_RECIPE' && {
        programName: attributes?.prStr ?? programName,
        prCode: parameters.prCode,
      }),
      at: Date.parse(activityStarted),
      minutes: Number(parameters.remainingTimeMM) || undefined,
      temperature: Number(parameters.temp) || undefined,
      load: 0.8,
      isEcoDelayed: ecoDelayStart === '1',
      savedKWh: schedulingType ? 0.3 : 0,
    });
  }

  /** An air conditioner goes into a mode, or without one to rest. */
  switchTo(programName?: string) {
    const last = this.modes.at(-1);
    // An end that is already set stays: otherwise the next start would stretch the former mode
    // over the rest in between.
    if (last) last.to ??= Date.now();
    // Keeps what follows the last dot: PROGRAMS.AC.IOT_HEAT becomes IOT_HEAT.
    if (programName) this.modes.push({ mode: programName.replace(/.*\./, ''), from: Date.now() });
  }
}
