import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';

export type ProgramType = 'standard' | 'special';

/** A kind of wine that a zone can be set for. Temperatures are whole degrees Celsius. */
export interface WCProgram {
  /** Its name, which is also the key of its text. */
  title: string;
  /** At which it starts. */
  temperature: number;
  /** The same for a program whose temperature is fixed. */
  minTemperature: number;
  maxTemperature: number;
  incrementBy: number;
  prCode: string;
  typeList: ProgramType;
}

const whole = (value: unknown) => Number.parseInt(String(value), 10);

function readProgram(title: string, { parameters = {} }: CommandDefinition): WCProgram {
  const { tempSel = {}, prCode } = parameters;
  const { fixedValue, defaultValue, minimumValue, maximumValue, incrementValue } = tempSel;
  const isFixed = tempSel.typology === 'fixed';
  return {
    title,
    temperature: whole(isFixed ? fixedValue : defaultValue),
    minTemperature: whole(isFixed ? fixedValue : minimumValue),
    maxTemperature: whole(isFixed ? fixedValue : maximumValue),
    incrementBy: isFixed ? 0 : whole(incrementValue),
    prCode: String(prCode?.fixedValue ?? ''),
    typeList: title.includes('IOT') ? 'special' : 'standard',
  };
}

const ranks: Readonly<Record<ProgramType, number>> = { special: 0, standard: 1 };

/** What a cellar offers: the standard programs before the special ones, each from warm to cool. */
export const getWCPrograms = (commands: ApplianceCommands | undefined): readonly WCProgram[] =>
  Object.entries(commands?.startProgram ?? {})
    .flatMap(([title, definition]) => (definition ? [readProgram(title, definition)] : []))
    .sort((a, b) => ranks[a.typeList] - ranks[b.typeList] || a.temperature - b.temperature)
    .toReversed();

/** Codes that stand for the same wines in every cellar. */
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

/** The key of a program's name on the page that sets it. */
export const programTitle = (program: string): string => standardProgramName[program] ?? program;

/** What was sent to a zone last. */
export interface LastCommand {
  /** ISO 8601, like the time of the report. */
  timestamp: string;
  programName: string;
}

interface ZoneReport {
  code: string | undefined;
  /** When the zone last reported its target. */
  reportedAt: string | undefined;
  lastCommand?: LastCommand;
}

/** An answer to a command still counts as one after this time. */
const ANSWER_MS = 10_000;

/**
 * The program of a zone, or "". A cellar reports only the codes of standard programs reliably, so what was chosen here
 * holds until the zone's target changes without our doing.
 */
export function mapTempToWcCommand({ code = '', reportedAt = '', lastCommand }: ZoneReport, own: readonly WCProgram[]) {
  const isOurs = lastCommand && Date.parse(lastCommand.timestamp) + ANSWER_MS >= Date.parse(reportedAt);
  if (isOurs) return lastCommand.programName;
  return prCodeToCommandWC[code] ?? own.find(({ prCode }) => prCode === code)?.title ?? '';
}
