import { timeOf } from '@/app/core/timeOf';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { rangeOf } from '@/appliances/model/offers';
import { TemperatureLimit } from './temperatures';

export type ProgramType = 'standard' | 'special';

/** A program for a type of wine. Temperatures are in whole °C. */
export interface WCProgram {
  /** Its name, which is also its text key. */
  title: string;
  /** The default temperature. */
  temperature: number;
  /** Both are equal if the program's temperature is fixed. */
  minTemperature: number;
  maxTemperature: number;
  incrementBy: number;
  prCode: string;
  typeList: ProgramType;
}

const whole = (value: unknown) => Number.parseInt(String(value), 10);

function readProgram(title: string, { parameters = {} }: CommandDefinition): WCProgram {
  const { tempSel = {}, prCode } = parameters;
  const isFixed = tempSel.typology === 'fixed';
  const { min, max, step } = rangeOf({ min: TemperatureLimit.MIN, max: TemperatureLimit.MAX }, tempSel);
  return {
    title,
    temperature: whole(isFixed ? tempSel.fixedValue : tempSel.defaultValue),
    minTemperature: whole(min),
    maxTemperature: whole(max),
    incrementBy: isFixed ? 0 : whole(step) || 1,
    prCode: String(prCode?.fixedValue ?? ''),
    typeList: title.includes('IOT') ? 'special' : 'standard',
  };
}

const ranks: Readonly<Record<ProgramType, number>> = { special: 0, standard: 1 };

/** A cellar's programs: first the standard ones, then the special ones, each from warm to cool. */
export const getWCPrograms = (commands: ApplianceCommands | undefined): readonly WCProgram[] =>
  Object.entries(commands?.startProgram ?? {})
    .flatMap(([title, definition]) => (definition ? [readProgram(title, definition)] : []))
    .sort((a, b) => ranks[a.typeList] - ranks[b.typeList] || a.temperature - b.temperature)
    .toReversed();

/** Program codes with the same meaning in every cellar. */
const prCodeToCommandWC: Readonly<Record<string, string | undefined>> = {
  1: 'PROGRAMS.WC.RED',
  2: 'PROGRAMS.WC.WHITE',
  3: 'PROGRAMS.WC.SPARKLING',
};

const standardProgramName: Readonly<Record<string, string | undefined>> = {
  'PROGRAMS.WC.RED': 'WC.SET_PROGRAM.REDS_PROGRAM',
  'PROGRAMS.WC.WHITE': 'WC.SET_PROGRAM.WHITES_PROGRAM',
  'PROGRAMS.WC.SPARKLING': 'WC.SET_PROGRAM.SPARKLINGS_PROGRAM',
};

/** The text key of a program's name on the settings page. */
export const programTitle = (program: string): string => standardProgramName[program] ?? program;

/** The last command to a zone. */
export interface LastCommand {
  /** ISO 8601, like the time of the report. */
  timestamp: string;
  programName: string;
}

interface ZoneReport {
  code: string | undefined;
  /** The time when the zone's target temperature was last reported. */
  reportedAt: string | undefined;
  lastCommand?: LastCommand;
}

/** How long after a command a report still counts as its result. */
const ANSWER_MS = 10_000;

/**
 * The name of a zone's program; empty if unknown. Cellars only report the codes of standard programs reliably, so the
 * last command's program is used until the target temperature is changed by something else.
 */
export function mapTempToWcCommand({ code = '', reportedAt = '', lastCommand }: ZoneReport, own: readonly WCProgram[]) {
  const isOurs = lastCommand && timeOf(lastCommand.timestamp) + ANSWER_MS >= timeOf(reportedAt);
  if (isOurs) return lastCommand.programName;
  return prCodeToCommandWC[code] ?? own.find(({ prCode }) => prCode === code)?.title ?? '';
}
