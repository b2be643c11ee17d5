import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';

function decoded(rules: unknown): unknown {
  if (typeof rules !== 'string') return rules;
  try {
    return JSON.parse(rules);
  } catch {
    return undefined;
  }
}

const fieldOf = (record: unknown, name: string): unknown =>
  typeof record === 'object' && record !== null && Object.hasOwn(record, name) ? Reflect.get(record, name) : undefined;

/**
 * Looks up a program's rules by a path: the parameter, then conditions and their values, then the outcome. Without a
 * path it returns all rules. Rules that can't be parsed are ignored.
 */
export const ruleOf = (program: CommandDefinition | undefined, ...path: string[]): unknown =>
  path.reduce(fieldOf, decoded(program?.ancillaryParameters?.programRules?.fixedValue));

export function fixedByRule(program: CommandDefinition | undefined, ...path: string[]): string | undefined {
  const value = ruleOf(program, ...path, 'fixedValue');
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

/** Whether a program can be started by the app on a unit with this outdoor unit. In the demo always true. */
export function canStartRemotely(
  program: CommandDefinition | undefined,
  unitConfiguration: string | undefined,
  isDemoMode: boolean,
) {
  if (isDemoMode) return true;
  const path = ['remoteActionable', '$installationType', unitConfiguration ?? ''];
  if (unitConfiguration && ruleOf(program, ...path)) return fixedByRule(program, ...path) === '1';
  const { fixedValue, defaultValue } = program?.ancillaryParameters?.remoteActionable ?? {};
  return String(defaultValue ?? fixedValue) === '1';
}
