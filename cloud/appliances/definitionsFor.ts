import type { ParameterDefinition, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { Command } from './Simulation';
import type { Unit } from './Unit';

/** By parameter, the definitions of which one has to allow the value. */
export type Definitions = Record<string, readonly ParameterDefinition[] | undefined>;

export const eachAlone = (definitions: ParameterDefinitions = {}): Definitions =>
  Object.fromEntries(Object.entries(definitions).map(([name, definition]) => [name, definition && [definition]]));

/** What the parameters of a command may be; nothing for an unknown program. */
export function definitionsFor(unit: Unit, { commandName, programName }: Command): Definitions | undefined {
  const { startProgram: programs = {}, settings } = unit.appliance.commands;
  if (commandName === 'startProgram') {
    if (!programName) return {};
    const program = programs[programName];
    // Preheating by the clock comes on top of the time that the program offers.
    const isOpen = !!program?.ancillaryParameters?.preheatTime;
    return program && eachAlone(isOpen ? { ...program.parameters, prTime: undefined } : program.parameters);
  }

  // Beside its settings an appliance takes what its programs know. A program that runs down keeps to its own limits.
  const known: Record<string, ParameterDefinition[]> = {};
  for (const program of Object.values(programs))
    for (const [name, definition] of Object.entries(program?.parameters ?? {}))
      if (definition) (known[name] ??= []).push(definition);
  const running = unit.behaviour.minutes && programs[unit.activity?.programName ?? ''];
  return { ...known, ...eachAlone(settings?.setParameters?.parameters), ...eachAlone(running?.parameters) };
}
