import { logger } from '@/app/core/logger';
import { isRecord } from '@/services/model/shape';

export const ON = '1';
export const OFF = '0';

export const isGiven = (value: unknown): value is string | number =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

/** Given, and other than "0". */
export const isOn = (value: unknown) => isGiven(value) && String(value) !== OFF;

/** The first of the candidates that is given, as text. */
export const firstGiven = (...candidates: unknown[]) => candidates.find(isGiven)?.toString();

export const without = <Value>(values: Readonly<Record<string, Value>>, ...names: string[]): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !names.includes(name)));

/** The entries that are given, as texts. */
export const textsOf = (values: unknown): Record<string, string> =>
  Object.fromEntries(
    Object.entries(isRecord(values) ? values : {}).flatMap(([name, value]) =>
      isGiven(value) ? [[name, String(value)]] : [],
    ),
  );

/** The value at a path through an object of unknown shape; undefined where the path doesn't exist. */
export const entryAt = (table: unknown, ...path: (string | number | null | undefined)[]): unknown =>
  path.reduce((level, name) => (isRecord(level) && name != null ? level[name] : undefined), table);

const reported = new Set<string>();

/** Dictionaries hold tables as objects or as JSON strings. Anything else is logged once and read as an empty table. */
export function readTable(source: unknown): Record<string, unknown> {
  if (typeof source !== 'string' || source === '') return isRecord(source) ? source : {};
  try {
    const table: unknown = JSON.parse(source);
    return isRecord(table) ? table : {};
  } catch {
    if (!reported.has(source)) logger.warn('A table of the program dictionary is not JSON', source);
    reported.add(source);
    return {};
  }
}
