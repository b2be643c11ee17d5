import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { Command } from './Simulation';
import type { Unit } from './Unit';

/** What the parameters of a command may be; nothing for an unknown program. */
export function definitionsFor(unit: Unit, { commandName, programName }: Command): ParameterDefinitions | undefined {
  const { startProgram: programs = {}, settings } = unit.appliance.commands;
  if (commandName === 'startProgram')
    return programName ? programs[programName] && { ...programs[programName].parameters } : {};

  // Beside its settings an appliance takes what its programs know. A program that runs down keeps to its own limits.
  const known = Object.values(programs).flatMap((program) => Object.keys(program?.parameters ?? {}));
  const running = unit.behaviour.minutes && programs[unit.activity?.programName ?? ''];
  return {
    ...Object.fromEntries(known.map((name) => [name, {}])),
    ...settings?.setParameters?.parameters,
    ...running?.parameters,
  };
}
