import type {
  CommandDefinition,
  ParameterDefinition,
  ParameterDefinitions,
} from '@/appliances/model/ApplianceCommands';

/** Parameters by name, each written as `readParameter` reads it. A name that begins with "+" is an ancillary one. */
export type Notes = Readonly<Record<string, string>>;

export type Programs = Record<string, CommandDefinition>;

/** The programs of a kind of appliance: a line each, below a line that names the columns. */
export interface ProgramTable {
  /** Stands before each program's name, such as "PROGRAMS.TD.". */
  prefix: string;
  /** Stands behind the name in the key of its description. */
  describedBy?: '_DESC';
  rows: string;
  /** What every program has. A program's own column wins. */
  common?: Notes;
  /** The switches behind each word of the column "options". */
  options?: Readonly<Record<string, string>>;
  /** The parameter in which programs carry their minutes; otherwise the column "minutes" tells them. */
  timedBy?: string;
  /** Running times that all programs share, as `remainingTimes` holds them. */
  times?: Readonly<Record<string, Times>>;
}

/** Iron dry, hang dry, cupboard dry and extra dry. */
export const DRY_LEVELS = '1|2|3*|4';

/** Columns that are named shorter than what they tell. */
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
 * How long a program takes: `remainingTime` its minutes as it is proposed, and a table for each parameter that sets
 * the time, from the parameter's value to minutes. For a washer-dryer the minutes are those of the washing, and
 * `dryLevel` tells the drying that follows.
 */
export type RemainingTimes = { remainingTime?: ParameterDefinition } & Record<
  string,
  Times | ParameterDefinition | undefined
>;

/**
 * "off" and "on" are a switch, "16..30/1=24" a range with its step and default, "30|40*|60" a choice, "40" is fixed.
 * "?" takes any text, such as a time, and "?07:00" has a default too.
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

/** The cells of each line by the name of their column; "-" stands for none. */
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

/** The tables in the form in which the cloud tells what an appliance can do. */
export const makePrograms = (...tables: ProgramTable[]): Programs => Object.assign({}, ...tables.map(readTable));

export const eachProgram = (programs: Programs, change: (program: CommandDefinition) => CommandDefinition): Programs =>
  Object.fromEntries(Object.entries(programs).map(([name, program]) => [name, change(program)]));
