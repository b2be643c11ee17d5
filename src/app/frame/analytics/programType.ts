/*
 * Tells whether a program runs with its default settings or with changed ones, by comparing values
 * with the definition that the active appliance has for it. Both exported functions read that
 * definition from the store when they are called, so they must run while the appliance in question
 * is still the active one. They differ in what they compare: one takes a command as it is sent,
 * the other a selection that may be incomplete.
 */
import { getStore } from '@/app/core/storeHandle';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isWD } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getActiveApplianceApplianceTypeName, getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { MixpanelProgramType } from './model/vocabulary';

type Values = Readonly<Record<string, string | number | boolean | null | undefined>>;

interface Command {
  programName?: string;
  parameters?: Values;
}

const activeProgram = (name: string | undefined): { definition?: CommandDefinition; isWasherDryer: boolean } => {
  const state = getStore().getState();
  return {
    definition: name ? getActiveApplianceCommands(state)?.startProgram?.[name] : undefined,
    isWasherDryer: isWD(getActiveApplianceApplianceTypeName(state)),
  };
};

const typeOf = (isChanged: boolean) => (isChanged ? MixpanelProgramType.CUSTOM : MixpanelProgramType.DEFAULT);

/** Whether a command runs its program as it is, or as the person has set it. */
export function getProgramTypeFromCommand(command?: Command): MixpanelProgramType {
  const { definition, isWasherDryer } = activeProgram(command?.programName);
  // Only parameters with a known default are compared; anything else in the command has no effect
  // on the result.
  const defaults = Object.entries(mapCommandParameters(definition?.parameters));
  const sent = command?.parameters ?? {};
  // A parameter that is missing or null counts as '0': with a default of '0' it's unchanged, with
  // '30' it makes the program custom. On a washer-dryer a delayed start doesn't count.
  return typeOf(
    defaults.some(([name, value]) => !(isWasherDryer && name === 'delayTime') && String(sent[name] ?? '0') !== value),
  );
}

/** The same for values that are chosen but not sent yet. When and how the laundry is dried doesn't count. */
export function getProgramTypeFromCommandnewSelectedCommand(
  programName: string | undefined,
  selected: Values = {},
): MixpanelProgramType {
  const { definition, isWasherDryer } = activeProgram(programName);
  const ignored = ['delayTime', ...(isWasherDryer ? ['dryTime', 'dryLevel'] : [])];
  // Both sides are compared as text, so a selected '40' equals a default of 40, while 60 makes the
  // program custom. An empty selection, which includes 0 and false, counts as not chosen. The
  // fixed value stands in where there is no default.
  const isChanged = ([name, known]: [string, (ParameterDefinition & { category?: string }) | undefined]) =>
    !ignored.includes(name) &&
    known?.category === 'command' &&
    !!selected[name] &&
    String(selected[name]) !== String(known.defaultValue ?? known.fixedValue);
  // Without a definition there is nothing to compare, and the result is the default type.
  return typeOf(Object.entries(definition?.parameters ?? {}).some(isChanged));
}
