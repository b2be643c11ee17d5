/*
 * Tells whether a command leaves its program at the defaults, by comparing what it sends with the
 * definition that the active appliance has of that program.
 */
import { getStore } from '@/app/core/storeHandle';
import type { CommandDefinition } from '../model/ApplianceCommands';
import { isWD } from '../model/ApplianceType';
import { mapCommandParameters } from '../model/commandValues';
import { getActiveApplianceApplianceTypeName, getActiveApplianceCommands } from '../state/activeAppliance';
import { MixpanelProgramType } from '@/app/frame/analytics/model/vocabulary';

type Values = Readonly<Record<string, string | number | boolean | null | undefined>>;

interface Command {
  programName?: string;
  parameters?: Values;
}

/**
 * Reads the store at each call. The definition is missing if there's no name, if no commands are
 * stored, or if the appliance doesn't know the program.
 */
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
  // Without a definition there are no defaults to compare, so the program counts as unchanged.
  const defaults = Object.entries(mapCommandParameters(definition?.parameters));
  const sent = command?.parameters ?? {};
  // One differing default is enough. Values are compared as text, so 40 equals '40', and a
  // parameter that isn't sent counts as '0'. Parameters without a default aren't looked at. A
  // washer-dryer's delay is passed over, so a later start alone doesn't make its program custom.
  return typeOf(
    defaults.some(([name, value]) => !(isWasherDryer && name === 'delayTime') && String(sent[name] ?? '0') !== value),
  );
}
