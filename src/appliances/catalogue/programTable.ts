import type {
  CommandDefinition,
  ParameterDefinition,
  ParameterDefinitions,
} from '@/appliances/model/ApplianceCommands';

/** Parameters by name, in the notation of `readParameter`. A "+" before the name marks an ancillary parameter. */
export type Notes = Readonly<Record<string, string>>;

export type Programs = Record<string, CommandDefinition>;

/** The programs of a model as text: a header with the column names, then one line per program. */
export interface ProgramTable {
  /** The prefix of each program's name, such as "PROGRAMS.TD.". */
  prefix: string;
  /** The suffix of the description's key. */
  describedBy?: '_DESC';
  rows: string;
  /** Parameters of all programs. A program's own column takes precedence. */
  common?: Notes;
  /** The parameters that each word in the column "options" stands for. */
  options?: Readonly<Record<string, string>>;
  /** The parameter that contains a program's minutes; by default the column "minutes". */
  timedBy?: string;
  /** Running times that all programs share, as `remainingTimes` holds them. */
  times?: Readonly<Record<string, Times>>;
}

/** Iron dry, hang dry, cupboard dry and extra dry. */
export const DRY_LEVELS = '1|2|3*|4';

/** Short column names for ancillary parameters. */
const ancillaryColumns: Notes = {
  id: 'functionalId',
  washKg: 'suggestedLoadW',
  dryKg: 'suggestedLoadWD',
  energy: 'energyLabel',
  water: 'waterEfficiency',
  cluster: 'cluster',
};

type Times = Readonly<Record<string, number>>;

/**
 * How long a program takes: `remainingTime` is the duration with the default values. For each parameter that changes
 * the duration there's a table from its values to minutes. For a washer-dryer the minutes are those of the washing, and
 * `dryLevel` contains those of the drying.
 */
export type RemainingTimes = { remainingTime?: ParameterDefinition } & Record<
  string,
  Times | ParameterDefinition | undefined
>;

/**
 * Parses a parameter: "off" and "on" are a switch, "16..30/1=24" a range with step and default, "30|40*|60" a choice
 * with its default marked, "40" a fixed value, "?" any string, such as a time, "?07:00" a string with a default.
 */
export function readParameter(text: string): ParameterDefinition {
  if (text.startsWith('?'))
    return { typology: 'text', ...(text !== '?' && { defaultValue: text.slice(1) }), mandatory: false };
  if (text === 'off' || text === 'on') return readParameter(`0..1/1=${text === 'on' ? 1 : 0}`);
  const [, minimumValue, maximumValue, incrementValue, defaultValue] = /^(.+)\.\.(.+)\/(.+)=(.+)$/.exec(text) ?? [];
  if (minimumValue !== undefined)
    return { typology: 'range', minimumValue, maximumValue, incrementValue, defaultValue, mandatory: true };
  if (text.startsWith('{') || !/[|*]/.test(text)) return { typology: 'fixed', fixedValue: text, mandatory: true };
  const values = text.split('|');
  return {
    typology: 'enum',
    enumValues: values.map((value) => value.replace('*', '')),
    defaultValue: values.find((value) => value.endsWith('*'))?.slice(0, -1),
    mandatory: true,
  };
}

const readAll = (notes: readonly (readonly [name: string, text: string])[]): ParameterDefinitions =>
  Object.fromEntries(notes.map(([name, text]) => [name, readParameter(text)]));

export function readCommand(notes: Notes): CommandDefinition {
  const all = Object.entries(notes);
  return {
    parameters: readAll(all.filter(([name]) => !name.startsWith('+'))),
    ancillaryParameters: readAll(
      all.filter(([name]) => name.startsWith('+')).map(([name, text]) => [name.slice(1), text] as const),
    ),
  };
}

/** The cells of each line by column name; "-" is an empty cell. */
export function readRows(rows: string): Record<string, string>[] {
  const [columns = [], ...lines] = rows
    .trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/));
  return lines.map((cells) => {
    if (cells.length !== columns.length) throw new Error(`Not a full line: ${cells.join(' ')}`);
    return Object.fromEntries(
      columns.flatMap((name, index) => {
        const fullName = name in ancillaryColumns ? `+${ancillaryColumns[name]}` : name;
        return cells[index] === '-' ? [] : [[fullName, cells[index]!]];
      }),
    );
  });
}

/** "70|95|120" are the minutes of the drying levels that the program offers, in their order. */
function readDryMinutes(minutes: string, dryLevel = DRY_LEVELS): Times {
  const levels = dryLevel.replace('*', '').split('|');
  return Object.fromEntries(minutes.split('|').map((value, index) => [levels[index], Number(value)]));
}

function readTable({ prefix, describedBy, rows, common = {}, options = {}, ...table }: ProgramTable) {
  const { timedBy = 'minutes', times } = table;
  const programs = readRows(rows).map((row, index) => {
    const { program, minutes: _minutes, dryMinutes, options: sets, ...own } = row;
    const switches = sets ? sets.split('+').flatMap((set) => options[set]!.split(' ')) : [];
    const time = row[timedBy] && readParameter(row[timedBy]);
    const remainingTimes: RemainingTimes = {
      ...(time && { remainingTime: { typology: 'fixed', fixedValue: time.fixedValue ?? time.defaultValue } }),
      ...(dryMinutes && { dryLevel: readDryMinutes(dryMinutes, own.dryLevel ?? common.dryLevel) }),
      ...times,
    };
    const position = String(index + 1);
    const name = `${prefix}${program}`;
    const definition: CommandDefinition = {
      programName: name,
      prStr: name,
      description: `${name}${describedBy ?? '_DESCRIPTION'}`,
      protocolType: 'MQTT',
      remainingTimes,
      ...readCommand({
        prCode: position,
        prPosition: position,
        ...common,
        ...Object.fromEntries(switches.map((option) => [option, 'off'])),
        ...own,
      }),
    };
    return [name, definition] as const;
  });
  return Object.fromEntries(programs);
}

/** Converts tables to the format of the cloud's command dictionary. */
export const makePrograms = (...tables: ProgramTable[]): Programs => Object.assign({}, ...tables.map(readTable));

export const eachProgram = (programs: Programs, change: (program: CommandDefinition) => CommandDefinition): Programs =>
  Object.fromEntries(Object.entries(programs).map(([name, program]) => [name, change(program)]));
